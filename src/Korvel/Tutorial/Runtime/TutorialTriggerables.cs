using Tools;
using UIFlow;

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

/// <summary>Closes all screens when a tutorial that requires it starts.</summary>
public sealed class ScreenCloserWherTutoStartsIfNeeded : Component
{
    [Authored] private UIScreenStack _stack = null!;

    protected override void OnStarted() => TutorialManager.Instance?.CurrentTutorial
        .Where(static tutorial => tutorial is { ScreenStackShouldBeClosed: true })
        .Subscribe(_ => _stack.CloseAll())
        .AddTo(this);
}
