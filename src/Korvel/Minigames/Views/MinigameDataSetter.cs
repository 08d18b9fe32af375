namespace Minigames;

/// <summary>Provides a fixed minigame to its child views.</summary>
public sealed class MinigameDataSetter : Component
{
    [Authored] private MinigameData _minigame = null!;

    protected override void OnCreated() => this.Get<MinigameDataContainer>()!.SetValue(_minigame);
}
