using Microsoft.Xna.Framework.Audio;

namespace Engine2D;

/// <summary>The device's playback of one <see cref="Voice"/>. It mirrors the voice's state every frame; game code never queries it.</summary>
internal sealed class Playback(Voice voice)
{
    /// <summary>Seconds; longer clips are decoded while they play.</summary>
    private const double LongestWhole = 5;

    /// <summary>The fade-out in seconds when a sound is stopped; looping sounds such as music fade longer.</summary>
    private const double Farewell = 0.1, LongFarewell = 0.5;

    private Voice _voice = voice;
    private ClipStream? _stream;
    private SoundEffectInstance? _instance;
    private float _gain = -1;
    private float _pitch = -1;
    private double? _stoppedAt;

    public AudioClip Clip => _voice.Clip;

    /// <summary>Takes over another voice if that restarts the looping clip that this playback is fading out.</summary>
    public bool GoesOnWith(Voice next)
    {
        if (!_voice.IsStopped || !_voice.IsLooping || _instance == null || next.Clip != Clip)
            return false;

        (_voice, _stoppedAt, _gain) = (next, null, -1);
        return true;
    }

    /// <summary>Updates the device to match the voice; false once playback has ended.</summary>
    public bool Follow()
    {
        if (_instance == null)
            return Begin();
        if (DiesAway(_instance))
            return true;

        // The device does not notice a change of looping until it plays again.
        var isStopped = _stream != null ? !_stream.GoOn(_voice.IsLooping) : _instance.State == SoundState.Stopped;
        var isRepeated = _stream?.HasRepeated ?? _instance.IsLooped;
        if (_voice.IsStopped || (isStopped && !_voice.IsLooping) || (isRepeated && _voice.HasEnded))
        {
            End();
            return false;
        }

        Tune(_instance);
        if (isStopped)
            Play(_instance);
        else if (Stands && _instance.State == SoundState.Playing)
            _instance.Pause();
        else if (!Stands && _instance.State == SoundState.Paused)
            _instance.Resume();
        return true;
    }

    private bool Stands => AudioMixer.IsPaused || _voice.Pitch == 0;

    private bool DiesAway(SoundEffectInstance instance)
    {
        if (!_voice.IsStopped || Stands)
            return false;

        _stoppedAt ??= AudioMixer.Now;
        var left = 1 - (AudioMixer.Now - _stoppedAt.Value) / (_voice.IsLooping ? LongFarewell : Farewell);
        if (left <= 0)
            return false;

        instance.Volume = _voice.Gain * (float)left;
        _stream?.GoOn(_voice.IsLooping);
        return true;
    }

    private bool Begin()
    {
        // Drop a sound whose decoding finishes only after it should have ended.
        if (_voice.IsStopped || _voice.HasEndedFor(seconds: 0.5))
        {
            End();
            return false;
        }

        _instance = Stands ? null : FindInstance();
        if (_instance != null)
        {
            Tune(_instance);
            Play(_instance);
        }

        return true;
    }

    /// <summary>Null while the start of the clip is being decoded.</summary>
    private SoundEffectInstance? FindInstance()
    {
        if (_voice.Clip.Duration <= LongestWhole)
            return DecodedClips.Find(_voice.Clip)?.CreateInstance();

        _stream ??= new ClipStream(_voice.Clip);
        return _stream.Instance.PendingBufferCount > 0 ? _stream.Instance : null;
    }

    private void Play(SoundEffectInstance instance)
    {
        if (_stream == null)
            instance.IsLooped = _voice.IsLooping;
        instance.Play();
    }

    private void End()
    {
        _instance?.Dispose();
        _stream?.Dispose();
    }

    private void Tune(SoundEffectInstance instance)
    {
        if (_gain != _voice.Gain)
            instance.Volume = _gain = _voice.Gain;
        if (_pitch == _voice.Pitch || _voice.Pitch == 0)
            return;

        // The device's pitch is in octaves, limited to one up or down.
        _pitch = _voice.Pitch;
        instance.Pitch = Math.Clamp(MathF.Log2(_pitch), -1, 1);
    }
}
