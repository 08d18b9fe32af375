/*
 * Each class turns one fact about a KanjiModel into a label's text by overriding GetText; the base
 * class supplies the model. The simple views read the model's KanjiEntry, the two reading views
 * list the model's own Readings, and the word list queries the saved words. The overrides only
 * build strings and change nothing.
 */
using Localization;
using MVVM;
using TextTools;

// Text views of the kanji in the nearest parent container.

public sealed class KanjiModelText : ContainerTextView<KanjiModel>
{
    [Authored] private bool _hideNotUnlocked;

    /// <summary>
    /// The text is empty only if the flag is set and the kanji is still locked; with the flag off,
    /// a locked kanji is shown too.
    /// </summary>
    protected override string GetText(KanjiModel kanji) => kanji.IsUnlocked || !_hideNotUnlocked ? kanji.KanjiEntry.Kanji.ToString() : "";
}

public sealed class KanjiMeaningText : ContainerTextView<KanjiModel>
{
    protected override string GetText(KanjiModel kanji) => kanji.KanjiEntry.Meaning;
}

public sealed class KanjiJLPTText : ContainerTextView<KanjiModel>
{
    protected override string GetText(KanjiModel kanji) => DictionaryEntryJlptTagView.NameOf(kanji.KanjiEntry.JLPT);
}

public sealed class KanjiStrokeCountText : ContainerTextView<KanjiModel>
{
    /// <summary>
    /// The localized text has to contain "#VALUE", since the stroke count is shown only where that
    /// marker stands.
    /// </summary>
    public const string PrefixKey = "Basic/StrokeCount/WithValue";

    [Authored] private bool _withPrefix;

    protected override string GetText(KanjiModel kanji) =>
        _withPrefix ? new LocalizedString(PrefixKey).Replace("#VALUE", $"{kanji.KanjiEntry.Stroke}") : $"{kanji.KanjiEntry.Stroke}";
}

public sealed class KanjiSchoolGradeText : ContainerTextView<KanjiModel>
{
    public const string PrefixKey = "Basic/SchoolGrade/WithValue";

    [Authored] private bool _withPrefix;

    protected override string GetText(KanjiModel kanji) =>
        _withPrefix ? new LocalizedString(PrefixKey).Replace("#VALUE", kanji.KanjiEntry.SchoolGrade) : kanji.KanjiEntry.SchoolGrade;
}

public sealed class KanjiFrequencyValueText : ContainerTextView<KanjiModel>
{
    protected override string GetText(KanjiModel kanji) => KanjiEntryUtils.GetKanjiFrequencyDisplayText(kanji.KanjiEntry.FrequencyInt);
}

/// <summary>The known readings of one kind, each on its line.</summary>
public sealed class KanjiReadingsText : ContainerTextView<KanjiModel>
{
    [Authored] private bool _isKun;

    protected override bool HidesWhenEmpty => true;

    /// <summary>
    /// Only readings whose IsKun equals the flag pass, so clearing it selects the other kind. No
    /// match gives an empty text.
    /// </summary>
    protected override string GetText(KanjiModel kanji) =>
        string.Join("\n", kanji.Readings.Where(reading => reading.IsKun == _isKun).Select(static reading => reading.Reading));
}

/// <summary>All known readings, the kun readings first.</summary>
public sealed class KanjiAllReadingsText : ContainerTextView<KanjiModel>
{
    public const string Separator = "、";

    protected override bool HidesWhenEmpty => true;

    /// <summary>
    /// False sorts before true, hence the descending order. The sort is stable, so readings of one
    /// kind keep their order in the model.
    /// </summary>
    protected override string GetText(KanjiModel kanji) =>
        string.Join(Separator, kanji.Readings.OrderByDescending(static reading => reading.IsKun).Select(static reading => reading.Reading));
}

/// <summary>Lists the discovered words that contain the kanji, as links whose id is the word's key without a tag.</summary>
public sealed class KanjiWordListText : ContainerTextView<KanjiModel>
{
    [Authored] private WordsSavedDataHolder _wordsSaveData = null!;

    protected override string GetText(KanjiModel kanji)
    {
        var character = kanji.KanjiEntry.Kanji.ToString();
        // The words are asked for without colours of their own, so the replacement at the end
        // highlights just this kanji. It acts on every occurrence: a word that has the kanji twice
        // gets two coloured characters.
        return string.Join(", ", _wordsSaveData.GetWordsUsingKanji(kanji.KanjiEntry.Kanji).Select(word => word
            .ToDisplayString(withFurigana: true, withColor: false)
            .ReplaceLinkId(word.Key)
            .Replace(character, character.Color(ColorConstants.FlashCardWordColor))));
    }
}
