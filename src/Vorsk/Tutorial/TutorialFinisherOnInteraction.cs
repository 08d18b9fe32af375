using RPG2D;
using Tutorial;

/// <summary>Finishes a tutorial as soon as the player starts any interaction.</summary>
public sealed class TutorialFinisherOnInteraction : TutorialFinisher
{
    protected override void OnStarted() => this.GetAbove<Interactor>()!.OnInteractionStarted
        .Where(static target => target is not AutoInteractor)
        .Subscribe(_ => FinishTutorial())
        .AddTo(this);
}
