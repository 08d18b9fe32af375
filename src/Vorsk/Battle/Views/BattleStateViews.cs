using UITools;

// What comes and goes with the states of a battle.

/// <summary>Shows its content in some states of the battle.</summary>
public sealed class BattleStateBasedWidgetWithContent : WidgetWithContent
{
    [Authored] private BattleState[] _statesVisible = [];

    protected override void OnCreated()
    {
        Show(false);
        this.GetAbove<BattleDataContainer>()!.BattleStateProp.Subscribe(state => Show(_statesVisible.Contains(state))).AddTo(this);
    }
}

/// <summary>The player can give up until the test is over.</summary>
public sealed class FleeBattleButtonView : WidgetWithContent
{
    protected override void OnStarted() => this.GetAbove<BattleDataContainer>()!.BattleStateProp
        .Subscribe(state => Show(state is BattleState.Introduction or BattleState.Test))
        .AddTo(this);
}

/// <summary>Shakes its object after each wrong answer.</summary>
public sealed class TestWrongAnswerShakingAnimator : ShakingAnimator
{
    protected override void OnStarted() => this.GetAbove<TestDataContainer>()!.LastAnswer
        .Where(static answer => answer is { IsCorrect: false })
        .Subscribe(_ => Animate())
        .AddTo(this);
}

/// <summary>Puts the answer in the place of the keyboard while a result is shown.</summary>
public sealed class BattleOpenQuestionAnswerDisplayer : Component
{
    [Authored] private SceneObject _answerContainer = null!;
    [Authored] private SceneObject _keyboardContainer = null!;
    [Authored] private BasicAnimator[] _answerAnimations = [];

    protected override void OnEnabled()
    {
        var testData = this.GetAbove<TestDataContainer>()!;
        testData.LastAnswer.Where(static answer => answer is { DisplayResult: true }).Subscribe(_ => ShowAnswer()).AddToEnabled(this);
        testData.CurrentQuestion.WhereNotNull().Subscribe(_ => Switch(showsAnswer: false)).AddToEnabled(this);
    }

    private void ShowAnswer()
    {
        Switch(showsAnswer: true);
        foreach (var animator in _answerAnimations)
            animator.Animate();
    }

    private void Switch(bool showsAnswer)
    {
        _answerContainer.SetActive(showsAnswer);
        _keyboardContainer.SetActive(!showsAnswer);
    }
}
