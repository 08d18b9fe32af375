namespace Tools;

/// <summary>Plays the audio of each text that is set in the nearest container.</summary>
public sealed class GameTextAudioAutoPlayer : Component
{
    /// <summary>If true, subscribes a frame after each enable; otherwise once, for its whole lifetime.</summary>
    [Authored] private bool _listenOnEnable = true;

    private AudioSource _audioSource = null!;

    protected override void OnCreated() => _audioSource = this.Get<AudioSource>()!;

    protected override void OnEnabled()
    {
        if (_listenOnEnable)
            After.Frames(1).Subscribe(_ => Listen().AddToEnabled(this)).AddToEnabled(this);
    }

    protected override void OnStarted()
    {
        if (!_listenOnEnable)
            Listen().AddTo(this);
    }

    private IDisposable Listen() => this.ListenAbove<GameText>().Subscribe(Play);

    private void Play(GameText? text)
    {
        if (text != null)
            _audioSource.PlayIfPossible(text.Audio, 1, stopCurrent: true);
    }
}
