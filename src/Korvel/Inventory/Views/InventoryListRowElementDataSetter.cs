/*
 * Shows one slice of the entries that InventoryListView hands over through SetData when the list
 * fills a row. Each change of the shared selection describes all cells again, which moves the
 * highlight. Disabling the row ends that subscription, and only another SetData renews it.
 */
using Tools;

namespace Inventory;

/// <summary>One row of the inventory grid. Slots without an item are empty.</summary>
public sealed class InventoryListRowElementDataSetter : Component
{
    [Authored] private Material? _defaultBackgroundMaterial;
    [Authored] private Material? _selectedBackgroundMaterial;
    [Authored] private InventoryItemReactiveVariable _selectedItem = null!;
    [Authored] private ModelContainer[] _items = [];

    private SerialDisposable? _selection;
    private InventoryItem[] _entries = [];
    private int _rowIndex;

    public void SetData(InventoryItem[] entries, int rowIndex)
    {
        (_entries, _rowIndex) = (entries, rowIndex);
        Refresh();
        // Created once per row and reused: assigning a new subscription disposes the previous one,
        // so refilling a row doesn't pile up listeners.
        _selection ??= new SerialDisposable().AddTo(this);
        // Skips the current value, which is emitted on subscribing, because Refresh has just drawn
        // it.
        _selection.Disposable = _selectedItem.Property.Skip(1).Subscribe(_ => Refresh());
    }

    protected override void OnDisabled()
    {
        if (_selection != null)
            _selection.Disposable = null;
    }

    private void Refresh()
    {
        for (var i = 0; i < _items.Length; i++)
        {
            // With 5 cells, row 2 covers indices 10 to 14; if there are 12 entries, the last three
            // cells get null and become empty slots. The cell count must match the items per row
            // in InventoryListView, which derives the number of rows from it.
            var entry = _entries.ElementAtOrDefault(_items.Length * _rowIndex + i);
            _items[i].SetValue(entry == null ? null : Describe(entry));
            _items[i].Object.SetActive(true);
            _items[i].Get<Button>()!.Interactable = entry != null;
        }
    }

    /// <summary>
    /// A click notifies even if the entry is already selected, so listeners can react to a repeated
    /// click.
    /// </summary>
    private InventoryItemSlotViewModel Describe(InventoryItem entry) => new(
        entry.ItemData.Sprite,
        entry.ItemData.Stackable ? $"{entry.Count}" : "",
        _selectedItem.Value == entry ? _selectedBackgroundMaterial : _defaultBackgroundMaterial,
        () => _selectedItem.SetValue(entry, forceNotify: true));
}
