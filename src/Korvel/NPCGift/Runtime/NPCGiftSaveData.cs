using Inventory;
using RPG2D;
using SaveSystem;

namespace NPCGift;

/// <summary>An item offered to an NPC.</summary>
public sealed record NPCItemGift(NPCData NPC, ItemData Item);

/// <summary>The outcome of a gift.</summary>
/// <param name="Receiver">Null if no receiver accepted it.</param>
/// <param name="TotalCount">How many of the item the character has been given by now; 0 for a refused gift.</param>
public sealed record NPCGiftDoneEventData(NPCItemGift Gift, NPCItemGiftReceiver? Receiver, bool Accepted, int TotalCount);

/// <summary>Routes gifts to the scene's <see cref="NPCItemGiftReceiver"/>s, and saves what each NPC has been given in the slot.</summary>
public sealed class NPCGiftSaveData : JsonBasedSaveData<SerializableNPCGiftsData>
{
    [Authored] private InventorySaveDataHolder _giverInventory = null!;

    private readonly OrderedDictionary<(string NPC, string Item), int> _gifts = [];
    private readonly List<NPCItemGiftReceiver> _receivers = [];
    private readonly Subject<NPCGiftDoneEventData> _onGiftDone = new();

    public Observable<NPCGiftDoneEventData> OnGiftDone => _onGiftDone;

    /// <summary>The first receiver that accepts the gift gets it; if there is none, the player keeps it.</summary>
    public void GiveGift(NPCItemGift gift, int n)
    {
        if (_receivers.Find(receiver => receiver.CanReceiveGift(gift)) is not { } receiver)
        {
            _onGiftDone.OnNext(new NPCGiftDoneEventData(gift, null, Accepted: false, TotalCount: 0));
            return;
        }

        receiver.OnItemReceived(gift);
        _giverInventory.RemoveItem(gift.Item, n);
        var count = _gifts[(receiver.NPC.Key, gift.Item.Key)] = GetNumberOfTimeGiven(receiver.NPC, gift.Item) + n;
        _onGiftDone.OnNext(new NPCGiftDoneEventData(gift, receiver, Accepted: true, count));
        Save();
    }

    public int GetItemCountGivenToNPC(ItemData item, NPCData npc) => GetNumberOfTimeGiven(npc, item);

    public int GetNumberOfTimeGiven(NPCData npc, ItemData item) => _gifts.GetValueOrDefault((npc.Key, item.Key));

    public bool IsGiftGivenTo(NPCData npc, ItemData item) => _gifts.ContainsKey((npc.Key, item.Key));

    public void Register(NPCItemGiftReceiver receiver)
    {
        if (!_receivers.Contains(receiver))
            _receivers.Add(receiver);
    }

    public void Unregister(NPCItemGiftReceiver receiver) => _receivers.Remove(receiver);

    protected override void ClearContent() => _gifts.Clear();

    protected override void Load(SerializableNPCGiftsData data)
    {
        foreach (var gift in data.G ?? [])
            _gifts[(gift.N, gift.I)] = gift.C;
    }

    protected override SerializableNPCGiftsData ToSerializableData() =>
        new() { G = [.. _gifts.Select(static gift => new SerializableNPCGiftData { N = gift.Key.NPC, I = gift.Key.Item, C = gift.Value })] };
}

public sealed class SerializableNPCGiftsData
{
    public SerializableNPCGiftData[]? G;
}

/// <summary>Character, item, and how many of it.</summary>
public sealed class SerializableNPCGiftData
{
    public string N = "";
    public string I = "";
    public int C;
}
