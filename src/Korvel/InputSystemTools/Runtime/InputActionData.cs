using Tools;

namespace InputSystemTools;

/// <summary>An input action that the player can rebind, with its display data.</summary>
public sealed class InputActionData : DataAsset
{
    [Authored] private InputAction _action = null!;
    [Authored] private GameText _actionText = new();
    [Authored] private InputActionBindingGroup[] _bindingGroups = [];

    public InputAction ActionRef => _action;

    public InputAction Action => _action;

    public string Label => _actionText;

    public IReadOnlyList<InputActionBindingGroup> BindingGroups => _bindingGroups;
}

/// <summary>Actions in the same group are active at the same time, so they can't share a control.</summary>
public sealed class InputActionBindingGroup : DataAsset;

/// <summary>All actions whose controls the player may change, and those whose controls no other action may take.</summary>
public sealed class InputActionDataList : StaticDataHolder<InputActionData[]>
{
    /// <summary>Finds the other actions that are bound to the control and are active at the same time.</summary>
    public IEnumerable<InputActionData> FindConflicts(InputAction action, string path)
    {
        var groups = Array.Find(Value, data => data.Action == action)?.BindingGroups ?? [];
        return Value.Where(other =>
            other.Action != action
            && other.BindingGroups.Any(groups.Contains)
            && other.Action.Bindings.Any(binding => ControlPath.Overlap(binding.Path, path)));
    }
}
