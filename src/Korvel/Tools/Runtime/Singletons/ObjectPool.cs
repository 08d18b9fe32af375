namespace Tools;

/// <summary>Keeps unused objects for reuse. The most recently released is taken first.</summary>
public sealed class ObjectPool<T> where T : class
{
    private readonly List<T> _idle;
    private readonly int _maxSize;
    private readonly Func<T> _create;
    private readonly Action<T> _onTake, _onReturn, _onDiscard;

    /// <param name="maxSize">The maximum number of idle objects; any released beyond that are discarded.</param>
    public ObjectPool(Func<T> create, Action<T> onTake, Action<T> onReturn, Action<T> onDiscard, int defaultCapacity, int maxSize)
    {
        (_create, _onTake, _onReturn, _onDiscard) = (create, onTake, onReturn, onDiscard);
        _idle = new List<T>(defaultCapacity);
        _maxSize = maxSize;
    }

    public T Get()
    {
        T element;
        if (_idle.Count == 0)
            element = _create();
        else
        {
            element = _idle[^1];
            _idle.RemoveAt(_idle.Count - 1);
        }

        _onTake(element);
        return element;
    }

    public bool IsIdle(T element) => _idle.Contains(element);

    /// <summary>Returns an element to the pool. Throws if it is already there.</summary>
    public void Release(T element)
    {
        if (IsIdle(element))
            throw new InvalidOperationException($"{element} is in the pool already.");

        _onReturn(element);
        if (_idle.Count < _maxSize)
            _idle.Add(element);
        else
            _onDiscard(element);
    }

    public void Clear()
    {
        foreach (var element in _idle)
            _onDiscard(element);
        _idle.Clear();
    }
}
