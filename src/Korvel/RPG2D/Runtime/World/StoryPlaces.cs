using Quest;
using SceneTools;

namespace RPG2D;

// Destinations that depend on story progress.

/// <summary>Points the exit of the final scene at the scene that matches the player's story progress.</summary>
public sealed class GoBackToLastLevelFromFinalSceneSetter : Component
{
    [Authored] private QuestAndSceneData _questAndScenes = null!;
    [Authored] private QuestSaveDataHolder _questSavedData = null!;
    [Authored] private int _delayFrameBeforeSetting;

    public void OverrideScene()
    {
        var entry = _questAndScenes.GetFirstCompleted(_questSavedData);
        this.Get<SceneTeleporter>()!.OverrideScene(entry.Scene, entry.SpawnPointValue);
    }

    protected override void OnStarted()
    {
        if (_delayFrameBeforeSetting > 0)
            After.Frames(_delayFrameBeforeSetting).Subscribe(_ => OverrideScene()).AddTo(this);
        else
            OverrideScene();
    }
}

/// <summary>Between two objectives, spawns the player at a fixed position instead of the saved one.</summary>
public sealed class PlayerSpawnerAccordingToQuestObjective : PlayerSpawnerFromSavedData
{
    [Authored] private QuestSaveDataHolder _questSaveData = null!;
    [Authored] private QuestObjective _previousObjective = null!;
    [Authored] private QuestObjective _nextObjective = null!;
    [Authored] private Transform _spawnPosition = null!;

    public override Vector2 GetSpawnPosition() =>
        _questSaveData.IsObjectiveCompleted(_previousObjective) && !_questSaveData.IsObjectiveCompleted(_nextObjective)
            ? _spawnPosition.Position
            : base.GetSpawnPosition();
}
