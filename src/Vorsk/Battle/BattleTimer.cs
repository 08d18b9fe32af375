/// <summary>Counts down the time limit of the battle's test.</summary>
public sealed class BattleTimer : Component
{
    /// <summary>
    /// Sets only how often the share is refreshed. The time itself is measured with Time.Now, so a
    /// late tick loses nothing.
    /// </summary>
    public const float RefreshDeltaSec = 0.05f;

    private readonly ReactiveValue<float> _timeLeftPrc = new();
    private BattleDataContainer _data = null!;
    private TestDataContainer _testData = null!;
    private double _lastRefreshTime;
    private bool _paused;

    /// <summary>The remaining share of the time, from 1 down to 0.</summary>
    public ReadOnlyReactiveValue<float> TimeLeftPrc => _timeLeftPrc;

    /// <summary>
    /// Stops an earlier countdown first, so that two never subtract at once. Without a test, or
    /// with a duration of 0 or less, no countdown starts.
    /// </summary>
    public void StartTimer()
    {
        StopRoutines();
        if (_testData.CurrentTest.Value?.GetDurationSeconds() is > 0 and var seconds)
            StartRoutine(StartTimerRoutine(seconds));
    }

    public void StopTimer()
    {
        // The routine is stopped before the share is reset to full, so it can't subtract from the
        // new value.
        StopRoutines();
        _timeLeftPrc.Value = 1;
    }

    public void Pause() => _paused = true;

    public void Resume() => _paused = false;

    protected override void OnCreated()
    {
        _data = this.Get<BattleDataContainer>()!;
        _testData = this.Get<TestDataContainer>()!;
        // The first value delivered is skipped, so the timer reacts only to the states that follow
        // it.
        _data.BattleStateProp.Skip(1).Subscribe(OnStateChanged).AddTo(this);
    }

    private void OnStateChanged(BattleState state)
    {
        if (state == BattleState.Test)
            StartTimer();
        else if (state is BattleState.EndDialogue or BattleState.NotStarted)
            StopTimer();
    }

    private IEnumerator<Wait> StartTimerRoutine(float testDuration)
    {
        // A pause left over from an earlier test must not freeze this one.
        _paused = false;
        _lastRefreshTime = Time.Now;
        _timeLeftPrc.Value = 1;
        while (true)
        {
            // The time during which something covers the battle doesn't count either.
            if (!_paused && Focus.Reaches(this))
                _timeLeftPrc.Value -= (float)(Time.Now - _lastRefreshTime) / testDuration;
            // Updated on paused ticks too; otherwise the whole pause would be subtracted at the
            // first tick after it. With a 120-second limit, a tick of 0.05 seconds takes about
            // 0.0004 from the share.
            _lastRefreshTime = Time.Now;
            if (_timeLeftPrc.Value <= 0)
                break;

            yield return Wait.Seconds(RefreshDeltaSec);
        }

        // With the option on, the share still runs down to 0 but the test goes on.
        if (!GameOptions.Instance.RemoveTimerFromBattles.Value)
            _testData.FinishTest();
    }
}
