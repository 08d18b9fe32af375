using Tools;

namespace Minigames;

/// <summary>Stops the clock for a moment when it is triggered.</summary>
public sealed class GameClockPauser : MinigameComponent, ITriggerable
{
    [Authored] private float _durationSec = 3;

    public void Trigger(SceneObject? source = null) => _events.PauseClock(_durationSec);
}
