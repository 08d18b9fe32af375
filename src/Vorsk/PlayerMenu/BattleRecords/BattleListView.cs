/*
 * Sorts the battles once when created, then lets a RecyclingList ask FillRow for the content of
 * each row. The list is rebuilt on enabling and refreshed after each battle.
 */
using Tools;

/// <summary>Lists every battle of the game, two in a row, in the order of the journey.</summary>
public sealed class BattleListView : Component
{
    public const int BattlesPerColumn = 2;

    [Authored] private BattleSavedDataHolder _battleSavedData = null!;
    [Authored] private BattleDataList _gameBattleDataList = null!;

    private RecyclingList _recyclingList = null!;
    private BattleData[] _orderedBattleList = [];

    public int TotalBattles => _gameBattleDataList.Value.Length;

    protected override void OnCreated()
    {
        // Within a prefecture the highest group decides; battles without groups get int.MaxValue
        // and so come last.
        _orderedBattleList =
        [
            .. _gameBattleDataList.Value
                .OrderBy(static battle => battle.Prefecture)
                .ThenBy(static battle => battle.Groups.IsNullOrEmpty() ? int.MaxValue : battle.Groups.Max()),
        ];
        _recyclingList = this.Get<RecyclingList>()!;
        _recyclingList.FillRow = FillRow;
    }

    protected override void OnEnabled()
    {
        _recyclingList.Clear();
        // Rounds up, so 7 battles give (7 + 1) / 2 = 4 rows.
        _recyclingList.RowCount = (TotalBattles + BattlesPerColumn - 1) / BattlesPerColumn;
        BattleEvents.Instance.OnBattleFinished.Subscribe(_ => _recyclingList.Refresh()).AddToEnabled(this);
    }

    private void FillRow(SceneObject row, int index)
    {
        var slots = row.Get<BattleRecordMultipleElementsDataContainer>()!.DataList;
        for (var i = 0; i < slots.Length; i++)
        {
            // With two slots, row 3 asks for battles 6 and 7. Past the end this gives null, which
            // empties the slot.
            var battle = _orderedBattleList.ElementAtOrDefault(index * BattlesPerColumn + i);
            slots[i].SetBattleData(battle);
            slots[i].SetBattleSavedData(battle == null ? null : _battleSavedData.GetBattleData(battle.Key));
        }
    }
}
