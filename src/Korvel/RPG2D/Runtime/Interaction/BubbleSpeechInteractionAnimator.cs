using SpeechBubbles;

namespace RPG2D;

/// <summary>Lets its object say one of its lines before the player's interaction with it.</summary>
public sealed class BubbleSpeechInteractionAnimator : Component, IInteractionAnimator
{
    private BubbleSpeaker _bubble = null!;

    public Observable<Unit> Animate(Interactor interactor) => _bubble.SpeakObservable();

    protected override void OnCreated() => _bubble = this.Get<BubbleSpeaker>()!;
}
