using Tools;

namespace InputTools;

/// <summary>An asset of actions, with the name under which its controls are stored.</summary>
public sealed class InputActionsData : DataAsset
{
    [Authored] private string _key = null!;
    [Authored] private InputActionAsset _actions = null!;

    public string Key => _key;

    public InputActionAsset Actions => _actions;
}

/// <summary>All actions whose controls are stored.</summary>
public sealed class InputActionsArrayDataHolder : StaticDataHolder<InputActionsData[]>
{
    public InputActionsData? GetActionsDataFromAction(InputAction action) =>
        Array.Find(Value, data => data.Actions.Actions.Contains(action));
}
