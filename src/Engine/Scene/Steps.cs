using System.Reflection;

namespace Engine2D;

[Flags]
internal enum StepKinds
{
    None = 0,
    Physics = 1,
    Update = 2,
    LateUpdate = 4,
    Contacts = 8,
}

/// <summary>Runs the steps of all components: objects from top to bottom, components in their order.</summary>
internal static class Steps
{
    private static readonly Dictionary<Type, StepKinds> Kinds = [];
    private static readonly List<Component> Starts = [];
    private static readonly List<Component> Physics = [];
    private static readonly List<Component> Updates = [];
    private static readonly List<Component> LateUpdates = [];
    private static readonly List<object> Marked = [];
    private static readonly Stack<List<Component>> Spare = [];
    private static bool _orderChanged = true;

    /// <summary>Incremented when interface objects or their components are added, removed, reordered, enabled or disabled.</summary>
    public static int InterfaceVersion { get; private set; }

    /// <summary>The same for world objects.</summary>
    public static int WorldVersion { get; private set; }

    /// <summary>The steps that a class overrides, so that no time goes into empty ones.</summary>
    public static StepKinds KindsOf(Type type)
    {
        if (Kinds.TryGetValue(type, out var kinds))
            return kinds;

        kinds = (Overrides(type, "OnPhysicsUpdate") ? StepKinds.Physics : 0)
            | (Overrides(type, "OnUpdate") ? StepKinds.Update : 0)
            | (Overrides(type, "OnLateUpdate") ? StepKinds.LateUpdate : 0)
            | (Overrides(type, "OnContactEntered") || Overrides(type, "OnContactStayed") || Overrides(type, "OnContactExited")
                ? StepKinds.Contacts
                : 0);
        return Kinds[type] = kinds;
    }

    /// <summary>Reports that objects or components were added, removed, reordered, enabled or disabled.</summary>
    public static void OrderChanged(SceneObject? at)
    {
        _orderChanged = true;
        if (at?.Transform is RectTransform)
            InterfaceVersion++;
        else
            WorldVersion++;
    }

    /// <summary>Runs the pending <see cref="Component.OnStarted"/> calls, including those of components created meanwhile.</summary>
    public static void RunStarts()
    {
        while (true)
        {
            Reorder();
            if (Starts.Count == 0)
                return;

            var starts = Rent();
            starts.AddRange(Starts);
            Starts.Clear();
            foreach (var component in starts)
                component.RunStarted();
            Return(starts);
            _orderChanged = true;
        }
    }

    public static void RunPhysics()
    {
        Reorder();
        foreach (var component in Physics)
            if (component.IsRunning)
                Guard(component, static c => c.RunPhysicsUpdate());
    }

    public static void RunUpdates()
    {
        Reorder();
        foreach (var component in Updates)
            if (component.IsRunning)
                Guard(component, static c => c.RunUpdate());
    }

    public static void RunLateUpdates()
    {
        Reorder();
        foreach (var component in LateUpdates)
            if (component.IsRunning && component.WasStarted)
                Guard(component, static c => c.RunLateUpdate());
    }

    /// <summary>Queues an object or component for destruction at the end of the frame.</summary>
    public static void MarkDestroyed(object doomed) => Marked.Add(doomed);

    public static void DestroyMarked()
    {
        for (var i = 0; i < Marked.Count; i++)
        {
            if (Marked[i] is SceneObject sceneObject)
                sceneObject.DestroyNow();
            else
                ((Component)Marked[i]).DestroyNow();
        }

        Marked.Clear();
    }

    /// <summary>Runs one step, and logs any exception instead of propagating it.</summary>
    public static void Guard(Component component, Action<Component> step) =>
        Guard(component, step, static (component, step) => step(component));

    /// <summary>The same for a step with an argument.</summary>
    public static void Guard<T>(Component component, T about, Action<Component, T> step)
    {
        try
        {
            step(component, about);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, component.IsDestroyed ? component.GetType().Name : $"{component.GetType().Name} on {component.Object.Path()}");
        }
    }

    /// <summary>Lends a list for one pass over components; activation can nest, so there may be several.</summary>
    public static List<Component> Rent() => Spare.TryPop(out var list) ? list : [];

    public static void Return(List<Component> list)
    {
        list.Clear();
        Spare.Push(list);
    }

    public static void Reset()
    {
        Marked.Clear();
        _orderChanged = true;
        Reorder();
    }

    private static void Reorder()
    {
        if (!_orderChanged)
            return;

        _orderChanged = false;
        Starts.Clear();
        Physics.Clear();
        Updates.Clear();
        LateUpdates.Clear();
        Collect(Scenes.Surviving.RootList);
        for (var i = 0; i < Scenes.Loaded.Count; i++)
            Collect(Scenes.Loaded[i].RootList);
    }

    private static void Collect(List<SceneObject> objects)
    {
        for (var i = 0; i < objects.Count; i++)
        {
            var sceneObject = objects[i];
            if (!sceneObject.ActiveInHierarchy)
                continue;

            var components = sceneObject.Components;
            for (var j = 0; j < components.Count; j++)
            {
                var component = components[j];
                if (!component.IsRunning)
                    continue;

                if (!component.WasStarted)
                    Starts.Add(component);
                if ((component.Kinds & StepKinds.Physics) != 0)
                    Physics.Add(component);
                if ((component.Kinds & StepKinds.Update) != 0)
                    Updates.Add(component);
                if ((component.Kinds & StepKinds.LateUpdate) != 0)
                    LateUpdates.Add(component);
            }

            Collect(sceneObject.ChildList);
        }
    }

    private static bool Overrides(Type type, string step) =>
        type.GetMethod(step, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);
}
