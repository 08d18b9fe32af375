using Tools;

/// <summary>A form of one type of words, which a lesson teaches.</summary>
public sealed class UnlockableConjugationForm : DataAsset, IKey, ILessonTopic
{
    /// <summary>The key stored in save slots.</summary>
    [Authored] private string _key = null!;
    [Authored] private ConjugationFormData _conjugationForm = null!;
    [Authored] private ConjugableEntryType _conjugableType = null!;
    /// <summary>When false, the form appears in no table.</summary>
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
