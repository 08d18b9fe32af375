namespace InputSystemTools;

/// <summary>Provides an <see cref="InputActionData"/> to the child views that show or rebind its controls.</summary>
public sealed class InputActionHolder : Component, IControlMapper
{
    [Authored] private InputActionData _action = null!;

    public InputAction ActionRef => _action.ActionRef;

    public InputActionData ActionData => _action;
}
