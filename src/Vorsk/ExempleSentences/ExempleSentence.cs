using Localization;
using Tools;

/// <summary>An example sentence, with its translation in the language that was current when it was read.</summary>
public sealed record ExempleSentence(
    string Key, int DisplayOrder, string BaseMeaning, JapaneseSentence Sentence, string Unlock, string MainWordKey,
    HashSet<string> AllDictionaryEntryKeys, LocalizedString? MeaningSuffix, bool IsContracted) : IGameText, ISentenceAudio
{
    public const string UnlockedByDefault = "default";

    /// <summary>When false, a lesson unlocks it.</summary>
    public bool IsUnlockedByDefault => Unlock == UnlockedByDefault;

    /// <summary>The translation, with a note on politeness or contracted speech where that is unusual.</summary>
    public string Meaning => (IsContracted, MeaningSuffix) switch
    {
        (false, null) => BaseMeaning,
        (false, _) => $"{BaseMeaning} ({MeaningSuffix})",
        (true, null) => $"{BaseMeaning} ({Contracted})",
        (true, _) => $"{BaseMeaning} ({MeaningSuffix}, {Contracted})",
    };

    public AudioClip? Audio => Assets.Find<AudioClip>(AudioPaths.SentencesFd + Key);

    public AudioClip? SentenceAudio => Audio;

    private static LocalizedString Contracted => new("Basic/Contracted");

    public bool HasAudio() => Audio != null;

    /// <summary>Whether this is a main example sentence of the word.</summary>
    public bool IsMain(string wordKey) => wordKey == MainWordKey && IsUnlockedByDefault;

    /// <summary>The rich text for a label.</summary>
    public string GetText() =>
        Sentence.ToDisplayString(GameOptions.Instance.Furigana.Value, highlightedWord: null, withLinks: true, withColor: true);

    public override int GetHashCode() => Key.GetHashCode();
}
