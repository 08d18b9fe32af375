/*
 * Wraps an ObjectPool whose elements are copied into the container on demand. OnCreated builds the
 * pool, so Get and Release fail before it. An element's active state marks it as taken.
 */
namespace Tools;

/// <summary>A pool of copies of a template.</summary>
public abstract class MonoPoolHandler<T> : Component where T : Component
{
    [Authored] private int _defaultCapacity = 10;
    /// <summary>
    /// Limits idle elements, not taken ones: if 60 are taken and then released, 50 stay and 10 are
    /// destroyed.
    /// </summary>
    [Authored] private int _maxSize = 50;
    [Authored] private Template _prefab = null!;
    [Authored] private SceneObject _container = null!;

    private ObjectPool<T> _pool = null!;

    public SceneObject GetContainer() => _container;

    public T Get() => _pool.Get();

    public void Release(T element) => _pool.Release(element);

    /// <summary>Returns all active elements to the pool.</summary>
    public void ReleaseActiveElements()
    {
        foreach (var element in _container.GetAllBelow<T>(includeInactive: true))
            if (element.Object.ActiveSelf)
                Release(element);
    }

    protected override void OnCreated() => _pool = new ObjectPool<T>(
        () => _prefab.Copy<T>(_container), OnTakeFromPool, OnReturnedToPool, static element => element.Object.Destroy(), _defaultCapacity, _maxSize);

    protected override void OnDestroyed() => _pool.Clear();

    protected virtual void OnTakeFromPool(T element) => element.Object.SetActive(true);

    /// <summary>
    /// An override must still deactivate the element, or ReleaseActiveElements would release an
    /// idle one again, which throws.
    /// </summary>
    protected virtual void OnReturnedToPool(T element) => element.Object.SetActive(false);
}
