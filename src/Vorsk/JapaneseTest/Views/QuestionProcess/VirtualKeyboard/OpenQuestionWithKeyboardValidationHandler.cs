/*
 * Takes each text that the keyboard data on its object submits, checks it against the open answer
 * of the current question, and hands an accepted text to the test container above.
 */
using InputSystemTools;

/// <summary>Answers the question with the keyboard's text when the player submits it.</summary>
public sealed class OpenQuestionWithKeyboardValidationHandler : Component
{
    private VirtualKeyboardInputData _keyboardData = null!;
    private TestDataContainer _testData = null!;

    public void OnAnswerValidated(string answer)
    {
        // The question stays unanswered when there is no current question, its answer is not an
        // open one, or TakeAnswer returns null.
        if (_testData.CurrentQuestion.Value?.Answer is OpenQuestionAnswer expected
            && TestInputValidationUtils.TakeAnswer(_keyboardData, answer, expected, _testData.ShowExpectedWord) is { } text)
            _testData.AnswerCurrentQuestion(text, waitBeforeGoingToNextQuestion: false);
    }

    protected override void OnCreated()
    {
        _keyboardData = this.Get<VirtualKeyboardInputData>()!;
        _testData = this.GetAbove<TestDataContainer>()!;
    }

    protected override void OnStarted() => _keyboardData.OnInputSubmit.Subscribe(OnAnswerValidated).AddTo(this);
}
