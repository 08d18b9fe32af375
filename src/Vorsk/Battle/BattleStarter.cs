/*
 * Passes the authored battle to the BattleManager singleton. Trigger ignores its source and takes
 * the same path as a direct call to StartBattle.
 */
using Tools;

/// <summary>Starts a battle when it is triggered.</summary>
public sealed class BattleStarter : Component, ITriggerable
{
    [Authored] private BattleData _battleData = null!;

    public BattleData GetBattleData() => _battleData;

    public void Trigger(SceneObject? source = null) => StartBattle();

    public void StartBattle() => BattleManager.Instance.StartBattle(_battleData);
}
