using Tools;

namespace SceneTools;

/// <summary>Records that the player is in the scene of this object.</summary>
public sealed class CurrentSceneTagUpdater : Component, ITriggerable
{
    [Authored] private GameSceneList _scenes = null!;
    [Authored] private SceneTagSaveData _sceneSaveData = null!;

    public void Trigger(SceneObject? source = null) => _sceneSaveData.UpdateSceneTag(_scenes.GetTag(Object.Scene.Path), save: true);
}

/// <summary>Opens a scene beside the current one without covering the screen.</summary>
public sealed class AdditionalSceneOpener : Component, ITriggerable
{
    [Authored] private SceneReferenceHolder _scene = null!;
    [Authored] private bool _asynchrone;

    public void Trigger(SceneObject? source = null)
    {
        if (Scenes.Find(_scene.Path) != null)
            return;

        if (_asynchrone)
            Scenes.LoadOnTop(_scene.Path);
        else
            Scenes.OpenOnTopNow(_scene.Path);
    }
}

/// <summary>Fires once, the first time a given scene starts loading.</summary>
public sealed class TriggerOnSceneLoadingStarted : BaseTrigger
{
    [Authored] private SceneReferenceHolder _scene = null!;

    protected override void OnStarted() =>
        SceneLoader.Instance.OnSceneLoadingStarted
            .Where(path => path == _scene.Path)
            .Take(1)
            .Subscribe(_ => Trigger())
            .AddTo(this);
}

/// <summary>Marks an object as a scene that has spawn points.</summary>
public sealed class SceneWithSpawnPoint : Component;
