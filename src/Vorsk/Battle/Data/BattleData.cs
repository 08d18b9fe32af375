using RPG2D;
using Tools;

/// <summary>One battle: a word test against a story character.</summary>
public sealed class BattleData : DataAsset, IKey
{
    /// <summary>The group number used when a battle covers the whole prefecture.</summary>
    private const int EveryGroup = 99;

    [Authored] private string _key = "";
    [Authored] private NPCData _npcData = null!;

    /// <summary>The battle asks words of this prefecture and of earlier ones.</summary>
    [Authored] private int _prefecture;

    /// <summary>The prefecture's word groups that are asked first; empty means all.</summary>
    [Authored] private int[] _groups = [];

    [Authored] private BattleTestConfigData _testConfig = null!;
    [Authored] private AudioClip? _music;

    /// <summary>True when the story does not require winning it.</summary>
    [Authored] private bool _isOptional;

    [Authored] private GameText _introductionText = new();

    /// <summary>What the opponent says when the player has won, and when the player has lost.</summary>
    [Authored] private GameText[] _endDialogues = [];

    public string Key => _key;

    public NPCData NpcData => _npcData;

    public int Prefecture => _prefecture;

    public int[] Groups => _groups;

    public BattleTestConfigData TestConfig => _testConfig;

    public AudioClip? Music => _music;

    public bool IsOptional => _isOptional;

    public string IntroductionText => _introductionText.ToString();

    public string VictoryText => GetEndText(0);

    public string DefeatText => GetEndText(1);

    public Material? BackgroundMaterial => _testConfig.BackgroundMaterial;

    public int GroupMax => _groups.IsNullOrEmpty() ? EveryGroup : _groups.Max();

    private string GetEndText(int index) => _endDialogues.ElementAtOrDefault(index)?.ToString() ?? "";
}

/// <summary>Every battle of the game.</summary>
public sealed class BattleDataList : StaticDataHolder<BattleData[]>
{
    public BattleData? Get(string key) => Array.Find(Value, battle => battle.Key == key);
}
