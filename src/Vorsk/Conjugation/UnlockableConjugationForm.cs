using Tools;

/// <summary>A form of one type of words, which a lesson teaches.</summary>
public sealed class UnlockableConjugationForm : DataAsset, IKey, ILessonTopic
{
    /// <summary>What save slots remember.</summary>
    [Authored] private string _key = null!;
    [Authored] private ConjugationFormData _conjugationForm = null!;
    [Authored] private ConjugableEntryType _conjugableType = null!;
    /// <summary>Off, the form stands in no table.</summary>
    [Authored] private bool _isUnlockable = true;
    [Authored] private bool _elligibleForTest = true;

    public string Key => _key;

    public ConjugationFormData Form => _conjugationForm;

    public ConjugableEntryType ConjugableType => _conjugableType;

    public bool IsUnlockable => _isUnlockable;

    public bool IsElligibleForTests => _elligibleForTest;
}

/// <summary>Every form that lessons teach.</summary>
public sealed class UnlockableConjugationFormArrayData : StaticDataHolder<UnlockableConjugationForm[]>
{
    public UnlockableConjugationForm? GetConjugationForm(ConjugationFormData conjugatedForm, ConjugableEntryType type) =>
        Array.Find(Value, form => form.ConjugableType == type && form.Form == conjugatedForm);
}
