using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Engine2D;

/// <summary>An observable dictionary in insertion order. Events are emitted after each change, before the changing call returns.</summary>
public abstract class ReadOnlyReactiveDictionary<TKey, TValue> : IReadOnlyDictionary<TKey, TValue> where TKey : notnull
{
    private protected readonly OrderedDictionary<TKey, TValue> Items = [];
    private protected readonly CollectionEvents<KeyValuePair<TKey, TValue>, DictionaryReplacement<TKey, TValue>> Events;

    private protected ReadOnlyReactiveDictionary() => Events = new(() => Items.Count);

    public int Count => Items.Count;

    public IEnumerable<TKey> Keys => Items.Keys;

    public IEnumerable<TValue> Values => Items.Values;

    public TValue this[TKey key] => Items[key];

    public Observable<KeyValuePair<TKey, TValue>> Added => Events.Added;

    public Observable<KeyValuePair<TKey, TValue>> Removed => Events.Removed;

    /// <summary>Emits when the value of an existing key is replaced.</summary>
    public Observable<DictionaryReplacement<TKey, TValue>> Replaced => Events.Replaced;

    /// <summary>Emits when the dictionary is cleared; no removal events are emitted for its entries.</summary>
    public Observable<Unit> Cleared => Events.Cleared;

    /// <summary>The count as a reactive value; use Skip(1) to ignore the current one.</summary>
    public ReadOnlyReactiveValue<int> ReactiveCount => Events.Count;

    public bool ContainsKey(TKey key) => Items.ContainsKey(key);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => Items.TryGetValue(key, out value);

    public OrderedDictionary<TKey, TValue>.Enumerator GetEnumerator() => Items.GetEnumerator();

    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => Items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => Items.GetEnumerator();
}

public readonly record struct DictionaryReplacement<TKey, TValue>(TKey Key, TValue Old, TValue New);
