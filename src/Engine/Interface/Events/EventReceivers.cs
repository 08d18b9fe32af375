namespace Engine2D;

/// <summary>Finds the object that should receive an event and calls its handlers. An exception in one handler doesn't stop the others.</summary>
internal static class EventReceivers
{
    /// <summary>The nearest of the object and its ancestors with a running component that handles the event.</summary>
    public static SceneObject? Find<T>(SceneObject? from) where T : class
    {
        for (var at = from; at != null; at = at.Parent)
            if (Handles<T>(at))
                return at;

        return null;
    }

    public static bool Handles<T>(SceneObject receiver) where T : class
    {
        var components = receiver.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is T && components[i].IsRunning)
                return true;

        return false;
    }

    /// <summary>Sends the event to the nearest of the object and its ancestors that handles it.</summary>
    public static void Send<T>(SceneObject? from, Action<T> tell) where T : class =>
        Send<T, Action<T>>(Find<T>(from), tell, static (handler, tell) => tell(handler));

    /// <summary>Calls all running handlers of the object; with <paramref name="evenIfOff"/> also those that have been disabled.</summary>
    public static void Send<T, TEvent>(SceneObject? receiver, TEvent what, Action<T, TEvent> tell, bool evenIfOff = false)
        where T : class
    {
        if (!receiver.Exists())
            return;

        var handlers = Steps.Rent();
        var components = receiver.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is T)
                handlers.Add(components[i]);
        foreach (var handler in handlers)
            if (handler.IsRunning || (evenIfOff && !handler.IsDestroyed))
                Tell(handler, what, tell);
        Steps.Return(handlers);
    }

    private static void Tell<T, TEvent>(Component handler, TEvent what, Action<T, TEvent> tell) where T : class
    {
        try
        {
            tell((handler as T)!, what);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"{handler.GetType().Name}.{typeof(T).Name[1..]}");
        }
    }
}
