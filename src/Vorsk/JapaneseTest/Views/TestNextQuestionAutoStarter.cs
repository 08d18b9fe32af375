/// <summary>Goes on by itself after a right answer, if the player doesn't want to see it again.</summary>
public sealed class TestNextQuestionAutoStarter : Component, ITestGoToNextQuestionAutoSkipper
{
    public bool ShouldGoToNextQuestionAuto(bool isCorrectAnswer) =>
        isCorrectAnswer && GameOptions.Instance.SkipShowCorrectAnswerInTest.Value;
}
