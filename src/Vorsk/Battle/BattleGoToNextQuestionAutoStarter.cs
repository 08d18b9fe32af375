/// <summary>Advances to the next question after a correct answer; after a wrong one the result stays on screen.</summary>
public sealed class BattleGoToNextQuestionAutoStarter : Component, ITestGoToNextQuestionAutoSkipper
{
    public bool ShouldGoToNextQuestionAuto(bool isCorrectAnswer) => isCorrectAnswer;
}
