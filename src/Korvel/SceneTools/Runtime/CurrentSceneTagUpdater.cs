using Tools;

namespace SceneTools;

/// <summary>Records that the player is in the scene of this object.</summary>
public sealed class CurrentSceneTagUpdater : Component, ITriggerable
{
    [Authored] private GameSceneList _scenes = null!;
    [Authored] private SceneTagSaveData _sceneSaveData = null!;

    public void Trigger(SceneObject? source = null) => _sceneSaveData.UpdateSceneTag(_scenes.GetTag(Object.Scene.Path), save: true);
}
