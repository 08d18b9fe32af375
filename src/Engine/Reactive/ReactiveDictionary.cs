namespace Engine2D;

/// <summary>
/// An observable dictionary. A key keeps its position when its value is replaced. Expose it as
/// <see cref="ReadOnlyReactiveDictionary{TKey,TValue}"/>.
/// </summary>
public sealed class ReactiveDictionary<TKey, TValue> : ReadOnlyReactiveDictionary<TKey, TValue> where TKey : notnull
{
    public new TValue this[TKey key]
    {
        get => Items[key];
        set
        {
            var index = Items.IndexOf(key);
            if (index < 0)
            {
                Add(key, value);
                return;
            }

            var old = Items.GetAt(index).Value;
            Items.SetAt(index, value);
            Events.TellReplaced(new(key, old, value));
        }
    }

    /// <summary>Adds a new key. Throws if it already exists.</summary>
    public void Add(TKey key, TValue value)
    {
        Items.Add(key, value);
        Events.TellAdded(new(key, value));
    }

    public bool Remove(TKey key)
    {
        if (!Items.Remove(key, out var value))
            return false;

        Events.TellRemoved(new(key, value));
        return true;
    }

    public void Clear()
    {
        Items.Clear();
        Events.TellCleared();
    }
}
