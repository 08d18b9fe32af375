/// <summary>One cell of the battle list: a battle, if any, and its best result once it was won.</summary>
public sealed class BattleRecordDataContainer : Component
{
    private readonly ReactiveValue<BattleData?> _battleData = new();
    private readonly ReactiveValue<BattleSavedData?> _battleSavedData = new();

    public ReadOnlyReactiveValue<BattleData?> BattleData => _battleData;

    public ReadOnlyReactiveValue<BattleSavedData?> BattleSavedData => _battleSavedData;

    public void SetBattleData(BattleData? battle) => _battleData.SetValue(battle, forceNotify: true);

    public void SetBattleSavedData(BattleSavedData? result) => _battleSavedData.Value = result;
}

/// <summary>The cells of one row.</summary>
public sealed class BattleRecordMultipleElementsDataContainer : Component
{
    [Authored] private BattleRecordDataContainer[] _dataList = [];

    public BattleRecordDataContainer[] DataList => _dataList;
}
