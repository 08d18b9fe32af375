namespace Tools;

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
