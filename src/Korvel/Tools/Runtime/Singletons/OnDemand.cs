namespace Tools;

/// <summary>The single instance of a component class: found in the open scenes, or created on first access.</summary>
internal sealed class OnDemand<T> where T : Component
{
    private readonly Lock _lock = new();
    private readonly Func<T?> _make;
    private T? _instance;
    private bool _shuttingDown;

    public OnDemand(Func<T?> make)
    {
        _make = make;
        Engine.OnReset(() => (_instance, _shuttingDown) = (null, false));
    }

    public T? Instance
    {
        get
        {
            if (_shuttingDown || App.IsQuitting)
                return null;

            lock (_lock)
                return _instance.Exists() ? _instance : _instance = Scenes.Find<T>() ?? _make();
        }
    }

    public void ShutDown() => _shuttingDown = true;
}
