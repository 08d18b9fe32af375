namespace Minigames;

/// <summary>
/// A menu of a minigame. It ignores input for a moment after it appears, so that keys meant for the game press nothing,
/// and then selects its main button.
/// </summary>
public sealed class MinigameMenu : Component
{
    [Authored] private SceneObject _mainButton = null!;
    [Authored] private float _delaySec;

    protected override void OnEnabled() => StartRoutine(Open(this.Get<CanvasGroup>()!));

    private IEnumerator<Wait> Open(CanvasGroup group)
    {
        group.Interactable = false;
        yield return Wait.UnscaledSeconds(_delaySec);
        group.Interactable = true;

        // A popup or the loading screen may lie on top of the menu.
        while (Canvas.FindTopmost(_mainButton.Rect.ToWorld(_mainButton.Rect.Area.Center))?.GetAbove<MinigameMenu>() != this)
            yield return Wait.Frame;
        Focus.SelectByKeys(_mainButton);
    }
}
