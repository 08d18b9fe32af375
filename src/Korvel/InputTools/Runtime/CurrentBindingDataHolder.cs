using InputSystemTools;

namespace InputTools;

/// <summary>Holds the action that is being rebound, if any.</summary>
public sealed class CurrentBindingDataHolder : DataAsset
{
    private readonly ReactiveValue<InputActionData?> _currentAction = new();
    private readonly ReactiveValue<int?> _direction = new();
    private readonly Subject<(InputActionData Action, InputControl Control)> _onConflictError = new();

    public ReadOnlyReactiveValue<InputActionData?> CurrentAction => _currentAction;

    public BindingGroupData? BindingGroup { get; private set; }

    /// <summary>0 to 3 while the key for up, left, down or right is asked for; null when the action takes one control.</summary>
    public ReadOnlyReactiveValue<int?> Direction => _direction;

    /// <summary>Emits when the chosen control is already bound to an action that is active at the same time.</summary>
    public Observable<(InputActionData Action, InputControl Control)> OnConflictError => _onConflictError;

    public void SetCurrentAction(InputActionData actionData, BindingGroupData bindingGroup)
    {
        BindingGroup = bindingGroup;
        _direction.Value = null;
        _currentAction.SetValue(actionData, forceNotify: true);
    }

    public void AskForDirection(int direction) => _direction.Value = direction;

    public void FinishBinding() => _currentAction.Value = null;

    public void NotifyConflictError(InputActionData conflictingAction, InputControl control) =>
        _onConflictError.OnNext((conflictingAction, control));
}
