using Tools;

/// <summary>A Japanese dialogue line. It uses the markup of <see cref="JapaneseSentence"/>, so that its words get tooltips.</summary>
public sealed class JapaneseTextEntry(string key, string text, int index) : IGameText
{
    private readonly string _key = key;

    private JapaneseSentence? _sentenceByBlock;

    public string Text { get; } = text;

    /// <summary>The number of its voice clip; 0 without one.</summary>
    public int Index { get; } = index;

    public string Key => _key;

    public AudioClip? Audio => Index == 0 ? null : Assets.Find<AudioClip>($"{AudioPaths.JapaneseTextsFd}{Index}");

    public JapaneseSentence GetJapaneseSentence() => _sentenceByBlock ??= new JapaneseSentence(Text);

    public bool HasAudio() => Audio != null;

    public string GetText() =>
        GetJapaneseSentence().ToDisplayString(GameOptions.Instance.Furigana.Value, highlightedWord: null, withLinks: true, withColor: true);
}
