using Tools;

namespace SceneTools;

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
