/*
 * Shows the result of a submitted text: colours and an icon for right and wrong, and a sound and a
 * shake for wrong only. All of it is driven by OnAnswerGiven of the validator, which the
 * components find on their own object, above or below it. The icon is also cleared by each change
 * of the typed text.
 */
using InputSystemTools;
using Tools;
using UITools;

// Feedback for a submitted text answer.

/// <summary>Colours the characters of the answer until the player types again.</summary>
public sealed class LessonTextExerciceAnswerFeedbackView : Component
{
    [Authored] private VirtualKeyboardInputFieldLimitedCharactersSetter _virtualKeyboardCharSetters = null!;

    /// <summary>An icon shown with the colours.</summary>
    [Authored] private Image? _mark;

    [Authored] private Sprite? _right;
    [Authored] private Sprite? _wrong;

    protected override void OnEnabled()
    {
        // The result is shown a frame late, so that a change of the input value in the same frame
        // as the answer clears the mark before it is set and not after.
        this.Get<LessonTextExerciceAnswerValidator>()!.OnAnswerGiven.QuietFrames(1).Subscribe(Show).AddToEnabled(this);
        // Without input data on this object the whole chain is skipped, and typing does not clear
        // the mark.
        this.Get<VirtualKeyboardInputData>()?.ValueProperty.Subscribe(_ => ShowMark(null)).AddToEnabled(this);
    }

    private void Show(LessonTextExerciceAnswerValidator.AnswerData answer)
    {
        ShowMark(answer.IsCorrect ? _right : _wrong);
        // A wrong answer is passed with the correct one, so that the two can be compared; a right
        // one needs only itself.
        if (answer.IsCorrect)
            _virtualKeyboardCharSetters.DisplayCorrectAnswerFeedback(answer.Answer);
        else
            _virtualKeyboardCharSetters.DisplayWrongAnswerFeedback(answer.Answer, answer.CorrectAnswer);
    }

    private void ShowMark(Sprite? sign)
    {
        if (_mark == null)
            return;

        // A null sign hides the icon: the image is disabled, as an enabled one without a sprite
        // would still be drawn as a plain rectangle.
        _mark.Enabled = sign != null;
        _mark.Sprite = sign;
    }
}

public sealed class TextExerciceWrongAnswerSoundHandler : Component
{
    [Authored] private AudioClip? _wrongSound;

    /// <summary>
    /// Subscribes on each enabling and lets go on disabling, so a disabled handler stays silent.
    /// </summary>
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
        // The validator is below and may be inactive when this starts, so inactive objects are
        // searched too. The subscription then lasts as long as this component.
        this.GetBelow<LessonTextExerciceAnswerValidator>(includeInactive: true)!.OnAnswerGiven
            .Where(static answer => !answer.IsCorrect)
            .Subscribe(_ => animator.Animate())
            .AddTo(this);
    }
}
