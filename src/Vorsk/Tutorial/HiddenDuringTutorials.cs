using Tutorial;

/// <summary>Leaves its place to the panel of the tutorials while there is one.</summary>
public sealed class HiddenDuringTutorials : Component
{
    protected override void OnStarted() =>
        TutorialManager.Instance?.CurrentTutorial.Subscribe(tutorial => Object.SetActive(tutorial == null)).AddTo(this);
}
