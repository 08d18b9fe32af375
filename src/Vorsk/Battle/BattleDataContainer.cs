using SaveSystem;
using UIFlow;

public enum BattleState
{
    NotStarted = 1,
    Started = 2,
    Introduction = 3,
    Test = 4,
    EndDialogue = 5,
}

/// <summary>Holds the state of the current battle, which all views of the battle screen observe.</summary>
public sealed class BattleDataContainer : Component, IActivity
{
    private readonly ReactiveValue<BattleData> _battleDataProp = new();
    private readonly ReactiveValue<BattleState> _battleStateProp = new(BattleState.NotStarted);
    private TestDataContainer _testDataContainer = null!;
    private UIScreen? _battleScreen;

    /// <summary>True when the player won the last battle.</summary>
    public bool HasWon { get; set; }

    /// <summary>The current battle, or the last one.</summary>
    public BattleData BattleData => _battleDataProp.Value;

    public ReadOnlyReactiveValue<BattleData> BattleDataProp => _battleDataProp;

    public ReadOnlyReactiveValue<BattleState> BattleStateProp => _battleStateProp;

    public BattleTest? CurrentTest => _testDataContainer.CurrentTest.Value as BattleTest;

    /// <summary>True while a battle is on the screen.</summary>
    public new bool IsRunning => _battleStateProp.Value != BattleState.NotStarted;

    public void StartBattle(BattleData battleData, UIScreen battleScreen)
    {
        if (IsRunning)
            return;

        _battleScreen = battleScreen;
        _battleDataProp.Value = battleData;
        HasWon = false;
        SetState(BattleState.Started);
    }

    public void StartIntroduction() => SetState(BattleState.Introduction);

    public void StartTest()
    {
        SetState(BattleState.Test);
        _testDataContainer.StartTest();
    }

    /// <summary>Restarts the current battle with new questions.</summary>
    public void RetryCurrrentBattle()
    {
        HasWon = false;
        SetState(BattleState.Started);
        SetState(BattleState.Introduction);
    }

    public void SetState(BattleState state) => _battleStateProp.Value = state;

    /// <summary>
    /// Closes the screen too, if it is still open. A test that is left ends first, with what was answered. Whoever leaves before the first
    /// question has not lost.
    /// </summary>
    public void FinishBattle()
    {
        if (!IsRunning)
            return;

        if (_battleStateProp.Value == BattleState.Test)
            _testDataContainer.FinishTest();
        if (_battleStateProp.Value == BattleState.EndDialogue)
            BattleEvents.Instance.BattleFinished(HasWon, BattleData);
        SetState(BattleState.NotStarted);
        // Clearing the test stops the next question from starting automatically.
        _testDataContainer.SetTest(null);
        if (_battleScreen is { IsInStack.Value: true })
            _battleScreen.Close();
    }

    void IActivity.End() => FinishBattle();

    protected override void OnCreated()
    {
        _testDataContainer = this.Get<TestDataContainer>()!;
        _testDataContainer.OnTestFinished.Subscribe(OnTestFinished).AddTo(this);
    }

    private void OnTestFinished(LanguageTest? test)
    {
        if (_battleStateProp.Value is not (BattleState.Introduction or BattleState.Test))
            return;

        HasWon = test is BattleTest battleTest && !battleTest.IsFailed();
        SetState(BattleState.EndDialogue);
    }
}
