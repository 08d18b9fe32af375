/*
 * Switches the screen between question and solution. Each value of CurrentQuestion, null included,
 * hides the answer container and plays the question's animations. An answer with DisplayResult
 * shows the container and plays its animations; other answers change nothing here.
 */
using Tools;
using UITools;

/// <summary>Shows the result of an answer until the next question, if it is to be shown at all.</summary>
public sealed class TestAnswerDisplayer : Component
{
    [Authored] private BasicAnimator[] _questionAnimators = [];
    [Authored] private SceneObject _answerContainer = null!;
    [Authored] private BasicAnimator[] _answerAnimations = [];

    public void ShowQuestion()
    {
        _answerContainer.SetActive(false);
        _questionAnimators.ForEach(static animator => animator.Animate());
    }

    public void ShowAnswer()
    {
        _answerContainer.SetActive(true);
        _answerAnimations.ForEach(static animator => animator.Animate());
    }

    protected override void OnCreated()
    {
        var testData = this.GetAbove<TestDataContainer>()!;
        testData.CurrentQuestion.Subscribe(_ => ShowQuestion()).AddTo(this);
        // Skips the answer held on subscription, so an earlier result doesn't open the container
        // over the first question.
        testData.LastAnswer.Skip(1).Where(static answer => answer is { DisplayResult: true }).Subscribe(_ => ShowAnswer()).AddTo(this);
    }
}
