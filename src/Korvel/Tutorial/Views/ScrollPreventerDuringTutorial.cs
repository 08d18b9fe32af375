namespace Tutorial;

/// <summary>Prevents a list from scrolling during a tutorial.</summary>
public sealed class ScrollPreventerDuringTutorial : Component
{
    protected override void OnEnabled()
    {
        var scrollView = this.Get<ScrollView>()!;
        TutorialManager.Instance?.CurrentTutorial.Subscribe(tutorial => scrollView.Enabled = tutorial == null).AddToEnabled(this);
    }
}
