/*
 * Drives a TestDataContainer without a real screen: a test is set and started, answers are given,
 * and the flow of questions and the final result are checked. The constructor adds a runner to the
 * scene and records finished tests in _finished. Start, Answer and AnswerRight wrap the calls to
 * that runner, while the second test builds its own because it needs an extra component beside it.
 * The small nested classes make questions from plain texts, in which the text is both statement
 * and answer.
 */
namespace Tests.JapaneseTestTests;

/// <summary>A test asks its questions until they are answered well enough, and tells how it went.</summary>
public sealed class RunningTests : GameTest
{
    private readonly TestDataContainer _runner;
    /// <summary>
    /// Collects each finish that is reported, so that a missing or repeated one shows up.
    /// </summary>
    private readonly List<LanguageTest?> _finished = [];

    public RunningTests()
    {
        _runner = Scenes.Add(new SceneObject("Test")).AddComponent<TestDataContainer>();
        _runner.OnTestFinished.Subscribe(_finished.Add);
    }

    [Fact]
    public void A_wrong_answer_brings_the_question_back_later()
    {
        var test = Start(new Untimed("a", "b"));
        var first = _runner.CurrentQuestion.Value!;
        Answer("wrong");
        Assert.Equal((true, true), (_runner.LastAnswer.Value!.DisplayResult, _runner.LastAnswer.Value.DisplayNextButton));
        // Nothing on this object asks to go on automatically, so the question must still be there
        // after two seconds.
        Seconds(2);
        Assert.Same(first, _runner.CurrentQuestion.Value);

        // The questions run first, second, first, first: the wrong one returns after the other,
        // and after an empty answer it is the only one left, so it comes again at once.
        _runner.GoToNextQuestion();
        Assert.NotSame(first, _runner.CurrentQuestion.Value);
        AnswerRight();
        _runner.GoToNextQuestion();
        Assert.Same(first, _runner.CurrentQuestion.Value);
        Answer("");
        _runner.GoToNextQuestion();
        Assert.Same(first, _runner.CurrentQuestion.Value);
        AnswerRight();
        _runner.GoToNextQuestion();

        Assert.Equal([test], _finished);
        Assert.True(test.IsFinished && !_runner.IsTestRunning);
        // The single wait above is two seconds, and the rest adds almost nothing.
        Assert.InRange(test.TestFinishTime - test.TestStartTime, 1.99, 2.01);
        var result = new LanguageTestResult(test);
        // Two questions took four answers: wrong, right, empty, right. Two of them were correct,
        // on two topics.
        Assert.Equal((2, 4, 2, 2), (result.TotalQuestions, result.AnsweredQuestions, result.CorrectAnswersCount, result.AnsweredTopics.Length));
        Assert.True(result.MadeMistakeOn(first.Topic));
        Assert.Single(result.AnsweredTopics, topic => !result.MadeMistakeOn(topic));
    }

    [Fact]
    public void The_next_question_comes_once_by_itself_where_the_screen_allows_it()
    {
        // Removes the runner from the constructor, so that only the one built here is in the
        // scene.
        _runner.Object.DestroyNow();
        var screen = new SceneObject("Test");
        // Both components are in place before the object joins the scene.
        screen.AddComponent<GoOnAfterRightAnswers>();
        var runner = screen.AddComponent<TestDataContainer>();
        Scenes.Add(screen);
        runner.OnTestFinished.Subscribe(_finished.Add);
        var asked = 0;
        runner.CurrentQuestion.Skip(1).Subscribe(_ => asked++);

        runner.SetTest(new Untimed("a", "b", "c"));
        runner.StartTest();
        runner.AnswerCurrentQuestion(runner.CurrentQuestion.Value!.Answer.GetFirstAnswer(), waitBeforeGoingToNextQuestion: false);
        Assert.False(runner.LastAnswer.Value!.DisplayResult || runner.LastAnswer.Value.DisplayNextButton);
        Seconds(0.4);
        Assert.Equal(1, asked);
        runner.GoToNextQuestion();
        Seconds(1);
        // One more after a manual step and a whole second: no delayed step follows on top of it.
        Assert.Equal(2, asked);

        runner.AnswerCurrentQuestion(runner.CurrentQuestion.Value!.Answer.GetFirstAnswer(), waitBeforeGoingToNextQuestion: false);
        // Ends the test right after a right answer. The step that would have followed must not
        // bring another question or a second finish.
        runner.FinishTest();
        Seconds(1);
        Assert.Equal(2, asked);
        Assert.Single(_finished);
    }

    [Fact]
    public void An_empty_test_ends_as_soon_as_it_starts()
    {
        var everywhere = new List<LanguageTest?>();
        // The end is also announced for the whole game, so both places are checked.
        TestEvents.Instance.OnTestFinished.Subscribe(everywhere.Add);

        var test = Start(new Untimed());

        Assert.Equal([test], _finished);
        Assert.Equal([test], everywhere);
        Assert.Null(_runner.CurrentQuestion.Value);
        // An index outside the questions gives null instead of an exception, and no questions
        // means a duration of zero.
        Assert.Equal((null, null, 0), (test.GetQuestion(0), test.GetQuestion(-1), test.GetDurationSeconds()));
    }

    private LanguageTest Start(LanguageTest test)
    {
        _runner.SetTest(test);
        _runner.StartTest();
        return test;
    }

    private void Answer(string answer) => _runner.AnswerCurrentQuestion(answer, waitBeforeGoingToNextQuestion: false);

    private void AnswerRight() => Answer(_runner.CurrentQuestion.Value!.Answer.GetFirstAnswer());

    private sealed class Untimed(params string[] answers) : LanguageTest([.. answers.Select(answer => new Written(answer))]);

    /// <summary>
    /// Statement, answer and topic share one text, so questions in a test need different texts to
    /// count as different topics.
    /// </summary>
    private sealed class Written(string answer) : TestQuestion(new TextQuestionStatement(answer), new OpenQuestionAnswer(answer), new Topic(answer))
    {
        public override string DescriptionKey => TestDescriptions.WriteHiaraganaReading;

        public override float GetDurationSec() => ((OpenQuestionAnswer)Answer).GetStandardDurationSec();
    }

    /// <summary>
    /// As a record it compares by Name, so topics are matched by their text.
    /// </summary>
    private sealed record Topic(string Name) : ITestTopic;

    private sealed class GoOnAfterRightAnswers : Component, ITestGoToNextQuestionAutoSkipper
    {
        public bool ShouldGoToNextQuestionAuto(bool isCorrectAnswer) => isCorrectAnswer;
    }
}
