using UITools;

namespace Localization;

/// <summary>Hides its content until the localised texts are loaded.</summary>
public sealed class LocalizedTextContentDisplayerWhenDictionaryIsReady : WidgetWithContent
{
    protected override void OnCreated() => StartRoutine(ShowWhenReady());

    private IEnumerator<Wait> ShowWhenReady()
    {
        yield return Wait.Until(static () => LocalizationManager.Instance.Exists());
        Show(true);
    }
}
