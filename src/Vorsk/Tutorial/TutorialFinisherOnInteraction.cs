using RPG2D;
using Tools;
using Tutorial;

// Tutorials that come when they are needed, and go when the player does what they teach.

/// <summary>Ends a tutorial as soon as the player turns to anybody or anything.</summary>
public sealed class TutorialFinisherOnInteraction : TutorialFinisher
{
    protected override void OnStarted() => this.GetAbove<Interactor>()!.OnInteractionStarted
        .Where(static target => target is not AutoInteractor)
        .Subscribe(_ => FinishTutorial())
        .AddTo(this);
}
