using Tools;

namespace Audio;

/// <summary>
/// Plays one music track at a time, across scenes. A battle or lesson pushes its track on a stack; when that stops, the previous
/// track restarts.
/// </summary>
[AssetPath("Singletons/GameMusicPlayer")]
public sealed class GameMusicPlayer : SingletonFromAsset<GameMusicPlayer>
{
    [Authored] private float _defaultVolume = 0.7f;

    /// <summary>The reduced volume used while other audio needs to be heard.</summary>
    [Authored] private float _backgroundModeVolume = 0.1f;
    [Authored] private float _changeVolumeProgressiveDurationSec = 0.25f;
    [Authored] private float _changeVolumeProgressiveDurationLonguerSec = 0.5f;

    private readonly List<AudioClip> _musicStack = [];
    private AudioSource? _audioSource;
    private Tween? _fade;

    public enum AddStackMethod
    {
        ForceAdd = 0,
        OnlyIfDifferent = 1,
        DontAdd = 2,
    }

    private AudioSource Source => _audioSource ??= this.Get<AudioSource>()!;

    public void PlayMusic(AudioClip? music, bool forceAddToStack) =>
        PlayMusic(music, forceAddToStack ? AddStackMethod.ForceAdd : AddStackMethod.OnlyIfDifferent);

    /// <summary>A track that is already playing is not restarted.</summary>
    public void PlayMusic(AudioClip? clip, AddStackMethod method)
    {
        if (clip == null)
            return;

        if (method == AddStackMethod.ForceAdd || (method == AddStackMethod.OnlyIfDifferent && GetCurrentMusic() != clip))
            AddToStack(clip);
        if (Source.IsPlaying && Source.Clip == clip)
            return;

        Source.Clip = clip;
        Source.Play();
    }

    /// <summary>Stops the track and returns to the previous one on the stack.</summary>
    public void Stop(AudioClip? clip)
    {
        if (clip == null)
            return;

        if (Source.Clip == clip)
            Source.Stop();
        if (GetCurrentMusic() == clip)
            RemoveFromStack(clip);
        PlayPreviousMusic();
    }

    public void StopCurrentMusic() => Stop(GetCurrentMusic());

    public void PlayPreviousMusic() => PlayMusic(GetCurrentMusic(), AddStackMethod.DontAdd);

    /// <summary>Empties the stack; the current track keeps playing.</summary>
    public void ClearStack() => _musicStack.Clear();

    public AudioClip? GetCurrentMusic() => _musicStack.LastOrDefault();

    public void AddToStack(AudioClip clip) => _musicStack.Add(clip);

    /// <summary>Removes the oldest entry of the clip.</summary>
    public void RemoveFromStack(AudioClip clip) => _musicStack.Remove(clip);

    public void Fade(float endValue, float duration)
    {
        _fade?.Kill();
        _fade = Source.VolumeTo(endValue, duration);
    }

    public void Fade(float endValue) => Fade(endValue, _changeVolumeProgressiveDurationSec);

    public void RestoreDefaultVolume() => Fade(_defaultVolume, _changeVolumeProgressiveDurationLonguerSec);

    public void StartBackgroundMode() => Fade(_backgroundModeVolume);

    public void Mute() => Source.Clip = null;

    /// <summary>Restarts the current track after <see cref="Mute"/>.</summary>
    public void UnMute()
    {
        if (Source.Clip == null)
            PlayPreviousMusic();
    }

    /// <summary>The speed as a factor.</summary>
    public void SetPitch(float pitch) => Source.Pitch = pitch;

    public void RestorePitch() => SetPitch(1);

    protected override void OnCreated() => Source.Volume = _defaultVolume;
}
