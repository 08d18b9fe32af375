using Audio;
using Tools;

namespace TextTools;

/// <summary>Gives speakers without a recorded voice short sounds while their text is typed. They pause while a recorded voice plays.</summary>
public sealed class FakeVoiceHandler : Component
{
    [Authored] private float _repeatRateSec = 0.15f;
    [Authored] private float _delaySec = 0.15f;
    [Authored] private GameSound? _sound;

    private readonly SerialDisposable _repetition = new();
    private TextTyper _textTyper = null!;
    private AudioSource _audioSource = null!;
    private GameTextDataContainer? _gameTextData;

    /// <summary>False while the text has recorded audio, or there is no text.</summary>
    public bool ShouldEmitFakeVoice() => _gameTextData == null || _gameTextData.Value is { Audio: null };

    public void StopFakeVoice() => _repetition.Disposable = null;

    /// <summary>Silences the voice without breaking its rhythm.</summary>
    public void Mute(bool isMuted) => _audioSource.IsMuted = isMuted;

    protected override void OnCreated()
    {
        _repetition.AddTo(this);
        _textTyper = this.Get<TextTyper>()!;
        _audioSource = this.Get<AudioSource>()!;
        _gameTextData = this.GetAbove<GameTextDataContainer>();
    }

    protected override void OnEnabled()
    {
        Mute(false);
        _textTyper.OnStartTyping.Where(_ => ShouldEmitFakeVoice()).Subscribe(_ => StartFakeVoice()).AddToEnabled(this);
        _textTyper.OnPageTyped.Subscribe(_ => StopFakeVoice()).AddToEnabled(this);
        _textTyper.IsTypingPaused.Subscribe(Mute).AddToEnabled(this);
    }

    private void StartFakeVoice() => _repetition.Disposable = Observable
        .Timer(TimeSpan.FromSeconds(_delaySec), TimeSpan.FromSeconds(_repeatRateSec))
        .Subscribe(_ => Speak());

    private void Speak()
    {
        if (!IsRunning)
            StopFakeVoice();
        else if (AudioEvents.Instance.CurrentVoicesRunningCount == 0)
            _audioSource.PlayGameSound(_sound, stopCurrent: true);
    }
}
