using SaveSystem;

namespace CharacterSkins;

/// <summary>Saves which unlocked skin elements the player has not viewed yet.</summary>
public sealed class SkinBadgesSavedDataHolder : JsonBasedSaveData<SerializableSkinBadgesSavedData>
{
    private readonly ReactiveList<string> _badges = [];

    /// <summary>The keys of the new elements, the oldest first.</summary>
    public ReadOnlyReactiveList<string> Badges => _badges;

    public bool HasBadge(SkinElementData? element) => element != null && _badges.Contains(element.Key);

    public void AddBadge(SkinElementData element) => AddBadge(element.Key);

    public void AddBadge(string key)
    {
        if (_badges.Contains(key))
            return;

        _badges.Add(key);
        Save();
    }

    public void MarkAsSeen(SkinElementData element) => MarkAsSeen(element.Key);

    public void MarkAsSeen(string key)
    {
        if (_badges.Remove(key))
            Save();
    }

    protected override void ClearContent() => _badges.Clear();

    protected override void Load(SerializableSkinBadgesSavedData data)
    {
        foreach (var key in data.B ?? [])
            _badges.Add(key);
    }

    protected override SerializableSkinBadgesSavedData ToSerializableData() => new() { B = [.. _badges] };
}

/// <summary>The keys of the elements that are new to the player.</summary>
public sealed class SerializableSkinBadgesSavedData
{
    public string[]? B;
}
