/*
 * Buttons whose click opens or closes screens, by forwarding ClickAction to a UIScreen or, to
 * close everything, to the UIScreenStack. The target is authored, except in CloseThisScreenButton,
 * which takes it at creation from the UIScreenDisplayer above it.
 */
using UITools;

namespace UIFlow;

/// <summary>Opens a screen.</summary>
public class OpenScreenButton : BasicButton
{
    [Authored] private UIScreen _screen = null!;
    [Authored] private bool _replace;

    /// <summary>Waits a frame, so that all other click handlers run first.</summary>
    [Authored] private bool _delayFrame;

    public sealed override void ClickAction()
    {
        // Tied to this button, so destroying it within that frame drops the pending opening.
        if (_delayFrame)
            After.Frames(1).Subscribe(_ => OpenScreen()).AddTo(this);
        else
            OpenScreen();
    }

    /// <summary>
    /// Direct and delayed clicks both end here, so an override changes both.
    /// </summary>
    public virtual void OpenScreen() => _screen.Open(_replace);
}

/// <summary>Opens several screens, one after the other.</summary>
public sealed class OpenMultipleScreensButton : BasicButton
{
    [Authored] private UIScreen[] _screens = [];

    public override void ClickAction() => OpenScreen();

    public void OpenScreen()
    {
        foreach (var screen in _screens)
            screen.Open();
    }
}

public sealed class CloseScreenButton : BasicButton
{
    [Authored] private UIScreen _screen = null!;

    public override void ClickAction() => _screen.Close();
}

/// <summary>Closes the screen that contains it.</summary>
public sealed class CloseThisScreenButton : BasicButton
{
    private UIScreen _screen = null!;

    public override void ClickAction() => _screen.Close();

    protected override void OnCreated() => _screen = this.GetAbove<UIScreenDisplayer>()!.Screen;
}

public sealed class CloseAllScreenButton : BasicButton
{
    [Authored] private UIScreenStack _stack = null!;

    /// <summary>
    /// Also closes screens that have DontCloseOnBack, because CloseAll passes isBack: false; an
    /// empty stack stays as it is.
    /// </summary>
    public override void ClickAction() => _stack.CloseAll();
}

/// <summary>Closes everything above a screen.</summary>
public sealed class CloseAllScreenUntilButton : BasicButton
{
    [Authored] private UIScreen _screen = null!;

    public override void ClickAction() => _screen.CloseAllScreenUntilMe();
}
