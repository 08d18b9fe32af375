/// <summary>Pauses the timer from each answer until the next question, so that reading the correct answer costs no time.</summary>
public sealed class BattleTimerPauser : Component
{
    private BattleTimer _timer = null!;
    private TestDataContainer _testDataContainer = null!;

    public void PauseTimer(bool pause)
    {
        if (pause)
            _timer.Pause();
        else
            _timer.Resume();
    }

    protected override void OnCreated()
    {
        _timer = this.GetAbove<BattleTimer>()!;
        _testDataContainer = this.GetAbove<TestDataContainer>()!;
    }

    protected override void OnEnabled() => _testDataContainer.LastAnswer
        .Skip(1)
        .SelectMany(_ => _testDataContainer.CurrentQuestion.Skip(1).Take(1).Select(static _ => false).Prepend(true))
        .Subscribe(PauseTimer)
        .AddToEnabled(this);
}
