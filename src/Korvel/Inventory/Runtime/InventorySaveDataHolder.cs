using SaveSystem;

namespace Inventory;

/// <summary>The player's bag.</summary>
public sealed class InventorySaveDataHolder : JsonBasedSaveData<SerializableInventoryData>
{
    [Authored] private ItemCatalog _gameItems = null!;

    private readonly OrderedDictionary<string, InventoryItem> _items = [];
    private readonly Subject<InventoryItem> _onItemNewlyAdded = new(), _onItemAdded = new(), _onItemCompletelyRemoved = new();

    public int NItems => _items.Count;

    /// <summary>Each item that was not in the bag before.</summary>
    public Observable<InventoryItem> OnItemNewlyAdded => _onItemNewlyAdded;

    /// <summary>Each item of which there are more now.</summary>
    public Observable<InventoryItem> OnItemyAdded => _onItemAdded;

    /// <summary>Each item of which none is left.</summary>
    public Observable<InventoryItem> OnItemCompletelyRemoved => _onItemCompletelyRemoved;

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<InventoryItem> GetItems() => _items.Values;

    public bool HasItem(ItemData item) => _items.TryGetValue(item.Key, out var entry) && entry.Count > 0;

    /// <summary>Adds as many as fit. An item that is new in the bag always fits.</summary>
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
