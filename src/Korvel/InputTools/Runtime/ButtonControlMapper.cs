using InputSystemTools;
using UITools;

namespace InputTools;

/// <summary>Lets an action press the button on its object.</summary>
public sealed class ButtonControlMapper : ActionMapper
{
    [Authored] private InputAction _action = null!;
    [Authored] private bool _allowEvenIfInputFieldIsActive;
    [Authored] private float _delaySecBeforeAction;

    /// <summary>For one of several buttons with the same action: it is pressed only while the widget that it lies on is highlighted.</summary>
    [Authored] private bool _onlyWhileParentIsHighlighted;

    private Button _button = null!;

    public override InputAction ActionRef => _action;

    protected override void OnCreated() => _button = this.Get<Button>()!;

    protected override bool OnPerformed()
    {
        if (InputUtils.IsOnScreenKeyboardActive()
            || !_allowEvenIfInputFieldIsActive && InputUtils.IsInputFieldActive()
            || _onlyWhileParentIsHighlighted && Focus.Highlighted?.Object != Object.Parent
            || !_button.IsClickableAndInteractable())
            return false;

        if (_delaySecBeforeAction > 0)
            After.Seconds(_delaySecBeforeAction).Subscribe(_ => Trigger()).AddTo(this);
        else
            Trigger();
        return true;
    }

    private void Trigger() => _button.Click();
}
