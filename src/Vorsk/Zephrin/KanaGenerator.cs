/*
 * Decides when a ninja throws and which kana the kunai carries. OnUpdate either follows the game
 * clock or, in zen mode, counts down a delay that restarts on a hit. Both ways end in Throw, which
 * gets the kunai from the KanaKunaiGenerator above, announces it and fires the triggers.
 */
using Minigames;
using Tools;

namespace Zephrin;

/// <summary>Throws the kunai of one ninja: on a timer, or in zen mode one after each hit. Each throw fires the triggerables on its object.</summary>
public sealed class KanaGenerator : BaseTrigger
{
    private const float XOffsetSpawnPosition = -2.7f;

    [Authored] private ZephrinConfig _config = null!;
    [Authored] private GameClock _clock = null!;
    [Authored] private ZephrinPool _possibleKana = null!;
    [Authored] private ZenModeReactiveVariable _zenMode = null!;
    [Authored] private MinigameEvents _events = null!;

    private readonly Subject<Unit> _kanaGenerated = new();
    private double _spawnTime;
    /// <summary>
    /// Counted in milliseconds from _spawnTime, not from the start of the clock. For a ninja
    /// enabled at 5000 with a value of 2000 here, the throw comes at 7000.
    /// </summary>
    private double _nextInstanciationTime;

    /// <summary>Milliseconds until the next kunai of zen mode, in which the clock stands still.</summary>
    private double _zenDelay;

    public Observable<Unit> KanaGenerated => _kanaGenerated;

    /// <summary>
    /// Restarts the schedule on each enabling, so a reused ninja does not inherit old times.
    /// </summary>
    protected override void OnEnabled() =>
        (_spawnTime, _nextInstanciationTime, _zenDelay) = (_clock.ElapsedTimeMs, _config.GetNextKanaGenerationSpawnTime(0), _config.DelayBetweenKanaInZenModeMs);

    protected override void OnUpdate()
    {
        if (_events.CurrentState != GameState.Started)
            return;

        if (!_zenMode.Value)
            FollowClock();
        else if ((_zenDelay -= Time.Delta * 1000) <= 0)
            ThrowZenKunai();
    }

    private void FollowClock()
    {
        var time = (long)(_clock.ElapsedTimeMs - _spawnTime);
        if (time < _nextInstanciationTime)
            return;

        // The next time is drawn from the present moment, so a long frame leads to one throw and
        // not to a burst.
        _nextInstanciationTime = _config.GetNextKanaGenerationSpawnTime(time);
        Throw(time);
    }

    private void ThrowZenKunai()
    {
        // Subtracting frame times from infinity leaves infinity, so no further kunai comes until a
        // hit sets a real delay.
        _zenDelay = double.PositiveInfinity;
        // One hit is enough; without Take(1), later hits on the same pooled kunai would restart
        // the delay again.
        Throw(0).OnHit.Take(1).Subscribe(_ => _zenDelay = _config.DelayBetweenKanaInZenModeMs).AddToEnabled(this);
    }

    private KunaiHandler Throw(long time)
    {
        var start = Transform.ToWorld(new Vector2(XOffsetSpawnPosition * ZephrinConfig.UnitSize, 0));
        var kunai = this.GetAbove<KanaKunaiGenerator>()!.InstantiateKana(GetRandomKana(), start, time);
        // Announced after the kunai is set up and listed, so listeners can find it on the field.
        _kanaGenerated.OnNext(Unit.Default);
        Trigger();
        return kunai;
    }

    private string GetRandomKana()
    {
        // The clock stands still in zen mode, so the largest value is used to pass both time
        // limits and admit dakuten and triple kana from the start.
        var seconds = _zenMode.Value ? long.MaxValue : _clock.ElapsedTimeSeconds;
        return _possibleKana.GetPool(seconds >= _config.DakutenKanaSpawnTimeSec, seconds >= _config.TripleKanaSpawnTimeSec).PickOneRandomElement()!;
    }
}
