using System.Text.RegularExpressions;
using Tools;

/// <summary>Replaces a tag that holds a key with that dictionary entry, followed by a speaker icon that plays it.</summary>
public abstract class InsertEntryTextFormatter : TextFormatter
{
    [Authored] private bool _withAudio = true;
    [Authored] private AudioInTextFormatter _audioFormatter = null!;

    private Regex? _pattern;

    /// <summary>The regular expression for the tags; its capture group is the key.</summary>
    protected abstract string TagPattern { get; }

    /// <summary>The dictionary's name in the links of an <see cref="AudioInTextPlayer"/>.</summary>
    protected abstract string AudioCategory { get; }

    /// <summary>Tags without an entry stay as they are.</summary>
    public override string ProcessString(string text)
    {
        _pattern ??= new Regex(TagPattern);
        var result = text;
        foreach (Match tag in _pattern.Matches(text))
            if (Find(tag.Groups[1].Value) is { } entry)
                result = result.Replace(tag.Value, Describe(entry));

        return result;
    }

    protected abstract IGameText? Find(string key);

    protected virtual string Describe(IGameText entry) =>
        _withAudio ? entry.GetText() + _audioFormatter.ProcessString($"<audio={AudioCategory}:{entry.Key}> </audio>") : entry.GetText();
}

/// <summary>"&lt;word=K00014&gt;" becomes the word of the dictionary.</summary>
public sealed class InsertDictionaryWordTextFormatter : InsertEntryTextFormatter
{
    public const string Pattern = "<word=(.*?)>";

    [Authored] private JapaneseWordDictionary _dictionary = null!;

    protected override string TagPattern => Pattern;

    protected override string AudioCategory => "w";

    protected override IGameText? Find(string key) => key.Length == 0 ? null : _dictionary.GetText(key);
}

/// <summary>"&lt;verb=V0002cv&gt;" or "&lt;adjective=A0001z&gt;" becomes that form of the word.</summary>
public sealed class InsertConjugatedWordTextFormatter : InsertEntryTextFormatter
{
    [Authored] private string _tag = "adjective";
    [Authored] private ConjugatedEntriesDictionaryVariable _dictionary = null!;

    protected override string TagPattern => $"<{_tag}=(.*?)>";

    protected override string AudioCategory => _tag;

    protected override IGameText? Find(string key) => _dictionary.Get(key);
}

/// <summary>"&lt;japaneseText=p1_driver&gt;" becomes that Japanese dialogue line.</summary>
public sealed class InsertJapaneseTextFormatter : InsertEntryTextFormatter
{
    public const string Pattern = "<japaneseText=(.*?)>";

    [Authored] private GameTextDictionaryVariable _japaneseTextDictionary = null!;

    protected override string TagPattern => Pattern;

    protected override string AudioCategory => "japaneseText";

    protected override IGameText? Find(string key) => key.Length == 0 ? null : _japaneseTextDictionary.GetText(key);
}
