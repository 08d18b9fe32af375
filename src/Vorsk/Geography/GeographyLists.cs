using Tools;

/// <summary>Every location of the game.</summary>
public sealed class LocationDataList : StaticDataHolder<LocationData[]>
{
    private readonly Dictionary<PrefectureData, LocationData[]> _locationsPerPrefecture = [];

    public LocationData[]? GetLocationsInPrefecture(PrefectureData prefecture)
    {
        if (_locationsPerPrefecture.Count == 0)
            foreach (var locations in Value.OrderBy(static location => location.PrefectureIndex).GroupBy(static location => location.Prefecture))
                _locationsPerPrefecture.Add(locations.Key, [.. locations]);
        return _locationsPerPrefecture.GetValueOrDefault(prefecture);
    }

    /// <summary>The playable locations, in the order of play.</summary>
    public IEnumerable<LocationData> GetOrderedLocation() => Value
        .Where(static location => !location.IsInDevelopment && location.GetIndexOrderInGame() != -1)
        .OrderBy(static location => location.GetIndexOrderInGame());

    public LocationData? GetLocationFromSceneTag(string sceneTag) => Array.Find(Value, location => location.IsRelatatedToScene(sceneTag));
}

/// <summary>Every prefecture.</summary>
public sealed class PrefectureDataList : StaticDataHolder<PrefectureData[]>;

/// <summary>A shared location variable: the current location, or the one selected on the map.</summary>
public sealed class LocationDataReactiveDataHolder : ReactiveVariable<LocationData?>;

/// <summary>A shared prefecture variable: the current prefecture, or the one selected on the map.</summary>
public sealed class PrefectureDataReactiveDataHolder : ReactiveVariable<PrefectureData?>;

/// <summary>Holds the location of a map pin.</summary>
public sealed class LocationDataContainer : ReactivePropertyDataContainer<LocationData?>;
