using Analytics;

namespace SceneTools;

/// <summary>Adds the name of the current scene to reports.</summary>
public sealed class SceneKeySetter : Component
{
    protected override void OnStarted() =>
        SceneLoader.Instance.OnSceneLoaded
            .Subscribe(static path => AnalyticsManager.CurrentPlatform.SetCustomKey("Scene", Path.GetFileNameWithoutExtension(path)))
            .AddTo(this);
}
