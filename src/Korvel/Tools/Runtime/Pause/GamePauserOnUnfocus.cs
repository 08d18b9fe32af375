namespace Tools;

/// <summary>Pauses the game when its window loses the focus, if that option is on, and resumes it when the focus returns.</summary>
public sealed class GamePauserOnUnfocus : Component
{
    [Authored] private bool _notOnMobile = true;

    protected override void OnCreated() => App.FocusChanged.Subscribe(Follow).AddTo(this);

    private void Follow(bool hasFocus)
    {
        if (_notOnMobile && Utils.IsMobilePlateform(runtime: true))
            return;

        if (hasFocus)
            GamePauseManager.Instance.ResumeGame();
        else if (AccessibilityOptions.Instance.PauseOnUnFocus.Value)
            GamePauseManager.Instance.PauseGame();
    }
}
