using RPG2D;
using Tools;
using Tutorial;

// Tutorials that come when they are needed, and go when the player does what they teach.

/// <summary>Begins a tutorial when its object has been seen for a moment in which nothing else was explained. It goes with the slot.</summary>
public sealed class TutorialStarterOnSight : Component
{
    [Authored] private TutorialData _tutorial = null!;
    [Authored] private TutorialsSavedDataHolder _tutorialSavedData = null!;
    [Authored] private float _delaySec = 1.5f;

    protected override void OnEnabled() => TutorialManager.Instance?.CurrentTutorial
        .Select(current => current == null ? After.Seconds(_delaySec) : Observable.Never<Unit>())
        .Switch()
        .TakeUntil(_tutorialSavedData.OnDataUnload)
        .Where(_ => TutorialOptions.Instance.Enable.Value && !_tutorialSavedData.IsTutorialCompleted(_tutorial))
        .Subscribe(_ => TutorialManager.Instance.StartTutorial(_tutorial))
        .AddToEnabled(this);

    /// <summary>Nobody can be asked to press what has gone. Later steps no longer need this object.</summary>
    protected override void OnDisabled()
    {
        if (TutorialManager.Instance is { } manager && manager.CurrentTutorial.Value == _tutorial && manager.CurrentTutorialStep.Value == _tutorial.Steps[0])
            manager.FinishTutorial(_tutorial);
    }
}
