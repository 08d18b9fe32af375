/// <summary>The table of all verbs, です included.</summary>
public sealed class JapaneseVerbsData : ConjugationTableData
{
    private const string CategoryKey = "Category";
    private const string HasFuriganaExceptionKey = "HasFuriganaException";
    /// <summary>
    /// Serves both to choose the type and the columns, and as a case in GetCategory, so the two
    /// cannot disagree on the spelling.
    /// </summary>
    private const string DesuCategory = "desu";

    /// <summary>
    /// Shared by all verbs except です, whatever their category.
    /// </summary>
    [Authored] private ConjugableEntryType _verb = null!;
    [Authored] private ConjugableEntryType _desuType = null!;

    /// <summary>
    /// The category does not affect which forms a verb has. It is stored in the entry and helps to
    /// choose the explanation of a form.
    /// </summary>
    [Authored] private ConjugableEntryCategory _godan = null!;
    [Authored] private ConjugableEntryCategory _ichidan = null!;
    [Authored] private ConjugableEntryCategory _desu = null!;
    [Authored] private ConjugableEntryCategory _suru = null!;
    [Authored] private ConjugableEntryCategory _irregular = null!;

    /// <summary>
    /// One set serves godan, ichidan, suru and irregular verbs alike, so unlocking the te-form
    /// unlocks it for all of them.
    /// </summary>
    [Authored] private UnlockableConjugationForm _nonPastPlainPositive = null!;
    [Authored] private UnlockableConjugationForm _nonPastPolitePositive = null!;
    [Authored] private UnlockableConjugationForm _nonPastPlainNegative = null!;
    [Authored] private UnlockableConjugationForm _nonPastPoliteNegative = null!;
    [Authored] private UnlockableConjugationForm _nonPastPoliteNegativeCasual = null!;
    [Authored] private UnlockableConjugationForm _stem = null!;
    [Authored] private UnlockableConjugationForm _volitionalPolitePositive = null!;
    [Authored] private UnlockableConjugationForm _pastPolitePositive = null!;
    [Authored] private UnlockableConjugationForm _pastPlainPositive = null!;
    [Authored] private UnlockableConjugationForm _te = null!;
    [Authored] private UnlockableConjugationForm _dictionary = null!;

    /// <summary>
    /// These carry their own type, so です is learnt apart from the other verbs.
    /// </summary>
    [Authored] private UnlockableConjugationForm _nonPastPlainPositiveDesu = null!;
    [Authored] private UnlockableConjugationForm _nonPastPolitePositiveDesu = null!;
    [Authored] private UnlockableConjugationForm _nonPastPoliteNegativeDesu = null!;
    [Authored] private UnlockableConjugationForm _stemDesu = null!;
    [Authored] private UnlockableConjugationForm _nonPastPlainNegativeColDesu = null!;
    [Authored] private UnlockableConjugationForm _nonPastPoliteNegativeCasualDesu = null!;
    [Authored] private UnlockableConjugationForm _nonPastPoliteNegativeColDesu = null!;
    [Authored] private UnlockableConjugationForm _nonPastPlainNegativeDesu = null!;
    [Authored] private UnlockableConjugationForm _nonPastPoliteNegativeFormalColDesu = null!;
    [Authored] private UnlockableConjugationForm _pastPolitePositiveDesu = null!;
    [Authored] private UnlockableConjugationForm _pastPlainPositiveDesu = null!;
    [Authored] private UnlockableConjugationForm _teDesu = null!;
    [Authored] private UnlockableConjugationForm _dictionaryDesu = null!;

    /// <summary>
    /// Filled in OnLoaded, because a field initializer cannot refer to other instance fields.
    /// </summary>
    private (string, UnlockableConjugationForm)[] _verbColumns = [];
    private (string, UnlockableConjugationForm)[] _desuColumns = [];

    protected override void OnLoaded()
    {
        // A verb that lacks one of these 10 forms has an empty cell or "N/A" there, and GetForms
        // leaves the form out. With two such cells a verb gets at most 8 forms plus the dictionary
        // form.
        _verbColumns =
        [
            ("NonpastPlainPositive", _nonPastPlainPositive),
            ("NonpastPolitePositive", _nonPastPolitePositive),
            ("NonpastPlainNegative", _nonPastPlainNegative),
            ("NonpastPoliteNegative", _nonPastPoliteNegative),
            ("NonpastPoliteNegativeCasual", _nonPastPoliteNegativeCasual),
            ("Stem", _stem),
            ("VolitionalPolitePositive", _volitionalPolitePositive),
            ("PastPolitePositive", _pastPolitePositive),
            ("PastPlainPositive", _pastPlainPositive),
            ("Te", _te),
        ];
        // Has the colloquial negatives, which the verb list lacks, but no volitional. The heading
        // NonpastFormalNegativeColl is worded differently from its field, so keep to the table's
        // spelling when editing.
        _desuColumns =
        [
            ("NonpastPlainPositive", _nonPastPlainPositiveDesu),
            ("NonpastPolitePositive", _nonPastPolitePositiveDesu),
            ("NonpastPoliteNegative", _nonPastPoliteNegativeDesu),
            ("Stem", _stemDesu),
            ("NonpastPlainNegativeColl", _nonPastPlainNegativeColDesu),
            ("NonpastPoliteNegativeCasual", _nonPastPoliteNegativeCasualDesu),
            ("NonpastPoliteNegativeColl", _nonPastPoliteNegativeColDesu),
            ("NonpastPlainNegative", _nonPastPlainNegativeDesu),
            ("NonpastFormalNegativeColl", _nonPastPoliteNegativeFormalColDesu),
            ("PastPolitePositive", _pastPolitePositiveDesu),
            ("PastPlainPositive", _pastPlainPositiveDesu),
            ("Te", _teDesu),
        ];
        // Must follow the two assignments, so that rows converted from here on find their columns.
        base.OnLoaded();
    }

    protected override object GenerateDictionaryEntry(string key, string content)
    {
        var cells = content.Split(Separator);
        var category = GetStringContent(CategoryKey, cells);
        // Passed through GetForms to the code that works out the furigana of each conjugated form;
        // the dictionary form takes its furigana straight from the cell.
        var isException = GetBoolContent(HasFuriganaExceptionKey, cells);
        var isDesu = category == DesuCategory;
        var forms = isDesu
            ? GetForms(cells, _desuColumns, _dictionaryDesu, isException)
            : GetForms(cells, _verbColumns, _dictionary, isException);
        // For example, "godan" gives _verb with _godan, "desu" gives _desuType with _desu, and an
        // empty cell gives _verb with no category.
        return new ConjugationDataEntry(key, isDesu ? _desuType : _verb, forms, GetCategory(category));
    }

    /// <summary>
    /// The match is exact and case-sensitive, so "Godan" gives null. Such a row is still loaded as
    /// a verb, only without the tags and explanations of a category.
    /// </summary>
    private ConjugableEntryCategory? GetCategory(string name) => name switch
    {
        "godan" => _godan,
        "suru" => _suru,
        "ichidan" => _ichidan,
        "irregular verb" => _irregular,
        DesuCategory => _desu,
        _ => null,
    };
}
