namespace Tools;

/// <summary>A language that the game is available in.</summary>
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

    /// <summary>The value stored in the language option.</summary>
    public string Key => _key;

    public string DisplayName => _isBeta ? _displayName + " (Beta)" : _displayName;

    /// <summary>The culture used to format numbers and dates.</summary>
    public string CultureName => _cultureName;

    public string[] IOSNames => _iOSDefinedNames;

    /// <summary>Disabled languages are never listed or used.</summary>
    public bool IsEnabled => _isEnabled;

    /// <summary>A beta language is never chosen automatically.</summary>
    public bool IsBeta => _isBeta;

    public bool IsRelatedTo(string systemLanguage) => _relatedSystemLanguages.Contains(systemLanguage);
}
