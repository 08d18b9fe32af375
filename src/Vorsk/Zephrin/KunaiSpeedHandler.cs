using Minigames;

namespace Zephrin;

/// <summary>Moves the kunai of its object to the left while the game is being played.</summary>
public sealed class KunaiSpeedHandler : MinigameComponent
{
    [Authored] private ZephrinConfig _config = null!;

    private KunaiHandler _kunaiHandler = null!;

    protected override void OnCreated() => _kunaiHandler = this.Get<KunaiHandler>()!;

    protected override void OnUpdate()
    {
        if (IsPlaying && !_kunaiHandler.IsHeld)
            Transform.LocalPosition -= new Vector2(_config.GetKanaSpeed(_kunaiHandler.SpawnTime) * ZephrinConfig.UnitSize * Time.Delta, 0);
    }
}
