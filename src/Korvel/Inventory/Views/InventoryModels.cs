/*
 * Flattens items into the values that views read through small interfaces. The From methods turn
 * the game texts into plain strings when called, so a model must be built again to pick up a
 * changed text.
 */
using MVVM;
using Tools;

namespace Inventory;

// View models for inventory items.

public sealed record InventoryItemSlotViewModel(Sprite? Image, string? Text, Material? BackgroundMaterial, Action? ClickAction)
    : IImage, IText, IBackgroundMaterial, IClickAction;

public sealed record InventoryItemDetailsViewModel(string? Name, string? Description, Sprite? Image) : IName, IDescription, IImage
{
    public static InventoryItemDetailsViewModel From(InventoryItem entry) => new(entry.ItemData.Name, entry.ItemData.Description, entry.ItemData.Sprite);
}

public sealed record ItemDataViewModel(string? Name, string? Description, Sprite? Image) : IName, IDescription, IImage
{
    public static ItemDataViewModel From(ItemData item) => new(item.Name, item.Description, item.Sprite);
}
