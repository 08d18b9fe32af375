namespace InputSystemTools;

/// <summary>Names an action for the hints below it.</summary>
public sealed class ControlHolder : Component, IControlMapper
{
    [Authored] private InputAction _action = null!;

    public InputAction ActionRef => _action;
}

/// <summary>Names an action, with all that the player reads about it, for whatever below it shows or changes its controls.</summary>
public sealed class InputActionHolder : Component, IControlMapper
{
    [Authored] private InputActionData _action = null!;

    public InputAction ActionRef => _action.ActionRef;

    public InputActionData ActionData => _action;
}
