using Tools;

namespace InputSystemTools;

/// <summary>The player at the devices of the running scene; none before there is a scene.</summary>
public sealed class PlayerInputVariable : RuntimeVariable<PlayerInput?>;

/// <summary>Makes the player input on its object the one that all others ask.</summary>
public sealed class PlayerInputVariableSetter : Component
{
    [Authored] private PlayerInputVariable _variable = null!;

    protected override void OnCreated() => _variable.SetValue(this.Get<PlayerInput>());
}
