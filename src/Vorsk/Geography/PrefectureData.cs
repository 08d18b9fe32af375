using TextTools;
using Tools;

/// <summary>A prefecture of the journey, with its pin on the map of the country and a map of its own.</summary>
public sealed class PrefectureData : DataAsset
{
    /// <summary>Maps of prefectures are squares of so many pixels.</summary>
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
    /// <summary>Somewhere that is no prefecture at all, such as the sky.</summary>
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

    /// <summary>The name, which carries the word for prefectures once the player knows it.</summary>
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
    /// <summary>Where a journey to the prefecture leads: its main place, or the first one that the player has been to.</summary>
    public static LocationData? GetDefaultLocation(this PrefectureData? prefecture, LocationSaveDataHolder locationSavedData)
    {
        if (prefecture?.MainLocation is { } main && locationSavedData.IsLocationFound(main))
            return main;

        return prefecture?.Locations?.Where(locationSavedData.IsLocationFound).MinBy(static location => location.IndexInPrefecture);
    }

    /// <summary>A word that stands behind names as soon as the player has discovered it.</summary>
    internal static string WriteSuffix(this JapaneseWordDictionary dictionary, string word, WordsSavedDataHolder discovered) =>
        discovered.IsDiscovered(word) ? dictionary.Get(word)?.ToDisplayString(GameOptions.Instance.Furigana.Value, withColor: false) ?? "" : "";
}
