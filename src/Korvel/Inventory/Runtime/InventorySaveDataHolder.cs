using SaveSystem;

namespace Inventory;

/// <summary>The player's inventory.</summary>
public sealed class InventorySaveDataHolder : JsonBasedSaveData<SerializableInventoryData>
{
    [Authored] private ItemCatalog _gameItems = null!;

    private readonly OrderedDictionary<string, InventoryItem> _items = [];
    private readonly Subject<InventoryItem> _onItemNewlyAdded = new(), _onItemAdded = new(), _onItemCompletelyRemoved = new();

    public int NItems => _items.Count;

    /// <summary>Emits an item that was not in the inventory before.</summary>
    public Observable<InventoryItem> OnItemNewlyAdded => _onItemNewlyAdded;

    /// <summary>Emits an item whose count has increased.</summary>
    public Observable<InventoryItem> OnItemyAdded => _onItemAdded;

    /// <summary>Emits an item when the last of it is removed.</summary>
    public Observable<InventoryItem> OnItemCompletelyRemoved => _onItemCompletelyRemoved;

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<InventoryItem> GetItems() => _items.Values;

    public bool HasItem(ItemData item) => _items.TryGetValue(item.Key, out var entry) && entry.Count > 0;

    /// <summary>Adds up to the stack limit. An item that is not in the inventory yet is always added.</summary>
    public void AddItem(ItemData item, int n, bool dontSave)
    {
        if (_items.TryGetValue(item.Key, out var entry))
        {
            if (!entry.Add(n))
                return;
        }
        else
        {
            _items[item.Key] = entry = new InventoryItem(item, n);
            _onItemNewlyAdded.OnNext(entry);
        }

        _onItemAdded.OnNext(entry);
        if (!dontSave)
            Save();
    }

    public void RemoveItem(ItemData item, int n)
    {
        if (!_items.TryGetValue(item.Key, out var entry))
            return;

        var wasThere = entry.Count > 0;
        entry.Remove(n);
        if (entry.Count == 0)
        {
            _items.Remove(item.Key);
            _onItemCompletelyRemoved.OnNext(entry);
        }

        if (wasThere)
            Save();
    }

    protected override void ClearContent() => _items.Clear();

    /// <summary>Items that the game no longer has are left out.</summary>
    protected override void Load(SerializableInventoryData data)
    {
        foreach (var row in data.I ?? [])
            if (_gameItems.Get(row.K) is { } item)
                _items[row.K] = new InventoryItem(item, row.C);
    }

    protected override SerializableInventoryData ToSerializableData() =>
        new() { I = [.. _items.Select(static entry => new SerializableInventoryItem { K = entry.Key, C = entry.Value.Count })] };
}

public sealed class SerializableInventoryData
{
    [Authored] public SerializableInventoryItem[]? I;
}

public sealed class SerializableInventoryItem
{
    [Authored] public string K = "";
    [Authored] public int C;
}
