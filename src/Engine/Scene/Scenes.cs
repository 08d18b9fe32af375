namespace Engine2D;

/// <summary>Opens and closes scenes, and finds things in all that are open.</summary>
public static class Scenes
{
    private static readonly List<Scene> Open = [];
    private static readonly List<SceneLoad> Loads = [];
    private static readonly List<SceneLoad> Ready = [];

    /// <summary>The scenes that are open now, in the order of their loading; not the surviving one.</summary>
    public static IReadOnlyList<Scene> Loaded => Open;

    /// <summary>The scene that new objects belong to. When it closes, another open scene becomes active.</summary>
    public static Scene Active { get; private set; } = null!;

    /// <summary>Holds what stays when scenes are replaced: managers, music, transitions.</summary>
    public static Scene Surviving { get; private set; } = null!;

    static Scenes() => Reset();

    /// <summary>Starts loading a scene that replaces all open ones.</summary>
    public static SceneLoad Load(string path) => Begin(new SceneLoad(path, onTop: false));

    /// <summary>Starts loading a scene in addition to the open ones; the active scene doesn't change.</summary>
    public static SceneLoad LoadOnTop(string path) => Begin(new SceneLoad(path, onTop: true));

    /// <summary>Synchronously opens a scene in addition to the open ones.</summary>
    public static Scene OpenOnTopNow(string path)
    {
        var scene = new Scene(path);
        SceneFile.Read(path).Build(scene);
        Enter(scene);
        return scene;
    }

    /// <summary>Synchronously replaces all scenes with an empty one, to be filled by code.</summary>
    public static Scene OpenEmpty(string name = "Empty")
    {
        CloseAll();
        var scene = new Scene(name);
        Enter(scene);
        return scene;
    }

    /// <summary>Closes one scene at the start of the next frame. Returns null if the scene is not open.</summary>
    public static SceneLoad? Unload(string path) =>
        Find(path) is { } scene ? Begin(new SceneLoad(path, onTop: true) { Closing = scene }) : null;

    public static Scene? Find(string path) => Open.FindLast(scene => scene.Path == path);

    public static void SetActive(Scene scene)
    {
        if (!scene.IsOpen)
            throw new InvalidOperationException($"The scene \"{scene.Path}\" is not open.");

        Active = scene;
    }

    /// <summary>Adds an object to the active scene.</summary>
    public static SceneObject Add(SceneObject sceneObject)
    {
        sceneObject.MoveToScene(Active);
        return sceneObject;
    }

    /// <summary>The first component of a class or interface in all open scenes, searching <see cref="Surviving"/> first.</summary>
    public static T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var root in Surviving.RootList)
            if (root.GetBelow<T>(includeInactive) is { } found)
                return found;
        foreach (var scene in Open)
            foreach (var root in scene.RootList)
                if (root.GetBelow<T>(includeInactive) is { } found)
                    return found;

        return null;
    }

    public static List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in Surviving.RootList)
            Lookups.Collect(root, includeInactive, found);
        foreach (var scene in Open)
            foreach (var root in scene.RootList)
                Lookups.Collect(root, includeInactive, found);
        return found;
    }

    /// <summary>The first active object with the tag.</summary>
    public static SceneObject? FindTagged(string tag) =>
        FindTagged(tag, Surviving.RootList) ?? Open.Select(scene => FindTagged(tag, scene.RootList)).FirstOrDefault(found => found != null);

    /// <summary>The first object with the name, in the open scenes before the surviving objects; an inactive one only when there is no other.</summary>
    public static SceneObject? FindNamed(string name)
    {
        SceneObject? inactive = null;
        SceneObject? found = null;
        for (var i = 0; i < Open.Count && found == null; i++)
            found = FindNamed(name, Open[i].RootList, ref inactive);
        return found ?? FindNamed(name, Surviving.RootList, ref inactive) ?? inactive;
    }

    /// <summary>Completes pending unloads, then loads, so that a new scene never coexists with one that is closing.</summary>
    internal static void AdvanceLoads()
    {
        if (Loads.Count == 0)
            return;

        Ready.Clear();
        foreach (var load in Loads)
            if (load.Closing != null && load.IsReady)
                Ready.Add(load);
        foreach (var load in Loads)
            if (load.Closing == null && load.IsReady)
                Ready.Add(load);
        foreach (var load in Ready)
        {
            Loads.Remove(load);
            Finish(load);
        }
    }

    internal static void Drop(SceneLoad load) => Loads.Remove(load);

    internal static void Reset()
    {
        Loads.Clear();
        CloseAll();
        Surviving?.Close();
        Surviving = new Scene("Surviving");
        Surviving.Open();
        OpenEmpty();
        Steps.Reset();
    }

    private static SceneLoad Begin(SceneLoad load)
    {
        Loads.Add(load);
        load.BeginReading();
        return load;
    }

    private static void Finish(SceneLoad load)
    {
        if (load.Failure != null)
        {
            load.Complete(null);
            return;
        }

        if (load.Closing != null)
        {
            Leave(load.Closing);
            load.Complete(load.Closing);
            return;
        }

        var scene = new Scene(load.Path);
        try
        {
            load.File!.Build(scene);
        }
        catch (Exception exception)
        {
            load.Fail(exception);
            load.Complete(null);
            return;
        }

        if (!load.OnTop)
            CloseAll();
        Enter(scene);
        load.Complete(scene);
    }

    private static void Enter(Scene scene)
    {
        Open.Add(scene);
        if (Open.Count == 1)
            Active = scene;
        scene.Open();
    }

    private static void Leave(Scene scene)
    {
        scene.Close();
        Open.Remove(scene);
        if (Active == scene && Open.Count > 0)
            Active = Open[^1];
    }

    private static void CloseAll()
    {
        while (Open.Count > 0)
            Leave(Open[^1]);
    }

    private static SceneObject? FindNamed(string name, IReadOnlyList<SceneObject> objects, ref SceneObject? inactive)
    {
        for (var i = 0; i < objects.Count; i++)
        {
            if (objects[i].Name == name && objects[i].ActiveInHierarchy)
                return objects[i];
            if (objects[i].Name == name)
                inactive ??= objects[i];
            if (FindNamed(name, objects[i].Children, ref inactive) is { } found)
                return found;
        }

        return null;
    }

    private static SceneObject? FindTagged(string tag, IReadOnlyList<SceneObject> objects)
    {
        for (var i = 0; i < objects.Count; i++)
        {
            if (!objects[i].ActiveInHierarchy)
                continue;
            if (objects[i].Tag == tag)
                return objects[i];
            if (FindTagged(tag, objects[i].Children) is { } found)
                return found;
        }

        return null;
    }
}
