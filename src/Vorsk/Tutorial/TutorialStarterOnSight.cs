using Tutorial;

/// <summary>
/// Starts a tutorial once its object has been seen for a moment with no other tutorial running and nothing above it. Stops when the slot
/// is unloaded.
/// </summary>
public sealed class TutorialStarterOnSight : Component
{
    [Authored] private TutorialData _tutorial = null!;
    [Authored] private TutorialsSavedDataHolder _tutorialSavedData = null!;
    [Authored] private float _delaySec = 1.5f;

    protected override void OnEnabled() => TutorialManager.Instance?.CurrentTutorial
        .Select(current => current == null ? Observable.Interval(TimeSpan.FromSeconds(_delaySec)) : Observable.Never<Unit>())
        .Switch()
        .TakeUntil(_tutorialSavedData.OnDataUnload)
        .Where(_ => TutorialOptions.Instance.Enable.Value && Focus.Reaches(this) && !_tutorialSavedData.IsTutorialCompleted(_tutorial))
        .Subscribe(_ => TutorialManager.Instance.StartTutorial(_tutorial))
        .AddToEnabled(this);

    /// <summary>The first step points at this object, so the tutorial waits until it appears again. Later steps don't need it.</summary>
    protected override void OnDisabled()
    {
        if (TutorialManager.Instance is { } manager && manager.CurrentTutorial.Value == _tutorial && manager.CurrentTutorialStep.Value == _tutorial.Steps[0])
            manager.StopTutorial();
    }
}
