namespace InputSystemTools;

/// <summary>Stores the <see cref="PlayerInput"/> on its object in a <see cref="PlayerInputVariable"/>.</summary>
public sealed class PlayerInputVariableSetter : Component
{
    [Authored] private PlayerInputVariable _variable = null!;

    protected override void OnCreated() => _variable.SetValue(this.Get<PlayerInput>());
}
