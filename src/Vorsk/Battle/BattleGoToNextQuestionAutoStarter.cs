/// <summary>A battle goes on by itself after right answers, and shows what was wrong otherwise.</summary>
public sealed class BattleGoToNextQuestionAutoStarter : Component, ITestGoToNextQuestionAutoSkipper
{
    public bool ShouldGoToNextQuestionAuto(bool isCorrectAnswer) => isCorrectAnswer;
}
