/*
 * Shows on the answer controls themselves how the player did. The base class
 * TestAnswerFeedbackView filters by the kind of answer, then calls DisplayFeedbackView after an
 * answer and ResetFeedbackView on a new question. The two multiple-choice views share an object
 * with a QuestionMultipleAnswerButton and decide for that button alone, from its HasCorrectAnswer
 * and Answer. The view for typed answers hands the text to the setter of the keyboard's
 * characters.
 */
using UITools;

/// <summary>Colours the right choice, and the wrong one that the player took.</summary>
public sealed class MultipleChoiceAnswerButtonFeedbackView : TestAnswerFeedbackView<MultipleChoiceAnswer>
{
    private QuestionMultipleAnswerButton _buttonView = null!;
    private GameColorApplier _buttonColorApplier = null!;

    protected override void OnCreated()
    {
        // The base call subscribes, but both subscriptions skip their first value, so the fields
        // below are set before a callback needs them.
        base.OnCreated();
        _buttonView = this.Get<QuestionMultipleAnswerButton>()!;
        _buttonColorApplier = this.Get<GameColorApplier>()!;
    }

    protected override void ResetFeedbackView() => _buttonColorApplier.ApplyDefaultColor();

    protected override void DisplayFeedbackView(bool isCorrect, string answer, TestQuestion question)
    {
        // Doesn't look at isCorrect, so the right choice is coloured after a wrong answer too.
        // With choices A (right), B and C and the answer B, A gets the correct colour, B the wrong
        // one and C keeps its own.
        if (_buttonView.HasCorrectAnswer)
            _buttonColorApplier.OverrideColor(ColorConstants.CorrectColor);
        else if (_buttonView.Answer == answer)
            _buttonColorApplier.OverrideColor(ColorConstants.WrongColor);
    }
}

/// <summary>Feedback that does not rely on colour: the correct choice gets an icon and hops, a wrong one gets another icon and shakes.</summary>
public sealed class MultipleChoiceAnswerMarkView : TestAnswerFeedbackView<MultipleChoiceAnswer>
{
    [Authored] private Image _mark = null!;
    [Authored] private Sprite _right = null!;
    [Authored] private Sprite _wrong = null!;

    private QuestionMultipleAnswerButton _buttonView = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        _buttonView = this.Get<QuestionMultipleAnswerButton>()!;
        // The base class skips the question present at creation, so the mark must be hidden here
        // for the first one.
        ResetFeedbackView();
    }

    protected override void ResetFeedbackView() => _mark.Enabled = false;

    protected override void DisplayFeedbackView(bool isCorrect, string answer, TestQuestion question)
    {
        // The same choice of cases as for the colours: a button that is neither right nor taken
        // gets no icon and doesn't move.
        if (_buttonView.HasCorrectAnswer)
            Show(_right, this.Get<HopAnimator>()!);
        else if (_buttonView.Answer == answer)
            Show(_wrong, this.Get<ShakingAnimator>()!);
    }

    private void Show(Sprite sign, BasicAnimator movement)
    {
        (_mark.Sprite, _mark.Enabled) = (sign, true);
        movement.Animate();
    }
}

/// <summary>Marks the mistakes in the typed answer.</summary>
public sealed class OpenAnswerInputFieldFeedbackView : TestAnswerFeedbackView<OpenQuestionAnswer>
{
    [Authored] private VirtualKeyboardInputFieldLimitedCharactersSetter _charSetters = null!;

    /// <summary>The next question's keyboard clears the cells.</summary>
    protected override void ResetFeedbackView() { }

    protected override void DisplayFeedbackView(bool isCorrect, string answer, TestQuestion question)
    {
        // A wrong answer is shown against the first accepted answer, even if the question accepts
        // several.
        if (isCorrect)
            _charSetters.DisplayCorrectAnswerFeedback(answer);
        else
            _charSetters.DisplayWrongAnswerFeedback(answer, question.Answer.GetFirstAnswer());
    }
}
