/*
 * Changes the inherited items first and then reports through Events, so that handlers see the list
 * as it is after the change. Add and Remove lead to Insert and RemoveAt, which emit for them.
 */
namespace Engine2D;

/// <summary>An observable list. Expose it as <see cref="ReadOnlyReactiveList{T}"/>.</summary>
public sealed class ReactiveList<T> : ReadOnlyReactiveList<T>
{
    public new T this[int index]
    {
        get => Items[index];
        set
        {
            // Read first, so a bad index throws before anything changes. Unlike in ReactiveValue,
            // setting an equal value is reported too.
            var old = Items[index];
            Items[index] = value;
            Events.TellReplaced(new(index, old, value));
        }
    }

    public void Add(T item) => Insert(Items.Count, item);

    public void AddRange(IEnumerable<T> items)
    {
        foreach (var item in items)
            Add(item);
    }

    public void Insert(int index, T item)
    {
        Items.Insert(index, item);
        Events.TellAdded(new(index, item));
    }

    public bool Remove(T item)
    {
        var index = Items.IndexOf(item);
        if (index < 0)
            return false;

        RemoveAt(index);
        return true;
    }

    public void RemoveAt(int index)
    {
        var item = Items[index];
        Items.RemoveAt(index);
        Events.TellRemoved(new(index, item));
    }

    public void Clear()
    {
        Items.Clear();
        Events.TellCleared();
    }
}
