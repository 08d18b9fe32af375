using System.Globalization;
using Tools;

namespace Localization;

/// <summary>Chooses a language at the first start, and updates all texts when the player changes it.</summary>
public sealed class LocalizationManager : Singleton<LocalizationManager>
{
    /// <summary>The texts of the interface.</summary>
    [Authored] private GameTextDictionaryVariable _dictionary = null!;
    [Authored] private LanguageList _languages = null!;
    [Authored] private LanguageVariable _currentLanguage = null!;

    private static StringOption Choice => LanguageOptions.Instance.Language;

    public Language CurrentLanguage => _currentLanguage.Value!;

    public Language? GetLanguage(bool getDefaultIfNotFound) => _languages.GetLanguage(Choice.Value, getDefaultIfNotFound);

    public void SetLanguage(string key) => Choice.SetValue(key);

    /// <summary>Picks the first non-beta language that matches the system language, otherwise the default one.</summary>
    public void SetDefaultLanguage()
    {
        var spoken = _languages.Languages.FirstOrDefault(language => !language.IsBeta && language.IsRelatedTo(Culture.SystemLanguage));
        SetLanguage((spoken ?? _languages.DefaultLanguage).Key);
    }

    public IGameText? GetText(string key) => _dictionary.GetText(key);

    protected override void OnRegistered()
    {
        if (GetLanguage(getDefaultIfNotFound: false) == null)
            SetDefaultLanguage();
        Choice.Property.Subscribe(_ => FollowChoice()).AddTo(this);
    }

    /// <summary>Switches the culture and the texts before notifying subscribers of the new language.</summary>
    private void FollowChoice()
    {
        var language = GetLanguage(getDefaultIfNotFound: true)!;
        Culture.Game = CultureInfo.GetCultureInfo(language.CultureName);
        foreach (var texts in Assets.Loaded<DictionaryDataVariable>())
            if (texts.FollowsLanguage)
                texts.MarkAsDirty();
        _currentLanguage.Value = language;
    }
}
