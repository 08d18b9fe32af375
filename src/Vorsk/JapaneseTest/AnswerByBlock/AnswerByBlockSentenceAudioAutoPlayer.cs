/*
 * Waits for the exercise to report a correct full line, then plays the sentence after a short
 * delay and once no voice is running. A new start of the exercise or disabling cancels the wait.
 */
using Audio;
using Tools;

/// <summary>Plays the sentence's audio once it is ordered correctly. Does nothing in an exercise that completes automatically.</summary>
public sealed class AnswerByBlockSentenceAudioAutoPlayer : Component
{
    private const float MinDelaySec = 0.3f;

    private AudioSource _source = null!;
    private ISentenceAudio _sentenceContainer = null!;

    protected override void OnCreated()
    {
        _source = this.GetAbove<AudioSource>()!;
        _sentenceContainer = this.GetAbove<ISentenceAudio>()!;
    }

    protected override void OnStarted()
    {
        var data = this.Get<AnswerByBlocksDataContainer>()!;
        if (data.FireCompleteAuto)
            return;

        data.OnAllBlocksMovedToResult.Where(static isCorrect => isCorrect).Subscribe(_ => SpeakSoon()).AddTo(this);
        // Resetting the blocks raises this too. It ends only the wait; a clip that is already
        // playing goes on.
        data.OnInitDone.Subscribe(_ => StopRoutines()).AddTo(this);
    }

    protected override void OnDisabled()
    {
        StopRoutines();
        _source.Stop();
    }

    private void SpeakSoon()
    {
        // Drops an earlier wait, so that the sentence isn't played twice.
        StopRoutines();
        StartRoutine(Speak());
    }

    private IEnumerator<Wait> Speak()
    {
        // The delay comes before the check, so a voice that starts meanwhile is waited for as
        // well.
        yield return Wait.Seconds(MinDelaySec);
        while (AudioEvents.Instance.CurrentVoicesRunningCount > 0)
            yield return Wait.Frame;
        _source.PlayIfPossible(_sentenceContainer.SentenceAudio, 1, stopCurrent: true);
    }
}
