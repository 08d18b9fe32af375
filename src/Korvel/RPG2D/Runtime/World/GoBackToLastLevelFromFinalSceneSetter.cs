using Quest;
using SceneTools;

namespace RPG2D;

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
