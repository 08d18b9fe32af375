using Tools;

namespace Audio;

/// <summary>Tracks whether a voice clip is playing, and lets only one be heard at a time.</summary>
public sealed class AudioEvents : LazySingleton<AudioEvents>
{
    private readonly Subject<Unit> _onVoiceStarted = new(), _onAllVoiceStopped = new();
    private readonly HashSet<VoiceAudioSourceHandler> _currentVoicesRunning = [];

    /// <summary>Emits whenever a voice starts, even while others are playing.</summary>
    public Observable<Unit> OnVoiceStarted => _onVoiceStarted;

    /// <summary>Emits when the last playing voice stops.</summary>
    public Observable<Unit> OnAllVoiceStopped => _onAllVoiceStopped;

    public int CurrentVoicesRunningCount => _currentVoicesRunning.Count;

    /// <summary>A muted voice stops no other.</summary>
    public void SetVoiceStarted(VoiceAudioSourceHandler handler)
    {
        _currentVoicesRunning.Add(handler);
        RemoveDestroyed();
        if (!handler.GetAudioSource().IsMuted)
            foreach (var other in _currentVoicesRunning)
                if (other != handler)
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
