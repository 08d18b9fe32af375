using Tools;

namespace Tutorial;

/// <summary>Starts a tutorial that the player has not seen yet, unless tutorials are turned off.</summary>
public sealed class TutorialStarter : Component, ITriggerable
{
    [Authored] private TutorialData _tutorial = null!;
    [Authored] private TutorialsSavedDataHolder _tutorialSavedData = null!;

    public void Trigger(SceneObject? source = null)
    {
        if (TutorialOptions.Instance.Enable.Value && !HasNoEffect())
            TutorialManager.Instance?.StartTutorial(_tutorial);
    }

    public bool HasNoEffect() => _tutorialSavedData.IsTutorialCompleted(_tutorial);
}
