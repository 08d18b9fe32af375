/*
 * While enabled, listens to the test above it: an answer whose result is to be displayed swaps the
 * keyboard for the answer, and the next question swaps them back.
 */
using UITools;

/// <summary>Replaces the keyboard with the correct answer while a result is shown.</summary>
public sealed class BattleOpenQuestionAnswerDisplayer : Component
{
    [Authored] private SceneObject _answerContainer = null!;
    [Authored] private SceneObject _keyboardContainer = null!;
    [Authored] private BasicAnimator[] _answerAnimations = [];

    protected override void OnEnabled()
    {
        var testData = this.GetAbove<TestDataContainer>()!;
        // Answers without DisplayResult leave the keyboard in place.
        testData.LastAnswer.Where(static answer => answer is { DisplayResult: true }).Subscribe(_ => ShowAnswer()).AddToEnabled(this);
        testData.CurrentQuestion.WhereNotNull().Subscribe(_ => Switch(showsAnswer: false)).AddToEnabled(this);
    }

    private void ShowAnswer()
    {
        // The container is activated before the animations start inside the newly shown view.
        Switch(showsAnswer: true);
        foreach (var animator in _answerAnimations)
            animator.Animate();
    }

    /// <summary>
    /// Sets both containers together, so that one is shown exactly when the other is hidden.
    /// </summary>
    private void Switch(bool showsAnswer)
    {
        _answerContainer.SetActive(showsAnswer);
        _keyboardContainer.SetActive(!showsAnswer);
    }
}
