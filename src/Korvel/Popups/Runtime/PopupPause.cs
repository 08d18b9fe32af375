using UIFlow;

namespace Popups;

public static class PopupPause
{
    private const double OpeningSec = 0.2;

    /// <summary>Stops game time from when the popup has appeared until it closes, so that nothing runs on behind its question.</summary>
    public static void StopTimeWhileOpen(this SceneObject popup)
    {
        var screen = popup.Get<UIScreenDisplayer>()!.Screen;
        After.Seconds(OpeningSec).Where(_ => screen.IsInStack.Value).Subscribe(_ =>
        {
            Time.Scale = 0;
            screen.IsInStack.Where(static isOpen => !isOpen).Take(1).Subscribe(static _ => Time.Scale = 1);
        });
    }
}
