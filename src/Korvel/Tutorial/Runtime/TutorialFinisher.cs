using Tools;

namespace Tutorial;

/// <summary>Completes a tutorial early, for when the player has already done what it teaches.</summary>
public class TutorialFinisher : Component, ITriggerable
{
    [Authored] private TutorialData _tutoData = null!;
    [Authored] private TutorialsSavedDataHolder _tutoSavedData = null!;

    public void Trigger(SceneObject? source = null) => FinishTutorial();

    public bool HasNoEffect() => _tutoSavedData.IsTutorialCompleted(_tutoData);

    public void FinishTutorial()
    {
        if (!HasNoEffect())
            TutorialManager.Instance?.FinishTutorial(_tutoData);
    }
}
