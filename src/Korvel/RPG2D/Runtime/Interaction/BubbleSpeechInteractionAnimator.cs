using SpeechBubbles;

namespace RPG2D;

/// <summary>Shows one of its object's speech bubbles before the interaction starts.</summary>
public sealed class BubbleSpeechInteractionAnimator : Component, IInteractionAnimator
{
    private BubbleSpeaker _bubble = null!;

    public Observable<Unit> Animate(Interactor interactor) => _bubble.SpeakObservable();

    protected override void OnCreated() => _bubble = this.Get<BubbleSpeaker>()!;
}
