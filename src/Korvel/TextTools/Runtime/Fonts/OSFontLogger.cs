using Analytics;

namespace TextTools;

/// <summary>
/// Reports the fonts that the device lacks, once analytics are running. It must be listed before the <see cref="OSFontsLoader"/>
/// on the same object.
/// </summary>
public sealed class OSFontLogger : Component
{
    public const string EventName = "OSFontFailed";

    private OSFontsLoader _fontLoader = null!;

    public static string GetOSName() => $"{Device.SystemText}_{Device.Model}";

    protected override void OnCreated()
    {
        _fontLoader = this.Get<OSFontsLoader>()!;
        _fontLoader.OnFontLoadFailedEvent += OnFontFailed;
    }

    protected override void OnDestroyed() => _fontLoader.OnFontLoadFailedEvent -= OnFontFailed;

    private static void LogFailedLoadEvent(FontData font) => AnalyticsManager.CurrentPlatform.LogEvent(EventName, $"{font.Name}_{GetOSName()}");

    private static IEnumerator<Wait> LogFailedLoadEventWhenPossible(FontData font)
    {
        yield return Wait.Until(static () => AnalyticsManager.Instance.IsInitAndPlatformRunning);
        yield return Wait.Frames(3);
        LogFailedLoadEvent(font);
    }

    private void OnFontFailed(FontData font)
    {
        if (AnalyticsManager.Instance.IsInitAndPlatformRunning)
            LogFailedLoadEvent(font);
        else
            StartRoutine(LogFailedLoadEventWhenPossible(font));
    }
}
