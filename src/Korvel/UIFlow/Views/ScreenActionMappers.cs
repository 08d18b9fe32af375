using InputSystemTools;

namespace UIFlow;

/// <summary>Opens or closes a screen on an input action, unless the player is typing.</summary>
public abstract class ScreenActionMapper : ActionMapper
{
    [Authored] private InputAction _action = null!;

    public override InputAction ActionRef => _action;

    /// <summary>Returns false if nothing was done.</summary>
    protected abstract bool Act();

    protected sealed override bool OnPerformed() => !InputUtils.IsInputFieldOrOnScreenKeyboardActive() && Act();
}

/// <summary>Opens the screen of the <see cref="IScreenOpener"/> on its object.</summary>
public sealed class OpenScreenActionMapper : ScreenActionMapper
{
    [Authored] private bool _preventIfAnyScreenIsOpened;
    [Authored] private Optional<UIScreenStack> _stack;

    private IScreenOpener _screenOpener = null!;

    /// <summary>Leaves the press to the screen itself, which may close with the same key once it is open.</summary>
    protected override bool Act()
    {
        if (!_preventIfAnyScreenIsOpened || !_stack.Enabled || _stack.Value.IsEmpty())
            _screenOpener.OpenScreen();
        return false;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _screenOpener = this.Get<IScreenOpener>()!;
    }
}

/// <summary>Closes the screen that contains it.</summary>
public sealed class CloseThisScreenActionMapper : ScreenActionMapper
{
    private UIScreen _screen = null!;

    protected override bool Act()
    {
        var isOpen = _screen.IsInStack.Value;
        _screen.Close();
        return isOpen;
    }

    protected override void OnCreated() => _screen = this.GetAbove<UIScreenDisplayer>()!.Screen;
}
