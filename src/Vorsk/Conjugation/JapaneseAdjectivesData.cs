/// <summary>The table of all adjectives.</summary>
public sealed class JapaneseAdjectivesData : ConjugationTableData
{
    private const string TypeKey = "Type";

    /// <summary>
    /// The type given to an entry supplies its audio folder and dictionary tag, and is part of the
    /// lookup that tells whether a form is unlocked.
    /// </summary>
    [Authored] private ConjugableEntryType _naAdjective = null!;
    [Authored] private ConjugableEntryType _iAdjective = null!;

    /// <summary>
    /// Each unlockable form belongs to one type, so na- and i-adjectives need separate objects even
    /// for the same form. Learning the te-form of one does not unlock it for the other.
    /// </summary>
    [Authored] private UnlockableConjugationForm _noun_na = null!;
    [Authored] private UnlockableConjugationForm _presentPlainPositive_na = null!;
    [Authored] private UnlockableConjugationForm _presentPolitePositive_na = null!;
    [Authored] private UnlockableConjugationForm _presentPoliteNegative_na = null!;
    [Authored] private UnlockableConjugationForm _na = null!;
    [Authored] private UnlockableConjugationForm _stem_na = null!;
    [Authored] private UnlockableConjugationForm _presentPlainNegative_na = null!;
    [Authored] private UnlockableConjugationForm _presentPoliteNegativeCasual_na = null!;
    [Authored] private UnlockableConjugationForm _presentPlainNegativeCol_na = null!;
    [Authored] private UnlockableConjugationForm _presentPoliteNegativeCol_na = null!;
    [Authored] private UnlockableConjugationForm _presentPoliteNegativeCasualCol_na = null!;
    [Authored] private UnlockableConjugationForm _te_na = null!;
    /// <summary>
    /// Absent from the column list because GetForms takes it separately and builds its word from
    /// the Dictionary and Furigana columns.
    /// </summary>
    [Authored] private UnlockableConjugationForm _dictionary_na = null!;

    [Authored] private UnlockableConjugationForm _presentPlainPositive_i = null!;
    [Authored] private UnlockableConjugationForm _presentPolitePositive_i = null!;
    [Authored] private UnlockableConjugationForm _presentPoliteNegative_i = null!;
    [Authored] private UnlockableConjugationForm _stem_i = null!;
    [Authored] private UnlockableConjugationForm _presentPlainNegative_i = null!;
    [Authored] private UnlockableConjugationForm _presentPoliteNegativeCasual_i = null!;
    [Authored] private UnlockableConjugationForm _te_i = null!;
    [Authored] private UnlockableConjugationForm _dictionary_i = null!;

    /// <summary>
    /// Empty until OnLoaded has run; a row converted before that would get its dictionary form at
    /// most.
    /// </summary>
    private (string, UnlockableConjugationForm)[] _naColumns = [];
    private (string, UnlockableConjugationForm)[] _iColumns = [];

    protected override void OnLoaded()
    {
        // Each name must match a column heading of the table. The order here is the order in which
        // GetForms adds the forms.
        _naColumns =
        [
            ("Noun", _noun_na),
            ("PresentPlainPositive", _presentPlainPositive_na),
            ("PresentPolitePositive", _presentPolitePositive_na),
            ("PresentPoliteNegative", _presentPoliteNegative_na),
            ("Na", _na),
            ("Stem", _stem_na),
            ("PresentPlainNegative", _presentPlainNegative_na),
            ("PresentPoliteNegativeCasual", _presentPoliteNegativeCasual_na),
            ("PresentPlainNegativeColl", _presentPlainNegativeCol_na),
            ("PresentPoliteNegativeColl", _presentPoliteNegativeCol_na),
            ("PresentPoliteNegativeCasualColl", _presentPoliteNegativeCasualCol_na),
            ("Te", _te_na),
        ];
        // The i-adjectives use 7 columns against 12 for na-adjectives. Text under Noun, Na or the
        // Coll headings is not read for them.
        _iColumns =
        [
            ("PresentPlainPositive", _presentPlainPositive_i),
            ("PresentPolitePositive", _presentPolitePositive_i),
            ("PresentPoliteNegative", _presentPoliteNegative_i),
            ("Stem", _stem_i),
            ("PresentPlainNegative", _presentPlainNegative_i),
            ("PresentPoliteNegativeCasual", _presentPoliteNegativeCasual_i),
            ("Te", _te_i),
        ];
        // Comes after both lists are filled, so that they are ready for any row converted from
        // here on.
        base.OnLoaded();
    }

    protected override object GenerateDictionaryEntry(string key, string content)
    {
        var cells = content.Split(Separator);
        // Only the exact text "na" selects na-adjectives; any other value, even an empty cell,
        // gives an i-adjective. The category is null for both, so a form's special explanation
        // applies only if it has no category either.
        return GetStringContent(TypeKey, cells) == "na"
            ? new ConjugationDataEntry(key, _naAdjective, GetForms(cells, _naColumns, _dictionary_na, isFuriganaException: false), null)
            : new ConjugationDataEntry(key, _iAdjective, GetForms(cells, _iColumns, _dictionary_i, isFuriganaException: false), null);
    }
}
