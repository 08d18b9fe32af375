using System.Collections.Frozen;
using FeatureUnlock;
using Japanese;
using Localization;
using TextTools;
using Tools;

/// <summary>One word of the dictionary, with its texts in the language that was current when it was built.</summary>
public sealed record DictionaryEntry : IJapaneseWordWithMeaning, IExceptionInKanaPronunciation, IImage, ITestTopic, ILessonTopic
{
    private const string NoteTag = "note";

    public required string Key { get; init; }

    /// <summary>The name of the voice clip, for words that are not conjugated.</summary>
    public string? AudioKey { get; init; }

    /// <summary>The word as written in the table.</summary>
    public required JapaneseWord DictionaryFormWord { get; init; }

    /// <summary>The parts of an entry that holds several words.</summary>
    public JapaneseWord[]? RelatedWords { get; init; }

    public int Prefecture { get; init; }

    /// <summary>The word group of the prefecture; each has a lesson.</summary>
    public int Group { get; init; }

    public int IndexInGroup { get; init; }

    /// <summary>The meaning with its keyword markers and notes.</summary>
    public string Definition { get; init; } = "";

    public string Category { get; init; } = "";

    public WordTagData[] Tags { get; init; } = [];

    public string JLPT { get; init; } = "";

    public bool IsGrammar { get; init; }

    public Sprite? Image { get; init; }

    public bool IsImageAmbiguous { get; init; }

    /// <summary>The keys of the kanji readings that the word teaches; "-1" teaches its kanji without a reading.</summary>
    public string[] KanjiReadings { get; init; } = [];

    public bool IsNotInLesson { get; init; }

    public string ConjugationKey { get; init; } = "";

    public IReadOnlySet<string> SynonymKeys { get; init; } = FrozenSet<string>.Empty;

    public TextFormatter? MeaningFormatter { get; init; }

    public bool IsInformal { get; init; }

    public ConjugableEntry? ConjugableEntry { get; init; }

    public LocalizedString? ShortDefinition { get; init; }

    /// <summary>The key of the word of which this is an alternative spelling.</summary>
    public string? EquivalentWordKey { get; init; }

    /// <summary>The word as shown to the player: verbs are in the polite form until the feature "verbDictionaryForm" is unlocked.</summary>
    public JapaneseWord Word =>
        IsAlreadyConjugated || !IsVerb() ? DictionaryFormWord
        : ConjugableEntry?.GetConjugatedWord(ShouldDisplayVerbDictionaryForm()
            ? ConjugatedFormTagConstants.GetDictionaryFormTag()
            : ConjugatedFormTagConstants.GetPresentPoliteAffirmativeTag(isVerb: true)) ?? DictionaryFormWord;

    string IJapaneseWordWithMeaning.Word => Word.Word;

    public string Reading => Word.Reading;

    public string[] Readings => Word.Readings;

    public string Furigana => Word.Furigana;

    /// <summary>The meaning without markers and notes.</summary>
    public string Meaning => GetPlainMeaning(Definition, MeaningFormatter);

    /// <summary>The meaning with its keywords, in lower case.</summary>
    public string SearchedMeaning => GetMeaning(withNotes: false, withKeyWords: true, skipOneMoreLineForPronunciationWarning: true).ToLowerInvariant();

    public AudioClip? Audio => Assets.Find<AudioClip>(GetAudioPath());

    public bool IsEquivalent => !string.IsNullOrEmpty(EquivalentWordKey);

    public bool IsMultiElement => RelatedWords != null;

    public bool IsImageElligibleForTest => Image != null && !IsImageAmbiguous;

    public bool IsMeaningSameAsWord => Definition == Word.Word;

    public bool IsAlreadyConjugated => Key is DictionaryEntryKeys.Dehaarimasen or DictionaryEntryKeys.Wakarimashita;

    /// <summary>Bonus words are not part of the course.</summary>
    public static bool IsBonus(string key) => key.StartsWith('B');

    public bool IsVerb() => Category == DictionaryEntryCategory.Verb;

    public bool IsAdjective() => Category == DictionaryEntryCategory.Adjective;

    public bool IsParticle() => Category == DictionaryEntryCategory.Particle;

    public bool IsLocation() => Category is DictionaryEntryCategory.Town or DictionaryEntryCategory.Prefecture;

    public bool IsCharacterName() => Category == DictionaryEntryCategory.JapaneseName;

    public bool IsProperNoun() => DictionaryEntryCategory.IsProperNoun(Category);

    public bool HasConjugaison() => ConjugableEntry != null;

    public bool ShouldDisplayVerbDictionaryForm() =>
        FeaturesUnlockedAccessor.Instance is { } features && features.IsUnlocked("verbDictionaryForm");

    public bool IsHaException() => Word.IsHaException();

    public bool IsHeException() => Word.IsHeException();

    /// <summary>The word in the form in which the other one stands, if it can stand in a form.</summary>
    public JapaneseWord InFormOf(IJapaneseWordWithMeaning other) =>
        (other is ConjugatedEntry conjugated ? ConjugableEntry?.GetConjugatedWord(conjugated.Form) : null) ?? Word;

    /// <summary>True when one is an alternative spelling of the other.</summary>
    public bool AreEquivalent(DictionaryEntry other) =>
        other.IsEquivalent && other.EquivalentWordKey == Key || IsEquivalent && EquivalentWordKey == other.Key;

    /// <summary>True when a test about the words up to this group may ask for this one.</summary>
    public bool IsElligibleForTest(int maxPrefecture, int maxGroup) =>
        Prefecture >= -1 && !IsProperNoun() && IsUpTo(maxPrefecture, maxGroup);

    internal bool IsUpTo(int maxPrefecture, int maxGroup) =>
        Prefecture < maxPrefecture || Prefecture == maxPrefecture && Group <= maxGroup;

    /// <summary>The distinct kana of the reading, and for a verb also those of its dictionary form.</summary>
    public List<string> GetUniqueKanaList()
    {
        var kana = Reading.GetUniqueKanaInsideString();
        if (IsVerb() && ConjugableEntry?.GetConjugatedWord(ConjugatedFormTagConstants.GetDictionaryFormTag()) is { } dictionaryForm)
            kana.AddRange(dictionaryForm.Reading.GetUniqueKanaInsideString().Except(kana).ToArray());
        return kana;
    }

    public string GetText() => ToDisplayString(GameOptions.Instance.Furigana.Value, withColor: true);

    /// <summary>The rich text for a label, wrapped in a link to the word.</summary>
    public string ToDisplayString(bool withFurigana, bool withColor)
    {
        var text = Word.ToDisplayString(withFurigana).Link($"{JapaneseDictionariesTags.WordTag}:{Key}");
        return !withColor ? text
            : IsLocation() ? text.WithStyle(TextStyle.Town)
            : IsCharacterName() ? text.WithStyle(TextStyle.NPC)
            : text;
    }

    internal static string GetPlainMeaning(string definition, TextFormatter? formatter)
    {
        var meaning = definition.Contains('[') ? definition.WithoutHashTags().WithoutTextInBrakets(NoteTag) : definition;
        return formatter?.Format(meaning) ?? meaning;
    }

    public string GetMeaning(bool withNotes, bool withKeyWords, bool skipOneMoreLineForPronunciationWarning)
    {
        if (!withNotes && !withKeyWords)
            return Meaning;

        var meaning = withKeyWords ? Definition : Definition.WithoutHashTags();
        meaning = withNotes
            ? (meaning + GetAdditionalWarningTextIfNeeded(skipOneMoreLineForPronunciationWarning)).WithoutBrakets(NoteTag)
            : meaning.WithoutTextInBrakets(NoteTag);
        return MeaningFormatter?.Format(meaning) ?? meaning;
    }

    /// <summary>A warning about an unexpected pronunciation or tone, if the word has one.</summary>
    public string GetAdditionalWarningTextIfNeeded(bool skipOneMoreLine) =>
        IsHaException() ? GetAdditionalWarningText("DictionaryEntry/HaIsWa", skipOneMoreLine)
        : IsHeException() ? GetAdditionalWarningText("DictionaryEntry/HeIsE", skipOneMoreLine)
        : IsInformal ? GetAdditionalWarningText("DictionaryEntry/Informal", skipOneMoreLine)
        : "";

    public static string GetAdditionalWarningText(string key, bool skipOneMoreLine) =>
        (skipOneMoreLine ? "<br>" : "") + $"<br>{new LocalizedString(key).GetText()}".BetweenBrakets(NoteTag);

    public bool HasAudio() => Audio != null;

    public string GetAudioPath() =>
        ConjugableEntry != null ? $"{ConjugableEntry.AudioFolder}/{GetAudioFileName()}" : AudioPaths.WordsFd + GetAudioFileName();

    /// <summary>The clip is that of the displayed form.</summary>
    public string GetAudioFileName()
    {
        if (IsAdjective())
            return ConjugationKey + ConjugatedFormTagConstants.GetDictionaryFormAudioTag();
        if (!IsVerb())
            return AudioKey ?? "";
        if (Key == DictionaryEntryKeys.Dehaarimasen)
            return ConjugationKey + ConjugatedFormTagConstants.PresentPoliteNegativeAudioTag(isVerb: true);

        return ConjugationKey + (ShouldDisplayVerbDictionaryForm()
            ? ConjugatedFormTagConstants.GetDictionaryFormAudioTag()
            : ConjugatedFormTagConstants.GetPresentPoliteAffirmativeAudioTag(isVerb: true, isDesu: Key == DictionaryEntryKeys.Desu));
    }

    public override int GetHashCode() => Key.GetHashCode();

    public override string ToString() => Word.Word;

    public static implicit operator string(DictionaryEntry entry) => entry.ToString();
}
