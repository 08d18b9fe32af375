using Tools;

/// <summary>Something that is said in Japanese. It is written like a sentence of the dictionary, so that its words can be asked about.</summary>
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
