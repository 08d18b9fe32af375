/*
 * Turns inventory changes into triggers. Each component subscribes in OnStarted to a stream of its
 * save data holder and ties the subscription to itself. The two item-specific triggers filter the
 * entries by their authored item, while the general one lets every addition through.
 */
using Tools;

namespace Inventory;

public sealed class TriggerAfterAnyItemReceived : BaseTrigger
{
    [Authored] private InventorySaveDataHolder _saveData = null!;

    protected override void OnStarted() => _saveData.OnItemyAdded.Subscribe(_ => Trigger(Object)).AddTo(this);
}

public sealed class TriggerAfterItemLoot : BaseTrigger
{
    [Authored] private ItemData _item = null!;
    [Authored] private bool _onlyNewlyAdded;
    [Authored] private float _delaySec;
    [Authored] private bool _triggerOnStartIfLooted;
    /// <summary>
    /// Counted from this component's start and not saved here, so a new start allows one more
    /// trigger.
    /// </summary>
    [Authored] private bool _triggerOnlyFirstTime;
    [Authored] private InventorySaveDataHolder _saveData = null!;

    protected override void OnStarted()
    {
        // An item that is already owned triggers at once, without the delay. The return also skips
        // the subscription, so later loots of the item don't trigger again.
        if (_triggerOnStartIfLooted && _saveData.HasItem(_item))
        {
            Trigger();
            return;
        }

        (_onlyNewlyAdded ? _saveData.OnItemNewlyAdded : _saveData.OnItemyAdded)
            .Where(entry => entry.ItemData == _item)
            .DelayInSec(_delaySec)
            .Take(_triggerOnlyFirstTime ? 1 : int.MaxValue)
            .Subscribe(_ => Trigger())
            .AddTo(this);
    }
}

public sealed class TriggerAfterItemRemoved : BaseTrigger
{
    [Authored] private ItemData _item = null!;
    [Authored] private InventorySaveDataHolder _saveData = null!;

    protected override void OnStarted() => _saveData.OnItemCompletelyRemoved
        .Where(entry => entry.ItemData == _item)
        .Subscribe(_ => Trigger())
        .AddTo(this);
}
