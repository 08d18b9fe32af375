/*
 * Looks items up by key with a linear search, so the first match wins and an unknown key gives
 * null.
 */
using Tools;

namespace Inventory;

/// <summary>Every item of the game.</summary>
public sealed class ItemCatalog : StaticDataHolder<ItemData[]>
{
    public ItemData? Get(string key) => Array.Find(Value, item => item.Key == key);

    public bool Exist(string key) => Get(key) != null;
}
