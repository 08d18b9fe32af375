using Tools;

namespace UITools;

/// <summary>What the player sees while a scene or a save slot loads.</summary>
[AssetPath("Singletons/LoadingScreen")]
public sealed class LoadingScreen : SingletonFromAsset<LoadingScreen>
{
    [Authored] private SceneObject _content = null!;

    public void StartLoading() => _content.SetActive(true);

    public void StopLoading() => _content.SetActive(false);

    public bool IsVisible() => _content.ActiveInHierarchy;
}
