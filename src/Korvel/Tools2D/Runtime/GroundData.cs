using Tools;

namespace Tools2D;

/// <summary>A kind of ground, such as grass or wood, with the sound of a step on it.</summary>
public sealed class GroundData : DataAsset
{
    [Authored] private GameSound _sound = null!;

    public AudioClip StepSound => _sound.Value;

    public float StepVolume => _sound.Volume;
}

/// <summary>An area of the scene that is ground of one kind.</summary>
public sealed class GroundDataContainer : ScriptableDataContainer<GroundData>;

/// <summary>Tracks the ground that a character stands on: that of the most recently entered area.</summary>
public sealed class GroundDetector : Component
{
    [Authored] private string _groundTag = "Ground";

    private readonly ReactiveValue<GroundData?> _currentGround = new();
    private readonly List<GroundData> _groundsObjects = [];

    public ReadOnlyReactiveValue<GroundData?> CurrentGround => _currentGround;

    protected override void OnContactEntered(Contact contact)
    {
        if (FindGround(contact) is not { } ground)
            return;

        _groundsObjects.Add(ground);
        _currentGround.Value = ground;
    }

    protected override void OnContactExited(Contact contact)
    {
        if (FindGround(contact) is not { } ground)
            return;

        _groundsObjects.RemoveAll(other => other == ground);
        _currentGround.Value = _groundsObjects.LastOrDefault();
    }

    private GroundData? FindGround(Contact contact) =>
        contact.Other.Object.Tag == _groundTag ? contact.Other.Get<GroundDataContainer>()?.GetData() : null;
}

/// <summary>Plays the ground's footstep sounds while a character moves.</summary>
public sealed class StepSoundHandler : Component
{
    [Authored] private float _repeatRateSec = 0.4f;

    private AudioSource _source = null!;
    private GroundDetector _groundDetector = null!;
    private DirectionDataContainer _directionData = null!;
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
