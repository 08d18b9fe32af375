/*
 * Shows the meaning of a sentence, hands its blocks to the answer container and passes the
 * finished order to the exercise as the answer. Init must run for each exercise, as it decides
 * which one receives that answer and whose audio is offered.
 */
using Tools;

/// <summary>Lets the player put the blocks of a sentence in order.</summary>
public sealed class PutSentenceInCorrectOrderExercicePanelView : LessonExercicePanelView<PutSentenceInCorrectOrderExercice>, ISentenceAudio
{
    [Authored] private Label _sentenceMeaningText = null!;
    [Authored] private AnswerByBlocksDataContainer _answerByBlockDataContainer = null!;

    /// <summary>
    /// Null until the first Init; until then SentenceAudio is null and a completed line is ignored.
    /// </summary>
    private PutSentenceInCorrectOrderExercice? _exercice;

    public AudioClip? SentenceAudio => _exercice?.SentenceAudio;

    protected override void OnStarted() => _answerByBlockDataContainer.OnCompleted
        .Subscribe(_ => _exercice?.SetAnswer(_answerByBlockDataContainer.GetCurrentAnswer()))
        .AddTo(this);

    protected override void Init(PutSentenceInCorrectOrderExercice exercice)
    {
        _exercice = exercice;
        _sentenceMeaningText.Text = exercice.SentenceMeaning;
        if (exercice.ExerciceSentence is { } sentence)
            _answerByBlockDataContainer.Init(sentence);
    }
}
