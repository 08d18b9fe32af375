/*
 * Reacts when all blocks of a sentence have been moved to the result line: a sound for right or
 * wrong, and for a wrong line a shake and, after a delay, the return of the blocks. The components
 * work independently on the same AnswerByBlocksDataContainer.
 */
using Tools;
using UITools;

// Feedback for a completed line in the sentence-ordering exercise.

/// <summary>Returns the blocks of a wrong line to the tray after a delay, unless the sentence has changed.</summary>
public sealed class AnswerByBlockReseterAfterWrongAnswer : Component
{
    [Authored] private float _delaySec = 1;

    protected override void OnStarted()
    {
        var data = this.Get<AnswerByBlocksDataContainer>()!;
        // Each new sentence starts a fresh wait, and Switch drops the old one: if a line is
        // completed at 0 s and a new sentence comes at 0.6 s, the reset due at 1 s does not
        // happen. Prepend starts the first wait without an OnInitDone, which may have fired before
        // this subscription.
        data.OnInitDone
            .Prepend(Unit.Default)
            .Select(_ => data.OnAllBlocksMovedToResult.Delay(_delaySec))
            .Switch()
            .Where(_ => !data.IsResultCorrect())
            .Subscribe(_ =>
            {
                data.ResetBlocks();
                Focus.Enter(Object);
            })
            .AddTo(this);
    }
}

public sealed class PutSentenceInCorrectOrderExerciceShakingWrongAnswer : Component
{
    protected override void OnStarted()
    {
        var data = this.Get<AnswerByBlocksDataContainer>()!;
        // Without a ShakingAnimator above, nothing is subscribed and a wrong line causes no shake.
        if (this.GetAbove<ShakingAnimator>() is { } animator)
            data.OnAllBlocksMovedToResult.Where(_ => !data.IsResultCorrect()).Subscribe(_ => animator.Animate()).AddTo(this);
    }
}

public sealed class PutSentenceInCorrectOrderExerciceSoundHandler : Component
{
    [Authored] private AudioClip? _correctSound;
    [Authored] private AudioClip? _wrongSound;

    protected override void OnCreated()
    {
        var source = this.Get<AudioSource>()!;
        this.GetAbove<AnswerByBlocksDataContainer>()!.OnAllBlocksMovedToResult
            .Subscribe(isCorrect => source.PlayIfPossible(isCorrect ? _correctSound : _wrongSound, 1, stopCurrent: false))
            .AddTo(this);
    }
}
