namespace Audio;

/// <summary>Reports to <see cref="AudioEvents"/> when the audio source on its object starts and stops playing.</summary>
public sealed class VoiceAudioSourceHandler : Component
{
    private AudioSource? _audioSource;
    private bool _isPlaying;

    public AudioSource GetAudioSource() => _audioSource ??= this.Get<AudioSource>()!;

    /// <summary>Counts the voice as ended.</summary>
    public void StopVoice()
    {
        if (!_isPlaying)
            return;

        _isPlaying = false;
        AudioEvents.Instance.SetVoiceStopped(this);
    }

    protected override void OnUpdate()
    {
        if (!GetAudioSource().IsPlaying)
            StopVoice();
        else if (!_isPlaying)
        {
            _isPlaying = true;
            AudioEvents.Instance.SetVoiceStarted(this);
        }
    }

    protected override void OnDisabled() => StopVoice();
}
