/// <summary>Advances automatically after a correct answer, if that option is on.</summary>
public sealed class TestNextQuestionAutoStarter : Component, ITestGoToNextQuestionAutoSkipper
{
    public bool ShouldGoToNextQuestionAuto(bool isCorrectAnswer) =>
        isCorrectAnswer && GameOptions.Instance.SkipShowCorrectAnswerInTest.Value;
}
