using Tools;

namespace Inventory;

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
