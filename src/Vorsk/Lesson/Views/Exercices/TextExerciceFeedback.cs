using Tools;
using UITools;

// What is seen and heard when the player hands in a text.

/// <summary>Colours the characters of the answer.</summary>
public sealed class LessonTextExerciceAnswerFeedbackView : Component
{
    [Authored] private VirtualKeyboardInputFieldLimitedCharactersSetter _virtualKeyboardCharSetters = null!;

    protected override void OnEnabled() =>
        this.Get<LessonTextExerciceAnswerValidator>()!.OnAnswerGiven.QuietFrames(1).Subscribe(Show).AddToEnabled(this);

    private void Show(LessonTextExerciceAnswerValidator.AnswerData answer)
    {
        if (answer.IsCorrect)
            _virtualKeyboardCharSetters.DisplayCorrectAnswerFeedback(answer.CorrectAnswer);
        else
            _virtualKeyboardCharSetters.DisplayWrongAnswerFeedback(answer.Answer, answer.CorrectAnswer);
    }
}

public sealed class TextExerciceWrongAnswerSoundHandler : Component
{
    [Authored] private AudioClip? _wrongSound;

    protected override void OnEnabled()
    {
        var source = this.Get<AudioSource>()!;
        this.GetAbove<LessonTextExerciceAnswerValidator>()!.OnAnswerGiven
            .Where(static answer => !answer.IsCorrect)
            .Subscribe(_ => source.PlayIfPossible(_wrongSound, 1, stopCurrent: false))
            .AddToEnabled(this);
    }
}

public sealed class WriteReadingExerciceShakingAfterWrongAnswer : Component
{
    protected override void OnStarted()
    {
        var animator = this.Get<ShakingAnimator>()!;
        this.GetBelow<LessonTextExerciceAnswerValidator>(includeInactive: true)!.OnAnswerGiven
            .Where(static answer => !answer.IsCorrect)
            .Subscribe(_ => animator.Animate())
            .AddTo(this);
    }
}
