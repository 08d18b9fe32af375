using InputSystemTools;
using Popups;
using TextTools;
using Tools;
using UITools;

namespace InputTools;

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

    private IEnumerable<InputBinding> Bindings => _action.Bindings.Where(binding => binding.Scheme == _bindingGroup);

    public override void ClickAction()
    {
        var isOn = !_boolData.Value;
        Log.Info($"[Binding] {Object.Name}: {isOn}");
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

    private void RefreshState() => _boolData.SetValue(Bindings.Any(binding => binding.Path == _bindingPath));
}
