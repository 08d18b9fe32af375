using InputSystemTools;
using UIFlow;

namespace Minigames;

/// <summary>
/// Makes the back key close the minigame's top screen, go on after a pause, or ask whether to leave. Screens opened before the minigame belong to the
/// inactive world and stay open.
/// </summary>
public sealed class MinigameBackHandler : Component, IControlMapper
{
    [Authored] private UIScreenStack _stack = null!;
    [Authored] private InputAction _backAction = null!;

    private readonly HashSet<UIScreen> _screensOfWorld = [];

    public InputAction ActionRef => _backAction;

    public void CloseAction()
    {
        if (_stack.GetLast() is { } top && !_screensOfWorld.Contains(top))
            _stack.CloseLast(isReplace: false, isBack: true);
        else
            this.Get<ExitMinigamePopupDisplayer>()!.GoBack();
    }

    protected override void OnCreated()
    {
        _backAction.Enable();
        _screensOfWorld.UnionWith(_stack.Stack);
        _stack.Stack.Removed.Subscribe(removed => _screensOfWorld.Remove(removed.Value)).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (!InputUtils.IsBackActionPressed(_backAction))
            return;

        _backAction.UseUp();
        CloseAction();
    }
}
