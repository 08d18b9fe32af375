using Tools;

/// <summary>Every place of the journey.</summary>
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

    /// <summary>The places that can be played, as the journey reaches them.</summary>
    public IEnumerable<LocationData> GetOrderedLocation() => Value
        .Where(static location => !location.IsInDevelopment && location.GetIndexOrderInGame() != -1)
        .OrderBy(static location => location.GetIndexOrderInGame());

    public LocationData? GetLocationFromSceneTag(string sceneTag) => Array.Find(Value, location => location.IsRelatatedToScene(sceneTag));
}

/// <summary>Every prefecture.</summary>
public sealed class PrefectureDataList : StaticDataHolder<PrefectureData[]>;

/// <summary>One place that everybody shares: where the player is, or what is chosen on the map.</summary>
public sealed class LocationDataReactiveDataHolder : ReactiveVariable<LocationData?>;

/// <summary>One prefecture that everybody shares, as with places.</summary>
public sealed class PrefectureDataReactiveDataHolder : ReactiveVariable<PrefectureData?>;

/// <summary>The place that a pin of the map stands for.</summary>
public sealed class LocationDataContainer : ReactivePropertyDataContainer<LocationData?>;
