/*
 * Looks up the text for an authored key in the mapping, and refreshes it on enabling, on a
 * language change and when a word is unlocked.
 */
using TextTools;
using Tools;

/// <summary>Shows a localized text, replaced by its Japanese word once the player has discovered that.</summary>
public sealed class LocalizerOrJapaneseWordTextView : BasicText
{
    [Authored] private string _localizationKey = "";
    [Authored] private LocalizationAndJapaneseWordMappingData _mappingData = null!;
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private bool _removeBBCode;

    protected override void OnEnabled()
    {
        // Catches up on changes missed while disabled, when neither subscription runs.
        Refresh();
        LanguageOptions.Instance.OnLanguageChanged.DelayFrames(1).Subscribe(_ => Refresh()).AddToEnabled(this);
        // Several words unlocked in one frame cause one refresh.
        _wordSavedData.OnWordUnlocked.OncePerFrame().Subscribe(_ => Refresh()).AddToEnabled(this);
    }

    private void Refresh()
    {
        var text = _mappingData.GetTextFromLocalizationKey(_localizationKey)?.GetText() ?? "";
        SetText(_removeBBCode ? text.WithoutBBCode() : text);
    }
}
