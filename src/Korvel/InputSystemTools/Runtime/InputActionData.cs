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

/// <summary>All actions whose controls the player may change.</summary>
public sealed class InputActionDataList : StaticDataHolder<InputActionData[]>;
