using SceneTools;
using Tools;

namespace Quest;

/// <summary>The scene that belongs to a quest or objective.</summary>
public sealed class QuestAndScene : ISpawnPoint
{
    [Authored] private Quest? _quest;
    [Authored] private SceneReferenceHolder _scene = null!;
    /// <summary>The objective; if unset, the whole quest.</summary>
    [Authored] private Optional<QuestObjective> _objective;
    [Authored] private SpawnPoint _spawn = null!;

    public Quest? Quest => _quest;

    public QuestObjective? Objective => _objective.Enabled ? _objective.Value : null;

    public SceneReferenceHolder Scene => _scene;

    public string ScenePath => _scene.Path;

    public string SceneTag => _scene.Tag;

    public int SpawnPointValue => _spawn.SpawnPointValue;

    public bool IsCompleted(QuestSaveDataHolder store)
    {
        if (_quest == null)
            return false;

        return Objective is { } objective ? store.IsObjectiveCompleted(objective, _quest) : store.IsQuestCompleted(_quest);
    }
}

/// <summary>The player's scene for each point of the story, the latest first.</summary>
public sealed class QuestAndSceneData : StaticDataHolder<QuestAndScene[]>
{
    [Authored] private QuestAndScene _default = null!;

    public QuestAndScene GetDefault() => _default;

    public QuestAndScene GetFirstCompleted(QuestSaveDataHolder store) => Array.Find(Value, entry => entry.IsCompleted(store)) ?? _default;
}
