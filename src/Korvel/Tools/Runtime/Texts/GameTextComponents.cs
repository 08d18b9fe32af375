namespace Tools;

/// <summary>Holds the text shown by the views on its object and its children.</summary>
public sealed class GameTextDataContainer : ReactivePropertyDataContainer<GameText?>;

/// <summary>Puts an authored text into the container on its object.</summary>
public sealed class GameTextDataSetter : Component
{
    [Authored] private GameText _gameText = new();

    protected override void OnCreated() => this.Get<GameTextDataContainer>()!.SetValue(_gameText);
}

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

    private IDisposable Listen() => this.GetAbove<GameTextDataContainer>()!.Property.Subscribe(Play);

    private void Play(GameText? text)
    {
        if (text != null)
            _audioSource.PlayIfPossible(text.Audio, 1, stopCurrent: true);
    }
}

/// <summary>Stops its audio source when a text with its own audio is set.</summary>
public sealed class AudioStopperAccordingToGameText : Component
{
    protected override void OnCreated()
    {
        var source = this.Get<AudioSource>()!;
        this.Get<GameTextDataContainer>()!.Property
            .Where(text => text?.Audio != null)
            .Subscribe(_ => source.Stop())
            .AddTo(this);
    }
}
