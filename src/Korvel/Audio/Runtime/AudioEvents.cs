using Tools;

namespace Audio;

/// <summary>Tracks whether a voice clip is playing.</summary>
public sealed class AudioEvents : LazySingleton<AudioEvents>
{
    private readonly Subject<Unit> _onVoiceStarted = new(), _onAllVoiceStopped = new();
    private readonly HashSet<VoiceAudioSourceHandler> _currentVoicesRunning = [];

    /// <summary>Emits whenever a voice starts, even while others are playing.</summary>
    public Observable<Unit> OnVoiceStarted => _onVoiceStarted;

    /// <summary>Emits when the last playing voice stops.</summary>
    public Observable<Unit> OnAllVoiceStopped => _onAllVoiceStopped;

    public int CurrentVoicesRunningCount => _currentVoicesRunning.Count;

    /// <summary>Stops all other voices, unless the new one is muted.</summary>
    public void SetVoiceStarted(VoiceAudioSourceHandler handler)
    {
        _currentVoicesRunning.Add(handler);
        RemoveDestroyed();
        foreach (var other in _currentVoicesRunning)
            if (other != handler && !handler.GetAudioSource().IsMuted)
                other.GetAudioSource().Stop();
        if (CurrentVoicesRunningCount > 0)
            _onVoiceStarted.OnNext(Unit.Default);
    }

    public void SetVoiceStopped(VoiceAudioSourceHandler handler)
    {
        _currentVoicesRunning.Remove(handler);
        RemoveDestroyed();
        if (CurrentVoicesRunningCount == 0)
            _onAllVoiceStopped.OnNext(Unit.Default);
    }

    private void RemoveDestroyed() => _currentVoicesRunning.RemoveWhere(static voice => !voice.Exists());
}
