using Tools;

namespace Quest;

/// <summary>A quest: a list of objectives in the order in which they are offered.</summary>
public sealed class Quest : DataAsset
{
    [Authored] private string _key = null!;
    [Authored] private bool _isOptional;
    [Authored] private QuestObjective[] _objectives = [];
    [Authored] private GameText _title = new();
    [Authored] private GameText _description = new();

    public string Key => _key;

    /// <summary>False for the quests that tell the main story.</summary>
    public bool IsOptional => _isOptional;

    public GameText Title => _title;

    public GameText Description => _description;

    public QuestObjective[] GetObjectives() => _objectives;

    public QuestObjective? GetObjective(string key) => Array.Find(_objectives, objective => objective.Key == key);
}
