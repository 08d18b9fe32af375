using Tools;

/// <summary>A form into which words are conjugated, such as the polite past.</summary>
public sealed class ConjugationFormData : DataAsset
{
    public const int MaxDisplayOrderMultiplier = 100000;

    /// <summary>Identifies the form in the keys of conjugated entries.</summary>
    [Authored] private string _tag = null!;
    [Authored] private GameText _fullName = new();
    /// <summary>Explanations for some kinds of words, in place of the general one.</summary>
    [Authored] private OverrideAdditionalInformation[] _overrideAdditionalInformation = [];
    /// <summary>From the outermost group to the one that names the form in the table.</summary>
    [Authored] private ConjugationFormCategory[] _categories = [];
    /// <summary>Replaces the tag in the file names of voice clips, if set.</summary>
    [Authored] private Optional<string> _audioTag;
    [Authored] private Optional<GameText> _otherName;
    [Authored] private Optional<GameText> _complementaryInformation;

    public string Tag => _tag;

    public string AudioTag => _audioTag.Or(_tag);

    public string FullText => _otherName.Enabled ? $"{_fullName} | {_otherName.Value}" : _fullName;

    /// <summary>The form's label in the conjugation table: the title of its innermost category.</summary>
    public string TableDisplayName => _categories.Length > 0 ? _categories[^1].Title : "";

    public ConjugationFormCategory[] Categories => _categories;

    /// <summary>A sort key with one decimal digit for each category, the outermost first.</summary>
    public int GetDisplayOrder()
    {
        var (order, weight) = (0, MaxDisplayOrderMultiplier);
        foreach (var category in _categories)
        {
            order += category.DisplayOrder * weight;
            weight /= 10;
        }

        return order;
    }

    /// <summary>The explanation of this form for the given type and category of word; may be empty.</summary>
    public string GeAdditionalInformation(ConjugableEntryType type, ConjugableEntryCategory? category)
    {
        foreach (var special in _overrideAdditionalInformation)
            if (special.EntryType == type && special.Category == category)
                return special.Text?.ToString() ?? "";

        return _complementaryInformation.Enabled ? _complementaryInformation.Value : "";
    }

    public bool HasTooltip(ConjugableEntryType type, ConjugableEntryCategory? category) => GeAdditionalInformation(type, category).Length > 0;

    public sealed record OverrideAdditionalInformation(
        ConjugableEntryType EntryType, ConjugableEntryCategory? Category = null, GameText? Text = null);
}

/// <summary>An object that refers to one conjugation form, such as a question.</summary>
public interface IConjugationFormData
{
    ConjugationFormData ConjugationFormData { get; }
}

/// <summary>A group of forms in the conjugation table.</summary>
public sealed class ConjugationFormCategory : DataAsset
{
    [Authored] private GameText _title = new();
    [Authored] private Optional<GameText> _additionalInfo;
    [Authored] private int _displayOrder;
    /// <summary>Invisible groups have no header, but they still sort.</summary>
    [Authored] private bool _isVisible = true;

    public int DisplayOrder => _displayOrder;

    public bool IsVisible => _isVisible;

    public GameText Title => _title;

    public GameText? AdditionalInfo => _additionalInfo.Enabled ? _additionalInfo.Value : null;

    public bool HasTooltip => AdditionalInfo != null;
}
