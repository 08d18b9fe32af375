/*
 * Keeps the keys of visited locations in one list, which answers lookups and becomes the save
 * data. Unlocking adds a key, announces it and writes the save only on request. Loading fills the
 * list without announcing anything.
 */
using SaveSystem;

public sealed class SerializableLocationsSavedData
{
    /// <summary>The keys of the locations.</summary>
    public string[]? L;
}

/// <summary>The locations that the player has visited.</summary>
public sealed class LocationSaveDataHolder : JsonBasedSaveData<SerializableLocationsSavedData>
{
    private readonly Subject<string> _onLocationDiscovered = new();
    private readonly List<string> _locations = [];

    /// <summary>Emits the key of each newly discovered location, before it is saved.</summary>
    public Observable<string> OnLocationDiscovered => _onLocationDiscovered;

    public int Count => _locations.Count;

    /// <summary>In the order of their discovery.</summary>
    public IEnumerable<string> Keys => _locations;

    public void Unlock(LocationData location, bool save) => Unlock(location.Key, save);

    public void Unlock(string key, bool save)
    {
        // A known key stops here, so it is neither announced nor saved again, even when save is
        // true.
        if (IsLocationFound(key))
            return;

        // Added before the event, so a subscriber that calls IsLocationFound already sees the new
        // key.
        _locations.Add(key);
        _onLocationDiscovered.OnNext(key);
        if (save)
            Save();
    }

    public bool IsLocationFound(LocationData location) => IsLocationFound(location.Key);

    public bool IsLocationFound(string locationKey) => _locations.Contains(locationKey);

    public bool IsPrefectureFound(PrefectureData prefecture) => prefecture.Locations?.Any(IsLocationFound) ?? false;

    protected override void ClearContent() => _locations.Clear();

    /// <summary>
    /// Data without the array loads as no locations, and a repeated key is added once.
    /// </summary>
    protected override void Load(SerializableLocationsSavedData data) => _locations.AddRange((data.L ?? []).Distinct());

    protected override SerializableLocationsSavedData ToSerializableData() => new() { L = [.. _locations] };
}
