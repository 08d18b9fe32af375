/*
 * Badges that decide from a DictionaryEntry whether they apply to it. Each view answers in Fits,
 * and the JLPT, proper noun and tag views also fill in their label, picture or slots there, so
 * answering has side effects. The views share no state and can be used on their own.
 */
using Localization;
using MVVM;

// The badges that some words carry.

public sealed class DictionaryEntryGrammarTagView : ContainerDisplayer<DictionaryEntry>
{
    protected override bool Fits(DictionaryEntry entry) => entry.IsGrammar;
}

public sealed class DictionaryEntryVocabularyTagView : ContainerDisplayer<DictionaryEntry>
{
    protected override bool Fits(DictionaryEntry entry) => !entry.IsGrammar;
}

/// <summary>Shows the word's JLPT level.</summary>
public sealed class DictionaryEntryJlptTagView : ContainerDisplayer<DictionaryEntry>
{
    private Label _text = null!;

    /// <summary>The tables use "Other" for words outside the JLPT levels.</summary>
    public static string NameOf(string level) => level == "Other" ? new LocalizedString("Book/NoLevel") : level;

    protected override void OnCreated()
    {
        // Found before base.OnCreated, since Fits writes to this label and would meet null if the
        // base class called it first.
        _text = this.GetBelow<Label>(includeInactive: true)!;
        base.OnCreated();
    }

    protected override bool Fits(DictionaryEntry entry)
    {
        // Written even when the badge doesn't fit: an empty level sets an empty text and returns
        // false, while "Other" sets the localized name and returns true.
        _text.Text = NameOf(entry.JLPT);
        return entry.JLPT.Length > 0;
    }
}

/// <summary>Shows whether a proper noun names a person, a town or a prefecture.</summary>
public sealed class DictionaryEntryProperNounTagView : ContainerDisplayer<DictionaryEntry>
{
    public const string JapaneseNameKey = "OtherTag/JapaneseName";
    public const string PrefectureKey = "OtherTag/Prefecture";
    public const string TownKey = "OtherTag/Town";

    [Authored] private Material _nameMaterial = null!;
    [Authored] private Material _townPrefectureMaterial = null!;

    protected override bool Fits(DictionaryEntry entry)
    {
        if (!entry.IsProperNoun())
            return false;

        // The person check comes first; a proper noun that is neither a person nor a town counts
        // as a prefecture.
        var key = entry.IsCharacterName() ? JapaneseNameKey : entry.Category == DictionaryEntryCategory.Town ? TownKey : PrefectureKey;
        this.GetBelow<Label>(includeInactive: true)!.Text = new LocalizedString(key);
        this.GetBelow<Image>(includeInactive: true)!.Material = entry.IsCharacterName() ? _nameMaterial : _townPrefectureMaterial;
        return true;
    }
}

/// <summary>Shows the word's tags, up to the number of tag slots.</summary>
public sealed class DictionaryEntryTagContainerView : ContainerDisplayer<DictionaryEntry>
{
    [Authored] private WordTagDataContainer[] _tagData = [];

    protected override bool Fits(DictionaryEntry entry)
    {
        // With 4 slots and 2 tags, slots 2 and 3 are hidden and get null; with 5 tags, the fifth
        // is left out.
        for (var i = 0; i < _tagData.Length; i++)
        {
            _tagData[i].Object.SetActive(i < entry.Tags.Length);
            _tagData[i].SetValue(entry.Tags.ElementAtOrDefault(i));
        }

        return true;
    }
}
