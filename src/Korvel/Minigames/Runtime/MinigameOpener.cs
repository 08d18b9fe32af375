using Tools;

namespace Minigames;

/// <summary>Opens a minigame when it is triggered.</summary>
public sealed class MinigameOpener : Component, ITriggerable
{
    [Authored] private MinigameData _minigame = null!;

    public void Trigger(SceneObject? source = null) => _minigame.Open();
}
