using InputSystemTools;
using Tools;

namespace UIFlow;

public interface IScreenOpener
{
    void OpenScreen();
}

/// <summary>Opens a screen when it is triggered.</summary>
public sealed class ScreenOpener : Component, ITriggerable, IScreenOpener
{
    [Authored] private UIScreen _screen = null!;
    [Authored] private bool _replace;

    public void Trigger(SceneObject? source = null) => OpenScreen();

    public void OpenScreen() => _screen.Open(_replace);
}

/// <summary>Opens a screen when enabled, and optionally closes it when disabled.</summary>
public sealed class ScreenOpenerOnEnable : Component, IScreenOpener
{
    [Authored] private UIScreen _screen = null!;
    [Authored] private bool _closeOnDisable;

    public void OpenScreen() => _screen.Open();

    protected override void OnEnabled() => OpenScreen();

    protected override void OnDisabled()
    {
        if (_closeOnDisable)
            _screen.Close();
    }
}

/// <summary>When enabled, opens the screen that matches the player's input devices.</summary>
public sealed class ScreenOpenerOnEnableAccordingToController : Component
{
    /// <summary>The first candidate whose device is available is opened.</summary>
    [Authored] private CoupleScreenController[] _candidates = [];

    [Authored] private UIScreen _defaultScreen = null!;
    [Authored] private bool _openWithReplace;

    protected override void OnEnabled()
    {
        var fitting = Array.Find(_candidates, static candidate => InputUtils.IsNativeControllerEnabled(candidate.Controller));
        (fitting?.Screen ?? _defaultScreen).Open(_openWithReplace);
    }

    public sealed record CoupleScreenController(UIScreen Screen, NativeControllers Controller);
}

/// <summary>Opens several screens, one after the other.</summary>
public sealed class MultipleScreensButton : Component, IScreenOpener
{
    [Authored] private UIScreen[] _screens = [];

    public void OpenScreen()
    {
        foreach (var screen in _screens)
            screen.Open();
    }
}
