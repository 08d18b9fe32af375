namespace Minigames;

public sealed class MinigameInitializer : MinigameComponent
{
    protected override void OnCreated() => _events.ArriveOnGame();
}
