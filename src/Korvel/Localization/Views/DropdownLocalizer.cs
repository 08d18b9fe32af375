using Tools;

namespace Localization;

/// <summary>Localises the options of the dropdown on its object, which are authored as keys.</summary>
public sealed class DropdownLocalizer : Component, ICheckedContent
{
    private Dropdown _dropdown = null!;
    private List<string> _defaultKeys = [];

    /// <summary>A handler for events wired in content.</summary>
    public void OnDictionaryChanged() => TranslateContent();

    protected override void OnCreated()
    {
        _dropdown = this.Get<Dropdown>()!;
        _defaultKeys = [.. _dropdown.Options];
        LanguageOptions.Instance.OnLanguageChanged.Subscribe(_ => TranslateContent()).AddTo(this);
    }

    protected override void OnStarted() => TranslateContent();

    IEnumerable<(string Field, string Fault)> ICheckedContent.FindFaults() =>
        InterfaceKeys.FindFaults("options", this.Get<Dropdown>()?.Options ?? []);

    private void TranslateContent() => _dropdown.SetOptions(_defaultKeys.Select(key => new LocalizedString(key).ToString()));
}
