/*
 * Keeps the ninja object hidden until the game clock reaches the spawn time that ZephrinConfig
 * gives for its index, and hides it again when the state returns to NotStarted or Init.
 */
using Minigames;
using Tools;

namespace Zephrin;

/// <summary>Shows one ninja at its spawn time.</summary>
public sealed class NinjaSpawner : MinigameComponent, IIndex
{
    [Authored] private int _index;
    [Authored] private SceneObject _ninjaObject = null!;
    [Authored] private GameClock _clock = null!;
    [Authored] private ZephrinConfig _config = null!;

    public int Index => _index;

    public bool Spawned => _ninjaObject.ActiveSelf;

    protected override void OnStateChanged(GameState state)
    {
        if (state is GameState.NotStarted or GameState.Init)
            _ninjaObject.SetActive(false);
    }

    protected override void OnUpdate()
    {
        if (IsPlaying && !Spawned && _clock.ElapsedTimeMs >= _config.GetNinjaSpawnTime(_index))
            _ninjaObject.SetActive(true);
    }
}
