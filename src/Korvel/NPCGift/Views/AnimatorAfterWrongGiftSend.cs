/*
 * Listens to the gift outcomes only while enabled, drops the accepted ones, and runs the
 * BasicAnimator found in OnCreated for each refusal.
 */
using UITools;

namespace NPCGift;

/// <summary>Plays a shake animation when a gift is refused.</summary>
public sealed class AnimatorAfterWrongGiftSend : Component
{
    [Authored] private NPCGiftSaveData _savedData = null!;

    private BasicAnimator _animator = null!;

    protected override void OnCreated() => _animator = this.Get<BasicAnimator>()!;

    protected override void OnEnabled() => _savedData.OnGiftDone
        .Where(static done => !done.Accepted)
        .Subscribe(_ => _animator.Animate())
        .AddToEnabled(this);
}
