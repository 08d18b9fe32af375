using TextTools;
using Tools;

namespace Localization;

/// <summary>Shows an interface text by its key, always in the language of the game.</summary>
public sealed class TextLocalizer : BasicText, ICheckedContent
{
    [Authored] private string _key = "";
    /// <summary>Strips all markup tags.</summary>
    [Authored] private bool _removeBBCode;
    [Authored] private Optional<TextFormatter> _formatter;

    /// <summary>A handler for events wired in content.</summary>
    public void OnDictionaryChanged() => TranslateContent();

    protected override void OnEnabled() => TranslateContent();

    protected override void OnStarted()
    {
        LanguageOptions.Instance.OnLanguageChanged.Subscribe(_ => TranslateContent()).AddTo(this);
        TranslateContent();
    }

    IEnumerable<(string Field, string Fault)> ICheckedContent.FindFaults() => InterfaceKeys.FindFaults(nameof(_key), _key);

    private void TranslateContent()
    {
        var text = _key.Length == 0 ? "" : new LocalizedString(_key).ToString();
        if (_removeBBCode)
            text = text.WithoutBBCode();
        SetText(_formatter.Enabled ? _formatter.Value.ProcessString(text) : text);
    }
}
