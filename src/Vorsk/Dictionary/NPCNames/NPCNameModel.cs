using Japanese;
using Localization;
using TextTools;

/// <summary>The name of a character, which has a reading, a voice clip and a tooltip like a word.</summary>
public sealed record NPCNameModel(string Key, string Word, string Furigana) : IJapaneseWordWithMeaning
{
    public string Reading => FuriganaUtils.GetReading(Word, Furigana);

    /// <summary>The same text for every name.</summary>
    public string Meaning => new LocalizedString("Basic/Name");

    public AudioClip? Audio => Assets.Find<AudioClip>(AudioPaths.NPCNameFd + Key);

    public bool HasAudio() => Audio != null;

    /// <summary>Names always show their furigana.</summary>
    public string GetText() => ToDisplayString(showFurigana: true, withColor: false);

    public string GetDisplayText() => GetText();

    public string ToDisplayString(bool showFurigana, bool withColor)
    {
        var text = showFurigana && Furigana.Length > 0 ? FuriganaUtils.FormatAllFurigana(Furigana, show: true) : Word;
        text = text.Link($"{JapaneseDictionariesTags.NameTag}:{Key}");
        return withColor ? text.WithStyle(TextStyle.NPC) : text;
    }
}
