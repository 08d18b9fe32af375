namespace InputSystemTools;

/// <summary>Provides an input action to its child hints.</summary>
public sealed class ControlHolder : Component, IControlMapper
{
    [Authored] private InputAction _action = null!;

    public InputAction ActionRef => _action;
}
