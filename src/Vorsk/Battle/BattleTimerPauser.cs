/// <summary>Pauses the timer while the correct answer is shown, until the next question, so that reading it costs no time.</summary>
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
        .Select(static _ => true)
        .Merge(_testDataContainer.IsExpectedWordShown.Where(static isShown => isShown))
        .SelectMany(_ => _testDataContainer.CurrentQuestion.Skip(1).Take(1).Select(static _ => false).Prepend(true))
        .Subscribe(PauseTimer)
        .AddToEnabled(this);
}
