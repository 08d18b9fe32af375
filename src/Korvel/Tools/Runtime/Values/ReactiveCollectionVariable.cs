namespace Tools;

/// <summary>A shared, observable list.</summary>
public abstract class ReactiveCollectionVariable<T> : DataAsset
{
    private readonly ReactiveList<T> _value = [];

    public ReadOnlyReactiveList<T> Value => _value;

    public int Count => _value.Count;

    public bool Contains(T element) => _value.Contains(element);

    /// <summary>Appends the element; with <paramref name="unique"/>, only if the list doesn't contain it.</summary>
    public void Add(T element, bool unique = false)
    {
        if (!unique || !_value.Contains(element))
            _value.Add(element);
    }

    public void Remove(T element) => _value.Remove(element);

    public void Clear() => _value.Clear();
}

/// <summary>A shared, observable dictionary.</summary>
public abstract class ReactiveDictionaryVariable<K, V> : DataAsset where K : notnull
{
    private readonly ReactiveDictionary<K, V> _value = [];

    public ReadOnlyReactiveDictionary<K, V> Value => _value;

    public void AddOrReplace(K key, V value) => _value[key] = value;

    public void Remove(K key) => _value.Remove(key);

    /// <summary>The value under the key, or the default of its type.</summary>
    public V? TryGet(K key) => _value.TryGetValue(key, out var value) ? value : default;

    public void Clear() => _value.Clear();
}
