using InputSystemTools;

namespace UIFlow;

/// <summary>Opens or closes a screen on an input action, unless the player is typing.</summary>
public abstract class ScreenActionMapper : ActionMapper
{
    [Authored] private InputAction _action = null!;

    public override InputAction ActionRef => _action;

    protected abstract void Act();

    protected sealed override void OnPerformed()
    {
        if (!InputUtils.IsInputFieldOrOnScreenKeyboardActive())
            Act();
    }
}

/// <summary>Opens the screen of the <see cref="IScreenOpener"/> on its object.</summary>
public sealed class OpenScreenActionMapper : ScreenActionMapper
{
    [Authored] private bool _preventIfAnyScreenIsOpened;
    [Authored] private Optional<UIScreenStack> _stack;

    private IScreenOpener _screenOpener = null!;

    protected override void Act()
    {
        if (!_preventIfAnyScreenIsOpened || !_stack.Enabled || _stack.Value.IsEmpty())
            _screenOpener.OpenScreen();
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

    protected override void Act() => _screen.Close();

    protected override void OnCreated() => _screen = this.GetAbove<UIScreenDisplayer>()!.Screen;
}
