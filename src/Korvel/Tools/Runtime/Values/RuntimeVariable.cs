namespace Tools;

/// <summary>A shared value that is not observable.</summary>
public abstract class RuntimeVariable<T> : DataAsset, IResettable
{
    public T Value { get; set; } = default!;

    public void SetValue(T value) => Value = value;

    public virtual void Reset() => Value = default!;
}

public sealed class StringVariable : RuntimeVariable<string?>;

/// <summary>A shared dictionary.</summary>
public abstract class DictionaryVariable<K, V> : RuntimeVariable<Dictionary<K, V>> where K : notnull
{
    protected DictionaryVariable() => Value = [];

    public IReadOnlyCollection<V> Values => Value.Values;

    /// <summary>The value under a key, which must be there.</summary>
    public V Get(K key) => Value[key];

    public override void Reset() => Value = [];
}
