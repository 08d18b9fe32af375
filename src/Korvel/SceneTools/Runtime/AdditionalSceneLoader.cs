using Tools;

namespace SceneTools;

/// <summary>Opens one scene over the current one, which is inactive meanwhile: for a minigame, a lesson, a replay.</summary>
public sealed class AdditionalSceneLoader : LazySingleton<AdditionalSceneLoader>
{
    private string? _currentScenePath;
    private SceneObject[] _sleeping = [];
    private Observable<Unit>? _closing;

    /// <summary>
    /// Emits once when the scene is open, or immediately if an additional scene already is. Completes without a value if the
    /// scene can't be opened, for example because the loader is busy.
    /// </summary>
    public Observable<Unit> LoadAdditionalScene(string scenePath, bool transitionIn, bool transitionOut)
    {
        if (IsOpen())
            return Observable.Return(Unit.Default);

        var loader = SceneLoader.Instance;
        if (loader.IsBusy)
            return Observable.Empty<Unit>();

        var previousScene = Scenes.Active;
        _currentScenePath = scenePath;
        loader.LoadScene(
            scenePath, SceneLoader.LoadingType.LoadingScreen, LoadSceneMode.Additive, transitionIn, transitionOut, preventBeginFadeEffect: false);
        return Once(loader.OnSceneLoaded.Where(path => path == scenePath).TakeUntil(loader.OnSceneLoadingStarted), () => PutToSleep(previousScene));
    }

    /// <summary>Emits once when the scene is closed, or immediately if none is open.</summary>
    public Observable<Unit> UnloadCurrentAdditionalScene(bool transitionIn, bool transitionOut)
    {
        if (!IsOpen())
            return Observable.Return(Unit.Default);
        if (_closing != null)
            return _closing;

        var loader = SceneLoader.Instance;
        var scenePath = _currentScenePath!;
        Once(loader.OnFadeOutFinished, () => Routine.Start(WakePreviousScene(scenePath)));
        _closing = Once(loader.OnSceneUnloaded.Where(path => path == scenePath), Forget);
        loader.UnloadScene(scenePath, SceneLoader.LoadingType.Fading, transitionIn, transitionOut, preventBeginFadeEffect: false);
        return _closing;
    }

    /// <summary>Also clears the state if a full scene load has removed the additional scene.</summary>
    private bool IsOpen()
    {
        if (_currentScenePath != null && !SceneLoader.Instance.IsBusy && Scenes.Find(_currentScenePath) == null)
            Forget();
        return _currentScenePath != null;
    }

    private void Forget() => (_currentScenePath, _sleeping, _closing) = (null, [], null);

    private void PutToSleep(Scene scene)
    {
        _sleeping = [.. scene.Roots.Where(static root => root.ActiveSelf)];
        scene.SetRootsActive(false);
    }

    private IEnumerator<Wait> WakePreviousScene(string additionalScene)
    {
        var sleeping = _sleeping;
        Scenes.Find(additionalScene)?.SetRootsActive(false);
        yield return Wait.Frame;
        foreach (var root in sleeping)
            root.SetActive(true);
    }

    /// <summary>
    /// Runs <paramref name="action"/> on the stream's first value, whether or not the returned stream, which replays that event,
    /// is subscribed.
    /// </summary>
    private static Observable<Unit> Once<T>(Observable<T> stream, Action action)
    {
        var done = new ReplaySubject<Unit>(1);
        stream.Take(1).Subscribe(
            _ =>
            {
                action();
                done.OnNext(Unit.Default);
            },
            done.OnCompleted);
        return done;
    }
}
