using InputSystemTools;

namespace InputTools;

/// <summary>The action for which the game waits for a new control, if any.</summary>
public sealed class CurrentBindingDataHolder : DataAsset
{
    private readonly ReactiveValue<InputActionData?> _currentAction = new();
    private readonly Subject<(InputActionData Action, InputControl Control)> _onConflictError = new();

    public ReadOnlyReactiveValue<InputActionData?> CurrentAction => _currentAction;

    public BindingGroupData? BindingGroup { get; private set; }

    /// <summary>The player chose a control that another action needs at the same time.</summary>
    public Observable<(InputActionData Action, InputControl Control)> OnConflictError => _onConflictError;

    public void SetCurrentAction(InputActionData actionData, BindingGroupData bindingGroup)
    {
        BindingGroup = bindingGroup;
        _currentAction.SetValue(actionData, forceNotify: true);
    }

    public void FinishBinding() => _currentAction.Value = null;

    public void NotifyConflictError(InputActionData conflictingAction, InputControl control) =>
        _onConflictError.OnNext((conflictingAction, control));
}
