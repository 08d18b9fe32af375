namespace Tools;

/// <summary>Plays a sound a moment after it is triggered. Triggering again replaces a pending sound.</summary>
public sealed class GameSoundPlayer : Component, ITriggerable
{
    [Authored] private GameSound _clip = null!;
    [Authored] private float _triggerDelaySec;
    [Authored] private AudioSource? _audioSource;

    private readonly SerialDisposable _pending = new();

    public void Trigger(SceneObject? source = null) =>
        _pending.Disposable = After.Seconds(_triggerDelaySec).Subscribe(_ => PlaySound());

    public void Cancel() => _pending.Disposable = null;

    public void PlaySound() => (_audioSource ??= this.GetAbove<AudioSource>())?.PlayGameSound(_clip, stopCurrent: true);

    protected override void OnCreated() => _pending.AddTo(this);
}
