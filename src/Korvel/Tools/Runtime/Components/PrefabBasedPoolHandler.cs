namespace Tools;

/// <summary>A pool of copies of a template, which need not have any particular component.</summary>
public class PrefabBasedPoolHandler : Component
{
    [Authored] private int _defaultCapacity = 10;
    [Authored] private int _maxSize = 50;
    [Authored] private Template _prefab = null!;
    [Authored] private SceneObject _container = null!;

    private ObjectPool<SceneObject>? _pool;

    private ObjectPool<SceneObject> Pool => _pool ??= new(
        () => _prefab.Copy(_container), OnTakeFromPool, OnReturnedToPool, static copy => copy.Destroy(), _defaultCapacity, _maxSize);

    public SceneObject GetContainer() => _container;

    public SceneObject Get() => Pool.Get();

    /// <summary>Returns the object to the pool; does nothing if it is already there.</summary>
    public void Release(SceneObject obj)
    {
        if (!Pool.IsIdle(obj))
            Pool.Release(obj);
    }

    /// <summary>Returns all active objects to the pool.</summary>
    public void ReleaseActiveElements()
    {
        foreach (var child in _container.GetChildren())
            if (child.ActiveSelf)
                Release(child);
    }

    protected override void OnDestroyed() => _pool?.Clear();

    protected virtual void OnTakeFromPool(SceneObject obj) => obj.SetActive(true);

    protected virtual void OnReturnedToPool(SceneObject obj) => obj.SetActive(false);
}
