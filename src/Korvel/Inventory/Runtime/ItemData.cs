using Tools;

namespace Inventory;

/// <summary>An item that the player can carry in the inventory.</summary>
public sealed class ItemData : DataAsset
{
    [Authored] private string _key = null!;
    [Authored] private Sprite? _sprite;
    /// <summary>The maximum count in the inventory.</summary>
    [Authored] private int _stackLimit = 1;
    [Authored] private GameText _name = new();
    [Authored] private GameText _description = new();

    public int StackLimit => _stackLimit;

    public string Key => _key;

    public new GameText Name => _name;

    public Sprite? Sprite => _sprite;

    public GameText Description => _description;

    public bool Stackable => _stackLimit > 1;
}

/// <summary>Every item of the game.</summary>
public sealed class ItemCatalog : StaticDataHolder<ItemData[]>
{
    public ItemData? Get(string key) => Array.Find(Value, item => item.Key == key);

    public bool Exist(string key) => Get(key) != null;
}

/// <summary>An item in the inventory, with its count.</summary>
public sealed class InventoryItem(ItemData item, int count)
{
    private readonly int _stackLimit = item.StackLimit;
    private int _count = count;

    public ItemData ItemData { get; } = item;

    public int Count => _count;

    /// <summary>Adds up to the stack limit; false if nothing was added.</summary>
    internal bool Add(int n)
    {
        var added = Math.Min(n, _stackLimit - _count);
        if (added < 1)
            return false;

        _count += added;
        return true;
    }

    internal void Remove(int n) => _count = Math.Max(0, _count - n);
}

public sealed class InventoryItemReactiveVariable : ReactiveVariable<InventoryItem?>;

public sealed class ItemDataReactiveVariable : ReactiveVariable<ItemData?>;
