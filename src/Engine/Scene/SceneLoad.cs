namespace Engine2D;

/// <summary>A scene load or unload in progress: read in the background, then opened or closed at the start of a frame.</summary>
public sealed class SceneLoad
{
    private readonly Subject<Scene> _completed = new();

    internal SceneLoad(string path, bool onTop) => (Path, OnTop) = (path, onTop);

    public string Path { get; }

    /// <summary>From 0 to 1; a held load waits at 0.9.</summary>
    public float Progress { get; private set; }

    public bool IsDone { get; private set; }

    /// <summary>While true the load creates nothing and blocks no other load.</summary>
    public bool IsHeld { get; set; }

    /// <summary>The exception if the load failed, otherwise null.</summary>
    public Exception? Failure { get; private set; }

    /// <summary>Publishes the opened or closed scene once, or completes with the failure.</summary>
    public Observable<Scene> Completed => _completed;

    internal bool OnTop { get; }
    internal Scene? Closing { get; init; }
    internal SceneFile? File { get; private set; }
    internal bool IsReady => !IsHeld && (File != null || Closing != null || Failure != null);

    /// <summary>Cancels the load; nothing is created and nothing is published.</summary>
    public void Drop() => Scenes.Drop(this);

    internal void BeginReading()
    {
        if (Closing == null)
            MainThread.RunInBackground(() => SceneFile.Read(Path), SetFile, Fail);
    }

    internal void Fail(Exception failure)
    {
        Failure = failure;
        Log.Exception(failure, $"scene \"{Path}\"");
    }

    internal void Complete(Scene? scene)
    {
        IsDone = true;
        if (scene == null)
        {
            _completed.OnCompleted(Result.Failure(Failure!));
            return;
        }

        Progress = 1;
        _completed.OnNext(scene);
        _completed.OnCompleted();
    }

    private void SetFile(SceneFile file)
    {
        File = file;
        Progress = 0.9f;
    }
}
