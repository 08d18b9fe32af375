// Components that change a scene once a battle is won.

/// <summary>Shows its content only before the battle is won, or only afterwards.</summary>
public sealed class ObjectSpawnerRelativeToBattleCompletion : Component
{
    [Authored] private SceneObject _content = null!;
    [Authored] private bool _isActiveAfterCompletion;
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;
    [Authored] private BattleData _battle = null!;

    protected override void OnCreated()
    {
        Refresh();
        if (!_battleSavedData.HasWonBattle(_battle))
            _battle.WhenWon().Subscribe(_ => Refresh()).AddTo(this);
    }

    private void Refresh() => _content.SetActive(_battleSavedData.HasWonBattle(_battle) == _isActiveAfterCompletion);
}

/// <summary>Replaces one object with another once the battle is won.</summary>
public sealed class ObjectSwitcherAccordingToBattleCompletion : Component
{
    [Authored] private SceneObject _notCompletedObject = null!;
    [Authored] private SceneObject _completedObject = null!;
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;
    [Authored] private BattleData _battle = null!;

    protected override void OnCreated()
    {
        var isWon = _battleSavedData.HasWonBattle(_battle);
        Switch(isWon);
        if (!isWon)
            _battle.WhenWon().Take(1).Subscribe(_ => Switch(isWon: true)).AddTo(this);
    }

    private void Switch(bool isWon)
    {
        _notCompletedObject.SetActive(!isWon);
        _completedObject.SetActive(isWon);
    }
}

internal static class BattleCompletion
{
    /// <summary>Emits each time the player finishes this battle with a win.</summary>
    public static Observable<bool> WhenWon(this BattleData battle) => battle.WhenFinished().Where(static hasWon => hasWon);

    public static Observable<bool> WhenLost(this BattleData battle) => battle.WhenFinished().Where(static hasWon => !hasWon);

    private static Observable<bool> WhenFinished(this BattleData battle) =>
        BattleEvents.Instance.OnBattleFinished.Where(_ => BattleEvents.Instance.LastBattle.Value?.Battle == battle);
}
