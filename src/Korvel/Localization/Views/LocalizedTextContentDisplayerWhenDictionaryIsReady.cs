using UITools;

namespace Localization;

/// <summary>Keeps its content hidden until there are texts to show in it.</summary>
public sealed class LocalizedTextContentDisplayerWhenDictionaryIsReady : WidgetWithContent
{
    protected override void OnCreated() => StartRoutine(ShowWhenReady());

    private IEnumerator<Wait> ShowWhenReady()
    {
        yield return Wait.Until(static () => LocalizationManager.Instance.Exists());
        Show(true);
    }
}
