/*
 * Lets scenes react to gifts made to NPCs. Each component first checks the counts in the shared
 * gift save data, so that earlier gifts are taken into account, and may then follow its gift
 * events. Two of them fire triggers, and two show, hide or switch objects. Those that wait for one
 * item from one NPC share the AcceptedGifts filter at the end.
 */
using Inventory;
using RPG2D;
using Tools;

namespace NPCGift;

// Components that react to gifts.

/// <summary>Fires when a character has been given enough of an item.</summary>
public sealed class TriggerOnNPCItemGiftSuccess : BaseTrigger
{
    /// <summary>
    /// Upper limit on repeated triggers: the subscription ends after 99 matching gifts.
    /// </summary>
    private const int MostEvents = 99;

    [Authored] private NPCData _npc = null!;
    [Authored] private ItemData _item = null!;
    [Authored] private NPCGiftSaveData _saveData = null!;
    [Authored] private int _minCount = 1;
    [Authored] private bool _triggerOnStartIfGiven;
    [Authored] private bool _listenOnlyFirstEvent = true;

    protected override void OnStarted()
    {
        // When this fires at start, nothing is subscribed, so later gifts cause no further
        // trigger, even with _listenOnlyFirstEvent off.
        if (_triggerOnStartIfGiven && _saveData.GetNumberOfTimeGiven(_npc, _item) >= _minCount)
        {
            Trigger();
            return;
        }

        // The count filter stands before Take, so gifts below the minimum do not use up the
        // allowance. With _minCount 3 and gifts of one, the totals 1 and 2 are dropped and 3
        // triggers.
        _saveData.AcceptedGifts(_npc, _item)
            .Where(gift => gift.TotalCount >= _minCount)
            .Take(_listenOnlyFirstEvent ? 1 : MostEvents)
            .Subscribe(_ => Trigger())
            .AddTo(this);
    }
}

/// <summary>
/// One entry in the list of TriggerOnNPCItemGiftsSuccess: an NPC, an item and how often it must
/// have been given.
/// </summary>
public sealed class NPCGiftTriggerData
{
    [Authored] private NPCData _npc = null!;
    [Authored] private ItemData _item = null!;
    [Authored] private int _minCount = 1;

    public bool IsGiven(NPCGiftSaveData saveData) => saveData.GetNumberOfTimeGiven(_npc, _item) >= _minCount;
}

/// <summary>Fires on every gift, even a refused one, once all the listed gifts have been given.</summary>
public sealed class TriggerOnNPCItemGiftsSuccess : BaseTrigger
{
    [Authored] private NPCGiftTriggerData[] _gifts = [];
    [Authored] private NPCGiftSaveData _saveData = null!;
    [Authored] private bool _triggerOnStartIfGiven;

    protected override void OnStarted()
    {
        if (_triggerOnStartIfGiven && AreAllGiven())
            Trigger();
        else
            _saveData.OnGiftDone.Where(_ => AreAllGiven()).Subscribe(_ => Trigger()).AddTo(this);
    }

    /// <summary>
    /// Reads the saved counts again on each gift, so the last missing gift counts only if it is
    /// recorded before OnGiftDone fires. An empty list counts as complete.
    /// </summary>
    private bool AreAllGiven() => Array.TrueForAll(_gifts, gift => gift.IsGiven(_saveData));
}

/// <summary>Shows or hides something once a character owns an item.</summary>
public sealed class ObjectSpanwerAccordingToItemOwnedByNPC : Component
{
    [Authored] private NPCData _npc = null!;
    [Authored] private ItemData _item = null!;
    [Authored] private NPCGiftSaveData _saveData = null!;
    [Authored] private SceneObject _container = null!;
    [Authored] private bool _showIfOwned;
    [Authored] private bool _listenToItemGiven = true;

    protected override void OnCreated()
    {
        var isOwned = _saveData.GetNumberOfTimeGiven(_npc, _item) > 0;
        // Active when the two flags agree: with _showIfOwned off, the object is visible until the
        // item is given, then hidden.
        _container.SetActive(isOwned == _showIfOwned);
        // Only needed while the item is not owned, and the first accepted gift settles the state
        // for good.
        if (!isOwned && _listenToItemGiven)
            _saveData.AcceptedGifts(_npc, _item).Take(1).Subscribe(_ => _container.SetActive(_showIfOwned)).AddTo(this);
    }
}

public sealed class ObjectSwitcherAccordingToItemOwnedByNPC : ProgressObjectSwitcher
{
    [Authored] private NPCData _npc = null!;
    [Authored] private ItemData _item = null!;
    [Authored] private NPCGiftSaveData _saveData = null!;
    [Authored] private SceneObject _notOwnedObject = null!;
    [Authored] private SceneObject _ownedObject = null!;
    [Authored] private bool _listenToItemGiven = true;

    /// <summary>
    /// Gives the base class the starting state and the stream to follow; null stands for not
    /// listening.
    /// </summary>
    protected override void OnCreated() => SwitchAfter(
        _notOwnedObject,
        _ownedObject,
        _saveData.GetNumberOfTimeGiven(_npc, _item) > 0,
        _listenToItemGiven ? _saveData.AcceptedGifts(_npc, _item) : null);
}

internal static class GiftStreams
{
    /// <summary>
    /// Passes on only accepted gifts of this item to this NPC. It sets no limit of its own, so
    /// callers add Take where they need one.
    /// </summary>
    public static Observable<NPCGiftDoneEventData> AcceptedGifts(this NPCGiftSaveData saveData, NPCData npc, ItemData item) =>
        saveData.OnGiftDone.Where(gift => gift.Accepted && gift.Gift.NPC == npc && gift.Gift.Item == item);
}
