// Buttons with which a developer gets through a test quickly.

/// <summary>Answers the current question rightly and goes on.</summary>
public sealed class TestCheatButtonView : TestButton
{
    public override void ClickAction()
    {
        if (_testData.CurrentQuestion.Value is not { } question)
            return;

        // The answer is told to wait because the next call makes the move itself.
        _testData.AnswerCurrentQuestion(question.Answer.GetFirstAnswer(), waitBeforeGoingToNextQuestion: true);
        _testData.GoToNextQuestion();
    }
}

/// <summary>Answers all questions that are left.</summary>
public abstract class WholeTestCheatButton : TestButton
{
    /// <summary>
    /// Asks getAnswer anew for each question that comes up, so a question that returns can get a
    /// different answer. The loop ends when there is no test, all questions are answered or
    /// NextQuestion gives null.
    /// </summary>
    protected void AnswerAll(Func<TestQuestion, string> getAnswer)
    {
        while (_testData.CurrentTest.Value is { } test && !test.AreAllQuestionsAnswered())
        {
            // Without a current question nothing is answered, but the loop still moves on to the
            // next one.
            if (test.CurrentQuestion is { } question)
                _testData.AnswerCurrentQuestion(getAnswer(question), waitBeforeGoingToNextQuestion: false);
            if (test.NextQuestion() is not { } next)
                return;

            // The container must hold the new question before the next pass, which answers through
            // it.
            _testData.SetQuestion(next);
        }
    }
}

public sealed class TestSuperCheatButton : WholeTestCheatButton
{
    public override void ClickAction() => PassAllTheTest();

    public void PassAllTheTest()
    {
        AnswerAll(static question => question.Answer.GetFirstAnswer());
        // AnswerAll advances with SetQuestion only, so the move after the last answer is made
        // here.
        _testData.GoToNextQuestion();
    }
}

public sealed class TestSuperFailButton : WholeTestCheatButton
{
    public override void ClickAction() => FailAllTheTestAndThenPassAllTheTest();

    /// <summary>
    /// A question gets the fixed text the first time and its first right answer once
    /// IsAlreadyAnswered is true.
    /// </summary>
    public void FailAllTheTestAndThenPassAllTheTest() =>
        AnswerAll(static question => question.IsAlreadyAnswered ? question.Answer.GetFirstAnswer() : "nimportequoi");
}
