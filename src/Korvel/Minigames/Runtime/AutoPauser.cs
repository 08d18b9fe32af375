using Tools;

namespace Minigames;

/// <summary>Pauses when the window loses the focus. Only the player resumes.</summary>
public sealed class AutoPauser : MinigameComponent
{
    protected override void OnStarted() => ApplicationFocusEventsHandler.OnApplicationLooseFocusOrPauseObservable
        .QuietFrames(1)
        .Where(static isAway => isAway)
        .Subscribe(_ => _events.PauseGame())
        .AddTo(this);
}
