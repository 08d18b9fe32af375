using Tools;

namespace InputSystemTools;

/// <summary>Resumes the paused game at the first key of a keyboard.</summary>
public sealed class GameResumerOnAnyKeyboardInput : Component
{
    /// <summary>The frame of the last pause. Key presses in that frame are ignored.</summary>
    private long? _pausedIn;

    protected override void OnEnabled() => GamePauseManager.Instance.OnGamePaused.Subscribe(_ => _pausedIn = Time.Frame).AddToEnabled(this);

    protected override void OnUpdate()
    {
        if (_pausedIn is not { } frame || frame == Time.Frame)
            return;

        foreach (var stroke in Input.Typed)
            if (!stroke.IsCharacter)
            {
                _pausedIn = null;
                GamePauseManager.Instance.ResumeGame();
                return;
            }
    }

    protected override void OnDisabled() => _pausedIn = null;
}
