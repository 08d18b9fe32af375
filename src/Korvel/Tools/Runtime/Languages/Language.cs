namespace Tools;

/// <summary>A language that the game speaks.</summary>
public sealed class Language : DataAsset
{
    [Authored] private string _key = "";
    [Authored] private string _displayName = "";
    [Authored] private string _cultureName = "";
    [Authored] private string[] _iOSDefinedNames = [];
    /// <summary>The languages of devices on which this one is chosen at the first start, such as "fr".</summary>
    [Authored] private string[] _relatedSystemLanguages = [];
    [Authored] private bool _isEnabled = true;
    [Authored] private bool _isBeta;

    /// <summary>What the player's choice is stored as.</summary>
    public string Key => _key;

    public string DisplayName => _isBeta ? _displayName + " (Beta)" : _displayName;

    /// <summary>The way of writing numbers and dates that belongs to it.</summary>
    public string CultureName => _cultureName;

    public string[] IOSNames => _iOSDefinedNames;

    /// <summary>Disabled languages are seen nowhere.</summary>
    public bool IsEnabled => _isEnabled;

    /// <summary>A language in beta is never chosen without the player.</summary>
    public bool IsBeta => _isBeta;

    public bool IsRelatedTo(string systemLanguage) => _relatedSystemLanguages.Contains(systemLanguage);
}
