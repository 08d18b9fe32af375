using UITools;

/// <summary>Colours the right choice, and the wrong one that the player took.</summary>
public sealed class MultipleChoiceAnswerButtonFeedbackView : TestAnswerFeedbackView<MultipleChoiceAnswer>
{
    /// <summary>A sign that goes with the colour.</summary>
    [Authored] private Image? _mark;

    [Authored] private Sprite? _right;
    [Authored] private Sprite? _wrong;

    /// <summary>How the right choice moves.</summary>
    [Authored] private HopAnimator? _hop;

    /// <summary>How a wrong choice moves.</summary>
    [Authored] private ShakingAnimator? _shaking;

    private QuestionMultipleAnswerButton _buttonView = null!;
    private GameColorApplier _buttonColorApplier = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        _buttonView = this.Get<QuestionMultipleAnswerButton>()!;
        _buttonColorApplier = this.Get<GameColorApplier>()!;
        ShowMark(null);
    }

    protected override void ResetFeedbackView()
    {
        _buttonColorApplier.ApplyDefaultColor();
        ShowMark(null);
    }

    protected override void DisplayFeedbackView(bool isCorrect, string answer, TestQuestion question)
    {
        if (_buttonView.HasCorrectAnswer)
        {
            _buttonColorApplier.OverrideColor(ColorConstants.CorrectColor);
            ShowMark(_right);
            _hop?.Animate();
        }
        else if (_buttonView.Answer == answer)
        {
            _buttonColorApplier.OverrideColor(ColorConstants.WrongColor);
            ShowMark(_wrong);
            _shaking?.Animate();
        }
    }

    private void ShowMark(Sprite? sign)
    {
        if (_mark == null)
            return;

        _mark.Enabled = sign != null;
        _mark.Sprite = sign;
    }
}

/// <summary>Corrects what the player wrote.</summary>
public sealed class OpenAnswerInputFieldFeedbackView : TestAnswerFeedbackView<OpenQuestionAnswer>
{
    [Authored] private VirtualKeyboardInputFieldLimitedCharactersSetter _charSetters = null!;

    /// <summary>The keyboard of the next question empties the row.</summary>
    protected override void ResetFeedbackView() { }

    protected override void DisplayFeedbackView(bool isCorrect, string answer, TestQuestion question)
    {
        if (isCorrect)
            _charSetters.DisplayCorrectAnswerFeedback(answer);
        else
            _charSetters.DisplayWrongAnswerFeedback(answer, question.Answer.GetFirstAnswer());
    }
}
