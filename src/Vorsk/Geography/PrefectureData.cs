using TextTools;
using Tools;

/// <summary>A prefecture of the journey, with its pin on the map of the country and a map of its own.</summary>
public sealed class PrefectureData : DataAsset
{
    /// <summary>The side of a prefecture map, in pixels.</summary>
    internal const int MapSide = 32;

    [Authored] private int _index;
    [Authored] private GameText _prefectureName = new();
    [Authored] private LocationData? _mainLocation;
    [Authored] private SpawnPoint? _mainLocationSpawnPoint;
    [Authored] private bool _visibleInMapList = true;
    [Authored] private Vector2 _minimapPosition;
    [Authored] private Sprite? _mapHighlight;
    [Authored] private Sprite? _prefectureMap;
    [Authored] private WordsSavedDataHolder _wordSaveData = null!;
    [Authored] private LocationDataList _gameLocations = null!;
    [Authored] private JapaneseWordDictionary _dictionary = null!;
    /// <summary>True for a place that is not a real prefecture, such as the sky.</summary>
    [Authored] private bool _isFakePrefecture;

    public int Index => _index;

    public LocationData? MainLocation => _mainLocation;

    public SpawnPoint? MainLocationSpawnPoint => _mainLocationSpawnPoint;

    public Vector2 MinimapPosition => _minimapPosition;

    public Sprite? MapHighlight => _mapHighlight;

    public Sprite? PrefectureMap => _prefectureMap;

    public bool IsFakePrefecture => _isFakePrefecture;

    public Vector2 MapSize => new(MapSide);

    public bool IsOnMap => _minimapPosition.X > 0;

    public bool HasMap => _prefectureMap != null;

    public LocationData[]? Locations => _gameLocations.GetLocationsInPrefecture(this);

    public bool IsVisibleInThePrefectureList() => _visibleInMapList;

    /// <summary>The name, with the Japanese suffix once the player has discovered that word.</summary>
    public string GetPrefectureNameText(bool withIndex, bool withoutStyle)
    {
        var name = _prefectureName.GetText();
        if (!_isFakePrefecture)
        {
            name += _dictionary.WriteSuffix(DictionaryEntryKeys.Prefecture, _wordSaveData);
            if (withIndex)
                name = $"{_index} - {name}";
        }

        return withoutStyle ? name.RemoveAllStyles() : name;
    }
}

public static class PrefectureDataExtensions
{
    /// <summary>The destination when travelling to the prefecture: its main location, or the first one that the player has visited.</summary>
    public static LocationData? GetDefaultLocation(this PrefectureData? prefecture, LocationSaveDataHolder locationSavedData)
    {
        if (prefecture?.MainLocation is { } main && locationSavedData.IsLocationFound(main))
            return main;

        return prefecture?.Locations?.Where(locationSavedData.IsLocationFound).MinBy(static location => location.IndexInPrefecture);
    }

    /// <summary>The suffix word for a place name, once the player has discovered it.</summary>
    internal static string WriteSuffix(this JapaneseWordDictionary dictionary, string word, WordsSavedDataHolder discovered) =>
        discovered.IsDiscovered(word) ? dictionary.Get(word)?.ToDisplayString(GameOptions.Instance.Furigana.Value, withColor: false) ?? "" : "";
}
