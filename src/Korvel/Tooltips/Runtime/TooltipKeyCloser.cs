using UIFlow;

namespace Tooltips;

/// <summary>Closes its tooltip when the player presses a key or gamepad button, before that press acts on the screens below.</summary>
public sealed class TooltipKeyCloser : Component
{
    /// <summary>The action that steps through the links inside the tooltip, and so doesn't close it.</summary>
    [Authored] private InputAction? _explainAction;

    /// <summary>The action that only closes the tooltip, and not a screen below it too.</summary>
    [Authored] private InputAction? _backAction;

    protected override void OnEnabled() => Input.KeyPressed.Subscribe(_ => CloseIfNeeded()).AddToEnabled(this);

    private void CloseIfNeeded()
    {
        if (_explainAction is { PressedThisFrame: true } || this.GetAbove<UIScreenDisplayer>() is not { Screen: { IsInStack.Value: true } tooltip })
            return;

        if (_backAction is { PressedThisFrame: true })
            _backAction.UseUp();
        tooltip.CloseAlone();
    }
}
