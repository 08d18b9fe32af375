namespace Tools;

/// <summary>
/// An authored text: looked up in the game's language, its placeholders filled, then formatted. In content, a plain key refers to
/// an interface text.
/// </summary>
public class GameText : IGameText, ICheckedContent
{
    /// <summary>The content path of the interface texts.</summary>
    public const string InterfaceTexts = "Text/Interface";

    private static readonly ReactiveValue<bool> NeverDirty = new();

    [Authored] private string _key = "";
    /// <summary>Without a dictionary the key itself is the text.</summary>
    [Authored] private GameTextDictionaryVariable? _dictionary;
    [Authored] private TextFormatter?[] _formatters = [];
    [Authored] private Parameter[] _parameters = [];

    public GameText() { }

    public GameText(string key, GameTextDictionaryVariable? dictionary) => (_key, _dictionary) = (key, dictionary);

    public static GameText Parse(string key) => new(key, Assets.Load<GameTextDictionaryVariable>(InterfaceTexts));

    public string Key => _key;

    public AudioClip? Audio => GetOriginalGameText()?.Audio;

    /// <summary>True after a language change until the text is read again. Views subscribe to this to refresh.</summary>
    public ReadOnlyReactiveValue<bool> IsDictionaryDirty => _dictionary?.IsDirtyProperty ?? NeverDirty;

    public static IGameText? GetGameText(string key, GameTextDictionaryVariable? dictionary) =>
        dictionary == null ? new SimpleText(key) : dictionary.GetText(key);

    /// <summary>The dictionary entry for the key, for example a word with all its data.</summary>
    public IGameText? GetOriginalGameText() => GetGameText(_key, _dictionary);

    public bool HasAudio() => GetOriginalGameText()?.HasAudio() ?? false;

    /// <summary>The raw text, without placeholders filled or formatting.</summary>
    public string GetText() => GetOriginalGameText()?.GetText() ?? "";

    /// <summary>The text with its placeholders filled, not yet formatted.</summary>
    public string ConvertToString()
    {
        var text = GetOriginalGameText();
        if (text == null)
            return "";

        return _parameters.Length == 0 ? text.GetText() : text.WithParameters([.. _parameters.Select(parameter => parameter.ToTuple())]);
    }

    /// <summary>The text as the player sees it.</summary>
    public override string ToString() => GetOriginalGameText() == null ? "" : _formatters.Format(ConvertToString());

    public static implicit operator string(GameText text) => text.ToString();

    IEnumerable<(string Field, string Fault)> ICheckedContent.FindFaults()
    {
        if (_dictionary?.FindFault(_key) is { } fault)
            yield return (nameof(_key), fault);
    }

    /// <summary>A placeholder such as "#VALUE", and the text that takes its place.</summary>
    public sealed class Parameter : ICheckedContent
    {
        [Authored] private string _key = "";
        [Authored] private GameTextDictionaryVariable? _dictionary;
        [Authored] private string _replacementKey = "";
        [Authored] private TextFormatter?[] _formatters = [];

        public (string Placeholder, string Replacement) ToTuple() =>
            (_key, _formatters.Format(GetGameText(_replacementKey, _dictionary)?.GetText() ?? ""));

        IEnumerable<(string Field, string Fault)> ICheckedContent.FindFaults()
        {
            if (_dictionary?.FindFault(_replacementKey) is { } fault)
                yield return (nameof(_replacementKey), fault);
        }
    }
}
