using Japanese;
using Localization;
using TextTools;
using Tools;
using Tooltips;

/// <summary>Fills tooltips with what the player may know about words and kanji.</summary>
public static class TooltipsExtensions
{
    public const string IDontKnowThisWordKey = "Tooltip/IDontKnowThisWord";

    /// <summary>Sets the word's spelling, reading and audio; the meaning and picture only when the word is known.</summary>
    public static TooltipBuilder FillTooltipWithJapaneseWord(
        this TooltipBuilder builder, IJapaneseWordWithMeaning word, bool isKnown, TextFormatter? titleFormatter)
    {
        builder.SetSound(word.Audio).SetText(GetTooltipText(word, isKnown)).SetTitle(GetWordTooltipTitle(word, titleFormatter));
        return word is IImage picture ? builder.SetImage(isKnown ? picture.Image : null) : builder;
    }

    public static TooltipBuilder FillTooltipWithEntry(this TooltipBuilder builder, DictionaryEntry entry, bool isKnown) =>
        builder.FillTooltipWithJapaneseWord(entry, isKnown, titleFormatter: null);

    public static TooltipBuilder FillTooltipWithIDontKnow(this TooltipBuilder builder) => builder.SetText(GetUnknownText());

    public static TooltipBuilder FillTooltipWithKanji(this TooltipBuilder builder, KanjiEntry kanjiEntry, bool isKnown) =>
        isKnown ? builder.SetText(kanjiEntry.Meaning) : builder.FillTooltipWithIDontKnow();

    public static string GetTooltipText(IJapaneseWordWithMeaning word, bool isKnown) =>
        isKnown ? word.Meaning.RemoveStyle("Tooltip") : GetUnknownText();

    public static string GetWordTooltipTitle(IJapaneseWordWithMeaning word, TextFormatter? formatter)
    {
        var title = word.ToDisplayString(withFurigana: true, withColor: false).NonBreaking();
        return AddKanjiLinks((formatter?.Format(title) ?? title).RemoveAllLinks());
    }

    /// <summary>Wraps every kanji in a link whose id is that kanji.</summary>
    public static string AddKanjiLinks(string text) =>
        string.Concat(text.Select(static c => c.IsKanji() ? c.ToString().Link(c.ToString()) : c.ToString()));

    private static string GetUnknownText() => new LocalizedString(IDontKnowThisWordKey).GetText();
}
