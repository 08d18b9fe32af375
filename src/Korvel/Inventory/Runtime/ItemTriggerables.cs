using Tools;
using UIFlow;

namespace Inventory;

/// <summary>Adds an item to the inventory when triggered.</summary>
public sealed class ItemLooter : Component, ITriggerable
{
    [Authored] private ItemData _item = null!;
    [Authored] private int _count = 1;
    [Authored] private InventorySaveDataHolder _saveData = null!;

    public ItemData Item => _item;

    public void Trigger(SceneObject? source = null) => Loot();

    public void Loot() => _saveData.AddItem(_item, _count, dontSave: false);
}

/// <summary>Removes one or all of an item from the inventory when triggered.</summary>
public sealed class ItemRemover : Component, ITriggerable
{
    private const int All = 999999999;

    [Authored] private ItemData _item = null!;
    [Authored] private bool _removeAllStack = true;
    [Authored] private InventorySaveDataHolder _saveData = null!;

    public void Trigger(SceneObject? source = null) => _saveData.RemoveItem(_item, _removeAllStack ? All : 1);
}

/// <summary>Shows an item on a screen of its own.</summary>
public sealed class ItemContentScreenDisplayer : Component, ITriggerable
{
    [Authored] private ItemData _itemData = null!;
    [Authored] private UIScreen _popupInfoScreen = null!;
    [Authored] private float _delaySec;
    [Authored] private ItemDataReactiveVariable _itemVariable = null!;

    /// <summary>The delay is not tied to this component, because a picked-up object may be destroyed before the screen opens.</summary>
    public void Trigger(SceneObject? source = null)
    {
        _itemVariable.SetValue(_itemData);
        After.Seconds(_delaySec).Subscribe(_ => _popupInfoScreen.OpenWithReplace());
    }
}
