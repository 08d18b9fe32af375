/*
 * Keeps the keys of earned skin elements in a set that is saved as a plain array. A new unlock
 * goes through UnlockSkinElement, which updates the set, raises the event, extends the available
 * list and adds a badge. Loading fills only the set and the available list, so restored elements
 * are not announced or badged again.
 */
using SaveSystem;

namespace CharacterSkins;

/// <summary>Saves the skin elements unlocked in the slot. Default elements are not listed.</summary>
public sealed class SkinsUnlockedSavedDataHolder : JsonBasedSaveData<SerializableSkinsUnlockedSavedData>
{
    [Authored] private SkinBadgesSavedDataHolder _badges = null!;
    [Authored] private AvailableSkinsRuntimeData _availableSkins = null!;

    private readonly HashSet<string> _unlockedSkins = [];
    private readonly Subject<SkinElementData> _onSkinElementUnlocked = new();

    public Observable<SkinElementData> OnSkinElementUnlocked => _onSkinElementUnlocked;

    /// <summary>Makes the element available to the player, and marks it as new.</summary>
    public void UnlockSkinElement(SkinElementData element, bool save)
    {
        // Add returns false for a key already in the set, so a repeated unlock raises no event and
        // does not save.
        if (!_unlockedSkins.Add(element.Key))
            return;

        // The key is already in the set here, so a subscriber that reads the count sees this
        // element included.
        _onSkinElementUnlocked.OnNext(element);
        _availableSkins.AddToAvailableList(element);
        _badges.AddBadge(element);
        if (save)
            Save();
    }

    public bool IsUnlocked(SkinElementData element) => IsUnlocked(element.Key);

    public bool IsUnlocked(string key) => _unlockedSkins.Contains(key);

    public bool IsDefaultSkin(SkinElementData element) => _availableSkins.IsDefaultSkin(element);

    public bool IsDefaultSkin(string key) => _availableSkins.IsDefaultSkin(key);

    public int GetUnlockedSkinsCount() => _unlockedSkins.Count;

    protected override void ClearContent() => _unlockedSkins.Clear();

    protected override void Load(SerializableSkinsUnlockedSavedData data)
    {
        _availableSkins.Init();
        // A null array counts as empty, and a duplicate key is registered once.
        foreach (var key in data.S ?? [])
            if (_unlockedSkins.Add(key))
                _availableSkins.AddUnlockableSkin(key);
    }

    protected override SerializableSkinsUnlockedSavedData ToSerializableData() => new() { S = [.. _unlockedSkins] };
}

/// <summary>The keys of the earned elements.</summary>
public sealed class SerializableSkinsUnlockedSavedData
{
    public string[]? S;
}
