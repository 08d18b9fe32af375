using Localization;
using Tools;

/// <summary>A sentence that shows how a word is used, in the language of the game at the time when it was read.</summary>
public sealed record ExempleSentence(
    string Key, int DisplayOrder, string BaseMeaning, JapaneseSentence Sentence, string Unlock, string MainWordKey,
    HashSet<string> AllDictionaryEntryKeys, LocalizedString? MeaningSuffix, bool IsContracted) : IGameText, ISentenceAudio
{
    public const string UnlockedByDefault = "default";

    /// <summary>Otherwise a lesson opens it.</summary>
    public bool IsUnlockedByDefault => Unlock == UnlockedByDefault;

    /// <summary>The meaning, and how polite and how careful the speech is where that is unusual.</summary>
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

    /// <summary>Whether it is the sentence by which the word is explained everywhere.</summary>
    public bool IsMain(string wordKey) => wordKey == MainWordKey && IsUnlockedByDefault;

    /// <summary>The sentence as a label shows it.</summary>
    public string GetText() =>
        Sentence.ToDisplayString(GameOptions.Instance.Furigana.Value, highlightedWord: null, withLinks: true, withColor: true);

    public override int GetHashCode() => Key.GetHashCode();
}
