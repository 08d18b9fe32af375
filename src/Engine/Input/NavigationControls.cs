namespace Engine2D;

/// <summary>
/// Confirms and cancels in the interface with the controls of two actions of the game, so that both follow what the player rebinds.
/// </summary>
public sealed class NavigationControls : Component
{
    [Authored] private InputAction _submit = null!;
    [Authored] private InputAction _cancel = null!;

    protected override void OnCreated() => Navigation.Use(_submit, _cancel);
}
