using Minigames;
using Tools;

namespace Zephrin;

/// <summary>Lets the ninja step closer to the limit late in the game. Each step fires the triggerables on its object.</summary>
public sealed class NinjaWalkHandler : BaseTrigger
{
    private const float StepSec = 0.5f;

    [Authored] private ZephrinConfig _config = null!;
    [Authored] private GameClock _clock = null!;
    [Authored] private GameSound? _walkingSound;

    private int _walkItterations;

    public bool IsLeader => this.GetAbove<IIndex>()!.Index == 0;

    protected override void OnEnabled() => (_walkItterations, Rect.AnchoredPosition) = (0, Vector2.Zero);

    // The position is computed from the clock, so a pause stops a step halfway.
    protected override void OnUpdate()
    {
        var walkedMs = _clock.ElapsedTimeMs - _config.GetNinjaStartWalkTime();
        if (_walkItterations < _config.NinjaWalkMaxItterations && walkedMs >= _walkItterations * _config.NinjaWalkDelayMs)
            BeginStep();
        if (_walkItterations == 0)
            return;

        var done = _walkItterations - 1;
        var steps = done + (float)Math.Min(1, (walkedMs - done * _config.NinjaWalkDelayMs) / 1000 / StepSec);
        Rect.AnchoredPosition = new Vector2(-steps * _config.NinjaStartWalkStepDistance * ZephrinConfig.UnitSize, 0);
    }

    private void BeginStep()
    {
        _walkItterations++;
        Trigger();
        if (IsLeader)
            this.GetAbove<AudioSource>()!.PlayGameSound(_walkingSound, stopCurrent: false);
    }
}
