using Quest;
using SceneTools;

namespace RPG2D;

// Places that depend on how far the story is.

/// <summary>Lets the door of the last scene lead back to where the player belongs.</summary>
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

/// <summary>Between two objectives, the player comes back to a certain place instead of the one where they left.</summary>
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
