using Tools;

// Triggers that fire on battle results.

/// <summary>Fires once after the player has lost a battle.</summary>
public sealed class TriggerAfterBattleFailed : BaseTrigger
{
    [Authored] private float _delaySec;
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;
    [Authored] private BattleData _battle = null!;

    /// <summary>True to fire only for players who have never won it.</summary>
    [Authored] private bool _dontCheckIfBattledAlreadyWon = true;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (!_dontCheckIfBattledAlreadyWon || !_battleSavedData.HasWonBattle(_battle))
            _battle.WhenLost().Take(1).DelayFrames(2).Delay(_delaySec).Subscribe(_ => Trigger()).AddTo(this);
    }
}

/// <summary>Fires once after the player has won a battle for the first time.</summary>
public sealed class TriggerAfterFirstBattleVictory : BaseTrigger
{
    [Authored] private float _delaySec;
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;
    [Authored] private BattleData _battle = null!;

    /// <summary>Also fires when the scene opens after the victory.</summary>
    [Authored] private bool _triggerOnStartIfBattleCompleted;
    [Authored] private bool _dontListenVictory;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (!_dontListenVictory && !_battleSavedData.HasWonBattle(_battle))
            _battle.WhenWon().Take(1).DelayFrames(2).Delay(_delaySec).Subscribe(_ => Trigger()).AddTo(this);
    }

    protected override void OnStarted()
    {
        if (_triggerOnStartIfBattleCompleted && _battleSavedData.HasWonBattle(_battle))
            Trigger();
    }
}

/// <summary>Fires once the player has three stars in a battle.</summary>
public sealed class TriggerAfterPerfectBattleVictory : BaseTrigger
{
    [Authored] private BattleData _battle = null!;
    [Authored] private BattleSavedDataHolder _savedData = null!;
    [Authored] private bool _triggerOnStartIfCompleted;

    protected override void OnStarted()
    {
        if (_triggerOnStartIfCompleted && _savedData.GetBestScore(_battle.Key) >= BattleScoreUtils.ThreeStarsScore)
        {
            Trigger();
            return;
        }

        _savedData.OnBattleScoreUpdated
            .Where(best => best.Key == _battle.Key && best.BestScore >= BattleScoreUtils.ThreeStarsScore)
            .Take(1)
            .Subscribe(_ => Trigger())
            .AddTo(this);
    }
}

/// <summary>Fires when the player has three stars in each of several battles, and with every better score afterwards.</summary>
public sealed class TriggerAfterPerfectBattlesVictory : BaseTrigger
{
    private const int AllStars = 3;

    [Authored] private BattleData[] _battles = [];
    [Authored] private BattleSavedDataHolder _savedData = null!;
    [Authored] private bool _triggerOnStartIfCompleted;

    protected override void OnStarted()
    {
        if (_triggerOnStartIfCompleted && AreAllPerfect())
            Trigger();
        else
            _savedData.OnBattleScoreUpdated.Where(_ => AreAllPerfect()).Subscribe(_ => Trigger()).AddTo(this);
    }

    private bool AreAllPerfect() => Array.TrueForAll(_battles, battle => _savedData.GetStars(battle.Key) == AllStars);
}
