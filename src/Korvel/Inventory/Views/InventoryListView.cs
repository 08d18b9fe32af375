namespace Inventory;

/// <summary>Shows the inventory as a grid, the newest item first, and keeps one item selected.</summary>
public sealed class InventoryListView : Component
{
    /// <summary>Items in each row.</summary>
    [Authored] private int _nItemPerColum = 5;

    /// <summary>A bag with few items is filled up to this many rows with empty slots.</summary>
    [Authored] private int _leastRows;
    [Authored] private bool _selectFirstItemOnEnable = true;
    [Authored] private SceneObject _emptyIndicator = null!;
    [Authored] private InventorySaveDataHolder _inventorySaveData = null!;
    [Authored] private InventoryItemReactiveVariable _selectedItem = null!;

    private RecyclingList _list = null!;
    private InventoryItem[] _entries = [];

    protected override void OnCreated()
    {
        _list = this.Get<RecyclingList>()!;
        _list.FillRow = (row, index) => row.Get<InventoryListRowElementDataSetter>()!.SetData(_entries, index);
    }

    protected override void OnEnabled()
    {
        _entries = [.. _inventorySaveData.GetItems().Reverse()];
        if (_selectFirstItemOnEnable)
            _selectedItem.SetValue(_entries.FirstOrDefault());

        _emptyIndicator.SetActive(_entries.Length == 0);
        _list.Clear();
        _list.RowCount = _entries.Length == 0 ? 0 : Math.Max(_leastRows, (_entries.Length + _nItemPerColum - 1) / _nItemPerColum);
    }

    protected override void OnDisabled()
    {
        _entries = [];
        _selectedItem.SetValue(null);
    }
}
