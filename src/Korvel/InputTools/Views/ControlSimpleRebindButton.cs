/*
 * Rebinds one action to the next control the player presses. ClickAction disables the action,
 * publishes it in the shared binding data and starts listening; Accepts screens each candidate,
 * Take saves the result and Finish puts the action back as it was. A wait can end through the
 * listener completing, the shared current action turning null or the button being disabled.
 */
using InputSystemTools;
using UITools;

namespace InputTools;

/// <summary>Waits for the next control that the player presses, and binds it to the action of the parent <see cref="InputActionHolder"/>.</summary>
public sealed class ControlSimpleRebindButton : BasicButton
{
    [Authored] private CurrentBindingDataHolder _bindingData = null!;
    [Authored] private ControlBindingSaveDataHolder _saveData = null!;
    [Authored] private InputAction _cancelAction = null!;
    [Authored] private InputActionDataList _allActions = null!;

    private readonly SerialDisposable _operation = new();
    private InputActionData _action = null!;
    private BindingGroupData _bindingGroup = null!;
    private bool _isWaiting, _actionWasEnabled;

    public override void ClickAction()
    {
        // Must be read before Disable, since Finish uses it to decide whether to enable the action
        // again.
        _actionWasEnabled = _action.Action.IsEnabled;
        _action.Action.Disable();
        _bindingData.SetCurrentAction(_action, _bindingGroup);
        // Set before listening starts, because Finish ignores calls while this is false.
        _isWaiting = true;
        _operation.Disposable = Rebinding
            .Listen(_action.Action, _bindingGroup.BindingGroup, _bindingGroup.MatchPath, Accepts, _cancelAction, _bindingData.AskForDirection)
            .Subscribe(_ => Take(), _ => Finish());
    }

    protected override void OnCreated()
    {
        _action = this.GetAbove<InputActionHolder>()!.ActionData;
        _bindingGroup = this.GetAbove<BindingGroupDataContainer>()!.GetBindingGroup();
        _operation.AddTo(this);
        _bindingData.CurrentAction.Where(static action => action == null).Subscribe(_ => Finish()).AddTo(this);
    }

    protected override void OnDisabled() => Finish();

    private bool Accepts(InputControl control)
    {
        // No conflict means the control is accepted; otherwise only the first conflict is
        // reported.
        if (_allActions.FindConflicts(_action.Action, control.Path).FirstOrDefault() is not { } conflict)
            return true;

        _bindingData.NotifyConflictError(conflict, control);
        return false;
    }

    private void Take()
    {
        _bindingData.FinishBinding();
        _saveData.Save(_action.Action);
    }

    private void Finish()
    {
        if (!_isWaiting)
            return;

        // Cleared before the calls below, so that a null CurrentAction they cause cannot run the
        // cleanup twice.
        _isWaiting = false;
        _operation.Disposable = null;
        _bindingData.FinishBinding();
        if (_actionWasEnabled)
            _action.Action.Enable();
    }
}
