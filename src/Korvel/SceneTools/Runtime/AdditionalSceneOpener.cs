using Tools;

namespace SceneTools;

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
