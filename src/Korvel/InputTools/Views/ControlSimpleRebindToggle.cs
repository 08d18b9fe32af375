/*
 * Turns one fixed control path on or off for the bindings of an action that belong to one binding
 * group. A click writes or clears overrides and saves the action. The displayed state is never set
 * from the click: RefreshState derives it from the bindings, on creation, on enabling and when the
 * save data reports a change.
 */
using InputSystemTools;
using Tools;
using UITools;

namespace InputTools;

/// <summary>A toggle for one control: turning it on binds that control to the parent's action, replacing others of the same device.</summary>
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
    /// Index runs before the filter, so each index is the position among all bindings of the
    /// action, not within the group.
    /// </summary>
    private IEnumerable<(int Index, InputBinding Binding)> Bindings => _action.Bindings.Index().Where(entry => entry.Item.Scheme == _bindingGroup);

    public override void ClickAction()
    {
        var isOn = !_boolData.Value;
        Log.Info($"[Binding] {Object.Name}: {isOn}");
        // With group bindings on paths A and B and a toggle for A, turning on overrides both with
        // A. Turning off clears only the overrides of bindings whose path is A and leaves the rest
        // alone.
        foreach (var (index, binding) in Bindings)
            if (isOn)
            {
                binding.Override = _bindingPath;
                Log.Info($"[Binding] Apply new binding path {_bindingPath} for {Object.Name} on binding index {index}");
            }
            else if (binding.Path == _bindingPath)
            {
                binding.Override = null;
                Log.Info($"[Binding] Remove binding path {_bindingPath} from {Object.Name} (index {index})");
            }

        _saveData.Save(_action);
    }

    protected override void OnCreated()
    {
        _action = this.GetAbove<InputActionHolder>()!.ActionRef;
        _bindingGroup = this.GetAbove<BindingGroupDataContainer>()!.GetBindingGroup().BindingGroup;
        _boolData = this.Get<ReactiveBoolDataContainer>()!;
        // Needs the action, group and data container assigned above.
        RefreshState();
    }

    protected override void OnEnabled()
    {
        _label.Text = _library.GetLocalizedInputText(_bindingPath, _bindingGroup, _displayBrackets);
        RefreshState();
        _saveData.OnAllActionChanged.Subscribe(_ => RefreshState()).AddToEnabled(this);
        _saveData.OnActionSaved.Where(action => action == _action).Subscribe(_ => RefreshState()).AddToEnabled(this);
    }

    private void RefreshState()
    {
        _boolData.SetValue(Bindings.Any(entry => entry.Binding.Path == _bindingPath));
        Log.Info($"[Binding] Refresh toggle state {Object.Name}: {_boolData.Value}");
    }
}
