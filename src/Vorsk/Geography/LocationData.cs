using Achievements;
using FeatureUnlock;
using Minigames;
using Quest;
using SceneTools;
using TextTools;
using Tools;
using Tutorial;

/// <summary>A location: its scenes, its square on the prefecture map, and what the player can do there.</summary>
public sealed class LocationData : DataAsset
{
    [Authored] private string _key = null!;
    [Authored] private PrefectureData _prefecture = null!;
    [Authored] private GameText _name = new();
    [Authored] private int _indexInPrefecture;
    [Authored] private bool _isTown;
    /// <summary>Null for a location that is still in development.</summary>
    [Authored] private SceneReferenceHolder? _scene;
    [Authored] private SpawnPoint? _defaultSpawnPoint;
    /// <summary>The objective of the main story whose completion opens the way here.</summary>
    [Authored] private QuestObjective? _openedBy;
    /// <summary>The upper left corner of the square, in pixels of the map, measured from the map's upper left corner.</summary>
    [Authored] private Vector2 _mapPosition;
    /// <summary>0 hides the location on the map.</summary>
    [Authored] private int _sizeOnMap = 1;
    [Authored] private bool _hasBorderOnMap = true;
    [Authored] private Quest.Quest[] _quests = [];
    [Authored] private BattleData[] _battles = [];
    [Authored] private LessonData[] _lessons = [];
    [Authored] private FeatureData[] _features = [];
    [Authored] private MinigameData[] _minigames = [];
    [Authored] private AchievementData[] _notOptionalAchievements = [];
    [Authored] private TutorialData[] _tutorials = [];
    [Authored] private HankoData[] _hankos = [];
    [Authored] private Optional<int> _overridePrefectureIndex;
    /// <summary>Further scenes of the same location.</summary>
    [Authored] private Optional<SceneReferenceHolder[]> _otherRelatedScenes;
    [Authored] private WordsSavedDataHolder _wordSaveData = null!;
    [Authored] private JapaneseWordDictionary _dictionary = null!;

    public string Key => _key;

    public PrefectureData Prefecture => _prefecture;

    public int IndexInPrefecture => _indexInPrefecture;

    public bool IsTown => _isTown;

    public QuestObjective? OpenedBy => _openedBy;

    public Quest.Quest[] Quests => _quests;

    public BattleData[] Battles => _battles;

    public LessonData[] Lessons => _lessons;

    public FeatureData[] Features => _features;

    public MinigameData[] Minigames => _minigames;

    public AchievementData[] AchievementsNotOptional => _notOptionalAchievements;

    public TutorialData[] Tutorials => _tutorials;

    public HankoData[] Hankos => _hankos;

    /// <summary>The spawn point used when travelling here.</summary>
    public int SpawnPointValue => _defaultSpawnPoint?.SpawnPointValue ?? SpawnPointVariable.NoValue;

    public int PrefectureIndex => _overridePrefectureIndex.Or(_prefecture.Index);

    public bool VisibleOnMap => _sizeOnMap > 0;

    public int RealSizeOnMap => _sizeOnMap + (_hasBorderOnMap ? 2 : 0);

    public bool IsInDevelopment => _scene == null;

    public SceneReferenceHolder? GetMainScene() => _scene;

    /// <summary>The square on the map, measured from the map's lower left corner.</summary>
    public Area GetMapIndicatorPixelRect() =>
        new(new Vector2(_mapPosition.X, PrefectureData.MapSide - _mapPosition.Y - RealSizeOnMap), new Vector2(RealSizeOnMap));

    public bool IsRelatatedToScene(string sceneTag) => GetRelatedScenes()?.Any(scene => scene.Tag == sceneTag) ?? false;

    public SceneReferenceHolder[]? GetRelatedScenes() => _scene == null ? null : [_scene, .. _otherRelatedScenes.Or([])];

    /// <summary>The name; a town gets the Japanese suffix once the player has discovered that word.</summary>
    public string GetLocationName(bool allowSuffix)
    {
        var name = _name.ToString().RemoveAllColors().RemoveAllStyles();
        return allowSuffix && _isTown ? name + _dictionary.WriteSuffix(DictionaryEntryKeys.City, _wordSaveData) : name;
    }

    /// <summary>A sort key in the order of play; -1 for locations without course lessons.</summary>
    public int GetIndexOrderInGame()
    {
        var lessons = _lessons.OfType<IPrefectureAndGroup>().ToArray();
        var words = lessons.Where(static lesson => lesson is WordLessonData).ToArray();
        return (words.Length > 0 ? words : lessons).Select(static lesson => lesson.GetProgressIndex()).DefaultIfEmpty(-1).Min();
    }
}
