using Tutorial;

/// <summary>Hides its object while a tutorial runs, to make room for the tutorial panel.</summary>
public sealed class HiddenDuringTutorials : Component
{
    protected override void OnStarted() =>
        TutorialManager.Instance?.CurrentTutorial.Subscribe(tutorial => Object.SetActive(tutorial == null)).AddTo(this);
}
