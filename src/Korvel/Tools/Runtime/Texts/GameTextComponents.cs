namespace Tools;

/// <summary>Holds the text that the views at and below its object show.</summary>
public sealed class GameTextDataContainer : ReactivePropertyDataContainer<GameText?>;

/// <summary>Puts an authored text into the container on its object.</summary>
public sealed class GameTextDataSetter : Component
{
    [Authored] private GameText _gameText = new();

    protected override void OnCreated() => this.Get<GameTextDataContainer>()!.SetValue(_gameText);
}

/// <summary>Says each text aloud that its nearest container gets.</summary>
public sealed class GameTextAudioAutoPlayer : Component
{
    /// <summary>Listens, from the next frame on, each time it is enabled; otherwise once and for its whole life.</summary>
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

/// <summary>Silences its source when a text arrives that has a voice of its own.</summary>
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
