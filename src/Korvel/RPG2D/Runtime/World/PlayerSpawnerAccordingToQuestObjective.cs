using Quest;

namespace RPG2D;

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
