using UITools;

namespace Minigames;

/// <summary>A menu of a minigame. It selects its main button as soon as the player can use it.</summary>
public sealed class MinigameMenu : Component
{
    [Authored] private Button _mainButton = null!;

    protected override void OnEnabled() => StartRoutine(SelectMainButton());

    private IEnumerator<Wait> SelectMainButton()
    {
        // A popup or the loading screen may lie on top of the menu.
        do
            yield return Wait.Frame;
        while (!_mainButton.IsClickableAndInteractable());

        Focus.SelectByKeys(_mainButton.Object);
    }
}
