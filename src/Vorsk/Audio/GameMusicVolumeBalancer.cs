/*
 * Sets the music volume from the open screens and the running voices. RefreshVolumeStatus works
 * out the whole state anew each time, so it keeps no memory of earlier changes. OnEnabled calls it
 * when the number of screens changes and when all voices have stopped.
 */
using Audio;
using UIFlow;

/// <summary>Lowers the music during battles and lessons, and almost mutes it under a full-screen menu or while a voice plays.</summary>
public sealed class GameMusicVolumeBalancer : Component
{
    private const float BattleModeFactor = 0.38f;
    private const float LessonModeFactor = 0.45f;

    [Authored] private UIScreenStack _stack = null!;
    [Authored] private UIScreen _lessonScreen = null!;
    [Authored] private UIScreen _settingsScreen = null!;
    [Authored] private UIScreenLayer _battleLayer = null!;
    [Authored] private UIScreenLayer _fullScreenLayer = null!;

    public void RefreshVolumeStatus()
    {
        if (GameMusicPlayer.Instance is not { } music)
            return;

        // The order is the priority: open settings give the default volume even over a battle, and
        // a battle keeps its factor even when a full-screen layer is open too.
        if (_stack.Contains(_settingsScreen))
            music.RestoreDefaultVolume();
        else if (_stack.HasAnyScreenOfType(_battleLayer))
            music.Fade(BattleModeFactor);
        else if (_stack.Contains(_lessonScreen))
            music.Fade(LessonModeFactor);
        else if (_stack.HasAnyScreenOfType(_fullScreenLayer) || AudioEvents.Instance.CurrentVoicesRunningCount > 0)
            music.StartBackgroundMode();
        else
            music.RestoreDefaultVolume();
    }

    protected override void OnEnabled()
    {
        _stack.Stack.ReactiveCount.Subscribe(_ => RefreshVolumeStatus()).AddToEnabled(this);
        AudioEvents.Instance.OnAllVoiceStopped.Subscribe(_ => RefreshVolumeStatus()).AddToEnabled(this);
        // Skips the priorities above, so a voice that starts in a battle also switches to
        // background mode. The refresh after the last voice brings back 0.38.
        AudioEvents.Instance.OnVoiceStarted.Subscribe(static _ => GameMusicPlayer.Instance?.StartBackgroundMode()).AddToEnabled(this);
    }
}
