namespace RPG2D;

/// <summary>Plays an animation before the interaction with its object starts. Completing without a value cancels the interaction.</summary>
public interface IInteractionAnimator
{
    Observable<Unit> Animate(Interactor interactor);
}
