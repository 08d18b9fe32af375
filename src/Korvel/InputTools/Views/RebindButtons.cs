/*
 * Provides the buttons for changing, stopping and resetting control bindings. The rebind button
 * and the stop button meet only in CurrentBindingDataHolder: one publishes the action being
 * rebound there and watches for it to turn null, the other ends the binding there. The remaining
 * buttons change bindings without waiting for a press. Saves and resets go through
 * ControlBindingSaveDataHolder, whose save event also brings the toggle up to date.
 */
using InputSystemTools;
using Popups;
using TextTools;
using Tools;
using UITools;

namespace InputTools;

/// <summary>Waits for the control that the player presses next, and gives it to the action above.</summary>
public sealed class ControlSimpleRebindButton : BasicButton
{
    [Authored] private CurrentBindingDataHolder _bindingData = null!;
    [Authored] private ControlBindingSaveDataHolder _saveData = null!;
    [Authored] private InputAction _cancelAction = null!;
    [Authored] private InputActionDataList _allActions = null!;

    /// <summary>Whether the player can get out by going back; otherwise that control is only refused.</summary>
    [Authored] private bool _cancelProcessOnCancelAction;

    /// <summary>
    /// Holds the running listener; assigning a new value disposes the previous one, and null just
    /// stops it.
    /// </summary>
    private readonly SerialDisposable _operation = new();
    private InputActionData _action = null!;
    private BindingGroupData _bindingGroup = null!;
    private bool _isWaiting, _actionWasEnabled;

    public override void ClickAction()
    {
        // Must be read before Disable, as Finish enables the action again only if it was enabled
        // here.
        _actionWasEnabled = _action.Action.IsEnabled;
        _action.Action.Disable();
        _bindingData.SetCurrentAction(_action, _bindingGroup);
        // Has to be true before Listen is subscribed, or a completion that comes at once would be
        // ignored by Finish.
        _isWaiting = true;
        _operation.Disposable = Rebinding
            .Listen(_action.Action, _bindingGroup.BindingGroup, _bindingGroup.MatchPath, Judge)
            .Subscribe(_ => Take(), _ => Finish());
    }

    protected override void OnCreated()
    {
        _action = this.GetAbove<InputActionHolder>()!.ActionData;
        _bindingGroup = this.GetAbove<BindingGroupDataContainer>()!.GetBindingGroup();
        _operation.AddTo(this);
        // Lets other objects end the wait through the shared data. A null that arrives before the
        // first click does nothing, because _isWaiting is still false.
        _bindingData.CurrentAction.Where(static action => action == null).Subscribe(_ => Finish()).AddTo(this);
    }

    protected override void OnDisabled() => Finish();

    /// <summary>
    /// Decides what happens to each pressed control. The cancel action is checked first, so its
    /// controls are neither taken nor reported as conflicts, even when another action uses them.
    /// </summary>
    private CandidateAnswer Judge(InputControl control)
    {
        if (_cancelAction.Controls.Contains(control))
            return _cancelProcessOnCancelAction ? CandidateAnswer.Cancel : CandidateAnswer.Refuse;
        // A conflict needs another action that shares a binding group with this one and uses the
        // control itself or a control that has it among its Directions. If such an action uses a
        // stick, pressing that stick's up direction is refused; if the two actions share no group,
        // it is taken.
        if (FindConflict(control) is not { } conflict)
            return CandidateAnswer.Take;

        _bindingData.NotifyConflictError(conflict, control);
        return CandidateAnswer.Refuse;
    }

    /// <summary>Another action that has the control and is needed at the same time.</summary>
    private InputActionData? FindConflict(InputControl control) => Array.Find(_allActions.Value, other =>
        other != _action
        && other.BindingGroups.Any(_action.BindingGroups.Contains)
        && other.Action.Controls.Any(used => used == control || used.Directions.Contains(control)));

    private void Take()
    {
        // If this turns CurrentAction null, the subscription from OnCreated runs Finish right
        // here, before the save.
        _bindingData.FinishBinding();
        _saveData.Save(_action.Action);
    }

    private void Finish()
    {
        // Several endings can arrive for one wait, such as completion followed by disabling. Only
        // the first passes, and clearing the flag before the calls below also stops them from
        // leading back in.
        if (!_isWaiting)
            return;

        _isWaiting = false;
        _operation.Disposable = null;
        _bindingData.FinishBinding();
        // Comes after the listener is disposed, so the action does not react while a control is
        // still being listened for. An action that was disabled before the click stays disabled.
        if (_actionWasEnabled)
            _action.Action.Enable();
    }
}

/// <summary>Stops waiting for a control, for those who have only the pointer at hand.</summary>
public sealed class StopRebindingButton : BasicButton
{
    [Authored] private CurrentBindingDataHolder _bindingData = null!;

    /// <summary>
    /// Leaves the cleanup to the waiting button, which disposes its listener and restores its
    /// action once CurrentAction turns null.
    /// </summary>
    public override void ClickAction() => _bindingData.FinishBinding();
}

/// <summary>Stands for one control: while it is on, the action above has that control and no other of the same device.</summary>
public sealed class ControlSimpleRebindToggle : BasicButton
{
    [Authored] private string _bindingPath = "";
    [Authored] private bool _displayBrackets = true;
    [Authored] private Label _label = null!;
    [Authored] private ControlBindingSaveDataHolder _saveData = null!;
    [Authored] private InputTextLibrary _library = null!;

    private InputAction _action = null!;
    private string _bindingGroup = "";
    private ReactiveBoolDataContainer _boolData = null!;

    /// <summary>
    /// Evaluated anew on each use, so RefreshState sees the current paths.
    /// </summary>
    private IEnumerable<InputBinding> Bindings => _action.Bindings.Where(binding => binding.Scheme == _bindingGroup);

    public override void ClickAction()
    {
        var isOn = !_boolData.Value;
        Log.Info($"[Binding] {Object.Name}: {isOn}");
        // The array fixes the set of bindings before any override is written. Turning on gives
        // each binding in the group this path; turning off clears only those that have it, so a
        // binding on another path keeps its override.
        foreach (var binding in Bindings.ToArray())
            if (isOn)
                binding.Override = _bindingPath;
            else if (binding.Path == _bindingPath)
                binding.Override = null;
        _saveData.Save(_action);
    }

    protected override void OnCreated()
    {
        _action = this.GetAbove<InputActionHolder>()!.ActionRef;
        _bindingGroup = this.GetAbove<BindingGroupDataContainer>()!.GetBindingGroup().BindingGroup;
        _boolData = this.Get<ReactiveBoolDataContainer>()!;
        _label.Text = _library.GetLocalizedInputText(_bindingPath, _bindingGroup, _displayBrackets);
        RefreshState();
    }

    protected override void OnEnabled()
    {
        RefreshState();
        _saveData.OnActionSaved.Where(action => action == _action).Subscribe(_ => RefreshState()).AddToEnabled(this);
    }

    /// <summary>
    /// One matching binding in the group is enough to show the toggle as on; with no bindings in
    /// the group it is off.
    /// </summary>
    private void RefreshState() => _boolData.SetValue(Bindings.Any(binding => binding.Path == _bindingPath));
}

/// <summary>Gives the action above the controls that the game came with.</summary>
public sealed class ResetActionBindingButton : BasicButton
{
    [Authored] private ControlBindingSaveDataHolder _saveData = null!;

    private IControlMapper _controlMapper = null!;

    /// <summary>
    /// The action is read from the mapper at the click, not remembered from creation.
    /// </summary>
    public override void ClickAction() => _saveData.ResetToDefault(_controlMapper.ActionRef);

    protected override void OnCreated() => _controlMapper = this.GetAbove<IControlMapper>()!;
}

/// <summary>Gives all actions the controls that the game came with, once the player has confirmed it.</summary>
public sealed class ResetAllActionsBindingButton : BasicButton
{
    [Authored] private ControlBindingSaveDataHolder _saveData = null!;
    [Authored] private PopupBlueprint _confirmationPopup = null!;
    [Authored] private GameText _confirmationText = null!;
    [Authored] private GameText _cancel = null!;
    [Authored] private GameText _yes = null!;
    [Authored] private Sprite? _warningImage;

    /// <summary>
    /// The click only opens the popup; ResetAll is passed on as the confirm action, so no binding
    /// changes before the player agrees.
    /// </summary>
    public override void ClickAction() => PopupManager.Instance.Create(_confirmationPopup)
        .SetDescription(_confirmationText)
        .SetImage(_warningImage)
        .SetConfirmationButtonText(_yes)
        .SetCancelButtonText(_cancel)
        .SetConfirmAction(ResetAll)
        .Show();

    public void ResetAll() => _saveData.ResetAllToDefault();
}
