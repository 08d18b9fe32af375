/*
 * Finds the button on its own object and the selector above it once, at creation; while enabled,
 * it hands that button to the selector whenever the screen turns visible, and ignores hiding.
 */
using UITools;

namespace UIFlow;

/// <summary>Focuses its button whenever a screen becomes visible.</summary>
public sealed class ButtonSelectorAccordingToScreen : Component
{
    [Authored] private UIScreen _screen = null!;

    private IButtonSelector _buttonSelector = null!;
    private Button _button = null!;

    protected override void OnCreated()
    {
        _buttonSelector = this.GetAbove<IButtonSelector>()!;
        _button = this.Get<Button>()!;
    }

    protected override void OnEnabled() => _screen.IsVisible
        .Where(static isVisible => isVisible)
        .Subscribe(_ => _buttonSelector.Select(_button))
        .AddToEnabled(this);
}
