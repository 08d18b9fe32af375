using Tools;

namespace UITools;

/// <summary>What the player sees while a scene or a save slot loads.</summary>
[AssetPath("Singletons/LoadingScreen")]
public sealed class LoadingScreen : SingletonFromAsset<LoadingScreen>
{
    [Authored] private SceneObject _content = null!;

    /// <summary>
    /// Emits once, as soon as neither the loading screen nor the doors of a transition cover the game. A popup that opens behind them
    /// would close unseen.
    /// </summary>
    public static Observable<Unit> WhenHidden() => Observable.EveryUpdate()
        .Prepend(Unit.Default)
        .Where(static _ => Instance?.IsVisible() != true && ScreenTransitionAnimator.Instance?.IsVisible() != true)
        .Take(1);

    public void StartLoading() => _content.SetActive(true);

    public void StopLoading() => _content.SetActive(false);

    public bool IsVisible() => _content.ActiveInHierarchy;
}
