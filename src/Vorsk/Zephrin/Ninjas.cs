/*
 * Brings a ninja onto the field and later walks it forward, both driven by the game clock and
 * ZephrinConfig. NinjaSpawner activates its object at the spawn time of its index.
 * NinjaWalkHandler begins a step whenever another walk delay has passed, then computes its
 * position from the number of steps begun. Enabling it sets count and position back to zero.
 */
using Minigames;
using Tools;

namespace Zephrin;

/// <summary>Shows one ninja when his time has come.</summary>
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

/// <summary>Lets the ninja step closer to the limit late in the game. Each step fires the triggerables beside it.</summary>
public sealed class NinjaWalkHandler : BaseTrigger
{
    private const float StepSec = 0.5f;

    [Authored] private ZephrinConfig _config = null!;
    [Authored] private GameClock _clock = null!;
    [Authored] private GameSound? _walkingSound;

    private int _walkItterations;

    public bool IsLeader => this.GetAbove<IIndex>()!.Index == 0;

    protected override void OnEnabled() => (_walkItterations, Rect.AnchoredPosition) = (0, Vector2.Zero);

    // The place follows from the clock, so a pause stops a step halfway.
    protected override void OnUpdate()
    {
        var walkedMs = _clock.ElapsedTimeMs - _config.GetNinjaStartWalkTime();
        // Before the walk starts walkedMs is negative and fails even the first comparison, with 0.
        // At most one step begins per update.
        if (_walkItterations < _config.NinjaWalkMaxItterations && walkedMs >= _walkItterations * _config.NinjaWalkDelayMs)
            BeginStep();
        if (_walkItterations == 0)
            return;

        // The last step begun is still moving, the ones before it are done. With a delay of 15000
        // and walkedMs at 16000, done is 1 and the fraction is capped at 1, so steps is 2.
        var done = _walkItterations - 1;
        var steps = done + (float)Math.Min(1, (walkedMs - done * _config.NinjaWalkDelayMs) / 1000 / StepSec);
        Rect.AnchoredPosition = new Vector2(-steps * _config.NinjaStartWalkStepDistance * ZephrinConfig.UnitSize, 0);
    }

    private void BeginStep()
    {
        _walkItterations++;
        Trigger();
        // Only the ninja with index 0 plays the sound, so ninjas that step together are heard
        // once.
        if (IsLeader)
            this.GetAbove<AudioSource>()!.PlayGameSound(_walkingSound, stopCurrent: false);
    }
}
