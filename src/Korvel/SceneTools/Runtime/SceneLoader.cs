using Tools;
using UITools;

namespace SceneTools;

public enum LoadSceneMode
{
    /// <summary>Replaces all open scenes.</summary>
    Single,

    /// <summary>Keeps the open scenes.</summary>
    Additive,
}

/// <summary>
/// Performs all scene changes: behind the loading screen, behind a fade or without a transition. One load runs at a time;
/// requests made meanwhile are dropped. Loading waits while the game is paused.
/// </summary>
public sealed class SceneLoader : MonoSingleton<SceneLoader>
{
    internal const string EmptyPathMessage = "Scene path is empty.";

    public enum LoadingType
    {
        LoadingScreen = 0,
        Fading = 1,
        None = 2,
    }

    /// <summary>The progress at which a load that is waiting for activation has finished its work.</summary>
    private const float LoadProgressThreshold = 0.9f;

    /// <summary>The share of the progress bar taken by the engine's load.</summary>
    private const float LoadProgressMultiplier = 0.9f;

    /// <summary>The minimum seconds for which the loading screen stays, so that its tip can be read.</summary>
    private const double ShortestLoadingScreen = 3.5;

    private readonly ReactiveValue<float> _loadingProgress = new();
    private readonly Subject<string> _onSceneLoaded = new(), _onSceneUnloaded = new(), _onSceneLoadingStarted = new();
    private readonly Subject<Unit> _onFadeOutFinished = new();
    private readonly Dictionary<string, PreloadSceneData> _preloadedScenes = [];
    private bool _isLoading;
    private bool _isUnloading;

    /// <summary>From 0 to 1.</summary>
    public ReadOnlyReactiveValue<float> LoadingProgress => _loadingProgress;

    /// <summary>Emits the path of each scene whose load was accepted.</summary>
    public Observable<string> OnSceneLoadingStarted => _onSceneLoadingStarted;

    /// <summary>Emits when the screen is fully covered and loading begins.</summary>
    public Observable<Unit> OnFadeOutFinished => _onFadeOutFinished;

    public Observable<string> OnSceneLoaded => _onSceneLoaded;

    public Observable<string> OnSceneUnloaded => _onSceneUnloaded;

    /// <summary>True while a load would be dropped.</summary>
    public bool IsBusy => _isLoading || _isUnloading;

    /// <param name="transitionIn">Slides a panel away when the scene appears.</param>
    /// <param name="transitionOut">Slides a panel over the old scene.</param>
    /// <param name="preventBeginFadeEffect">Skips the initial fade, because the screen is already covered.</param>
    public void LoadScene(
        string? scenePath, LoadingType loadingType, LoadSceneMode loadSceneMode, bool transitionIn, bool transitionOut, bool preventBeginFadeEffect)
    {
        if (IsBusy)
            return;
        if (string.IsNullOrEmpty(scenePath))
            throw new NullReferenceException(EmptyPathMessage);

        _isLoading = true;
        _onSceneLoadingStarted.OnNext(scenePath);
        StartRoutine(Load(scenePath, loadingType, loadSceneMode, transitionIn, transitionOut, preventBeginFadeEffect));
    }

    /// <summary>Unloads one scene, even while another load is running.</summary>
    public void UnloadScene(string scenePath, LoadingType loadingType, bool transitionIn, bool transitionOut, bool preventBeginFadeEffect) =>
        StartRoutine(Unload(scenePath, loadingType, transitionIn, transitionOut, preventBeginFadeEffect));

    /// <summary>Loads a scene in the background without activating it, so that a later switch to it is instant.</summary>
    public void PreloadScene(string scenePath)
    {
        if (_preloadedScenes.ContainsKey(scenePath))
            return;

        var operation = Scenes.LoadOnTop(scenePath);
        operation.IsHeld = true;
        _preloadedScenes[scenePath] = new PreloadSceneData(operation, Scenes.Active.Path);
    }

    protected override void OnDestroyed()
    {
        _isLoading = false;
        base.OnDestroyed();
    }

    private IEnumerator<Wait> Load(string path, LoadingType loadingType, LoadSceneMode mode, bool transitionIn, bool transitionOut, bool isCovered)
    {
        var start = Time.Now;
        _loadingProgress.Value = 0;
        yield return StartRoutine(BeginFade(loadingType, transitionOut, isCovered));
        _onFadeOutFinished.OnNext(default);

        var operation = TakePreloaded(path, mode) ?? (mode == LoadSceneMode.Single ? Scenes.Load(path) : Scenes.LoadOnTop(path));
        if (mode == LoadSceneMode.Single)
            foreach (var other in _preloadedScenes.Keys.ToArray())
                UnloadUnseen(other);

        operation.IsHeld = true;
        while (true)
        {
            _loadingProgress.Value = ShareOf(operation);
            if (operation.Progress >= LoadProgressThreshold || operation.Failure != null)
                break;

            yield return Wait.Frame;
        }

        if (loadingType == LoadingType.LoadingScreen)
            yield return LoadingScreenSince(start);
        _loadingProgress.Value = 1;
        operation.IsHeld = false;
        yield return Wait.Seconds(0.3);
        yield return Wait.Until(() => operation.IsDone);

        if (loadingType == LoadingType.LoadingScreen)
        {
            ScreenFader.Instance.FadeOut();
            yield return Wait.Seconds(ScreenFader.Instance.FadeOutDuration);
        }

        yield return Wait.Frame;
        if (operation.Failure == null)
            _onSceneLoaded.OnNext(path);
        yield return StartRoutine(EndFade(loadingType, transitionIn));
        _isLoading = false;
        _loadingProgress.Value = 0;
    }

    private IEnumerator<Wait> Unload(string path, LoadingType loadingType, bool transitionIn, bool transitionOut, bool isCovered)
    {
        _isUnloading = true;
        var start = Time.Now;
        _loadingProgress.Value = 0;
        yield return StartRoutine(BeginFade(loadingType, transitionOut, isCovered));
        _onFadeOutFinished.OnNext(default);

        // A scene that was only preloaded is discarded without being activated.
        if (_preloadedScenes.Remove(path, out var preloaded))
            preloaded.Operation.Drop();
        else if (Scenes.Unload(path) is { } operation)
            while (!operation.IsDone)
            {
                _loadingProgress.Value = ShareOf(operation);
                yield return Wait.Frame;
            }

        if (loadingType == LoadingType.LoadingScreen)
            yield return LoadingScreenSince(start);
        _loadingProgress.Value = 1;
        yield return Wait.Seconds(0.5);
        yield return Wait.Frame;
        _onSceneUnloaded.OnNext(path);
        yield return StartRoutine(EndFade(loadingType, transitionIn));
        _isUnloading = false;
    }

    private IEnumerator<Wait> BeginFade(LoadingType loadingType, bool transition, bool isCovered)
    {
        if (transition && !isCovered)
        {
            ScreenTransitionAnimator.Instance.FadeOut();
            yield return Wait.Seconds(ScreenTransitionAnimator.Instance.Duration);
        }

        switch (loadingType)
        {
            case LoadingType.Fading:
                if (!isCovered)
                    ScreenFader.Instance.FadeOut();
                yield return Wait.Seconds(ScreenFader.Instance.FadeOutDuration);
                if (transition && !isCovered)
                    ScreenTransitionAnimator.Instance.Hide();
                break;

            case LoadingType.LoadingScreen when isCovered:
                LoadingScreen.Instance.StartLoading();
                break;

            case LoadingType.LoadingScreen:
                yield return StartRoutine(ScreenFader.Instance.FadeOutAndFadeIn());
                ScreenTransitionAnimator.Instance.Hide();
                LoadingScreen.Instance.StartLoading();
                yield return Wait.Seconds(ScreenFader.Instance.FadeInDuration);
                break;
        }
    }

    private static IEnumerator<Wait> EndFade(LoadingType loadingType, bool transition)
    {
        if (transition)
            ScreenTransitionAnimator.Instance.FadeIn();
        if (loadingType == LoadingType.None)
            yield break;

        if (loadingType == LoadingType.LoadingScreen)
            LoadingScreen.Instance.StopLoading();
        ScreenFader.Instance.FadeIn();
        yield return Wait.Frame;
    }

    /// <summary>
    /// Takes the scene's preload operation, or null. A load that replaces all scenes also unloads the one from which the preload was
    /// started.
    /// </summary>
    private SceneLoad? TakePreloaded(string path, LoadSceneMode mode)
    {
        if (!_preloadedScenes.Remove(path, out var preloaded))
            return null;

        if (mode == LoadSceneMode.Single && preloaded.Operation.Failure == null)
            UnloadUnseen(preloaded.OriginScene);
        return preloaded.Operation;
    }

    private void UnloadUnseen(string path) => UnloadScene(path, LoadingType.None, false, false, false);

    private static float ShareOf(SceneLoad operation) => Math.Clamp(operation.Progress, 0, 1) * LoadProgressMultiplier;

    private static Wait LoadingScreenSince(double start) => Wait.Until(() => Time.Now - start > ShortestLoadingScreen);

    /// <param name="OriginScene">The path of the scene that was active when the load began.</param>
    private readonly record struct PreloadSceneData(SceneLoad Operation, string OriginScene);
}
