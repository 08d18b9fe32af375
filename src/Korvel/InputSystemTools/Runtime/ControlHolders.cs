namespace InputSystemTools;

/// <summary>Provides an input action to its child hints.</summary>
public sealed class ControlHolder : Component, IControlMapper
{
    [Authored] private InputAction _action = null!;

    public InputAction ActionRef => _action;
}

/// <summary>Provides an <see cref="InputActionData"/> to the child views that show or rebind its controls.</summary>
public sealed class InputActionHolder : Component, IControlMapper
{
    [Authored] private InputActionData _action = null!;

    public InputAction ActionRef => _action.ActionRef;

    public InputActionData ActionData => _action;
}
