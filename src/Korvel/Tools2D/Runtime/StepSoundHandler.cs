/*
 * Repeats a step sound on a timer, using the clip and volume of the ground under the character.
 * Changes of ground or movement restart or silence it; in between, OnUpdate plays each step that
 * is due.
 */
namespace Tools2D;

/// <summary>Plays the ground's footstep sounds while a character moves.</summary>
public sealed class StepSoundHandler : Component
{
    [Authored] private float _repeatRateSec = 0.4f;

    private AudioSource _source = null!;
    private GroundDetector _groundDetector = null!;
    private DirectionDataContainer _directionData = null!;
    /// <summary>
    /// The time of the next step; infinity means that none is scheduled.
    /// </summary>
    private double _nextStep = double.PositiveInfinity;

    public void PlayStepSound()
    {
        _source.Play();
        _nextStep = Time.Now + _repeatRateSec;
    }

    protected override void OnCreated()
    {
        _source = this.Get<AudioSource>()!;
        _source.IsLooping = false;
        _groundDetector = this.Get<GroundDetector>()!;
        _directionData = this.GetAbove<DirectionDataContainer>()!;
    }

    protected override void OnStarted()
    {
        // The first value is skipped, so only later changes start a sound.
        _groundDetector.CurrentGround.Skip(1).Subscribe(_ => OnStepConditionChanged()).AddTo(this);
        _directionData.IsMoving.Skip(1).Subscribe(_ => OnStepConditionChanged()).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (Time.Now >= _nextStep)
            PlayStepSound();
    }

    private void OnStepConditionChanged()
    {
        // Cleared first, so that the early return leaves no step scheduled. Otherwise the rhythm
        // restarts: with 0.4 s, a change at 10.1 plays at once and again at 10.5.
        _nextStep = double.PositiveInfinity;
        if (!_directionData.IsMoving.Value || _groundDetector.CurrentGround.Value is not { } ground)
        {
            _source.Stop();
            return;
        }

        (_source.Clip, _source.Volume) = (ground.StepSound, ground.StepVolume);
        PlayStepSound();
    }
}
