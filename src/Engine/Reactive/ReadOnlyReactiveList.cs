using System.Collections;

namespace Engine2D;

/// <summary>An observable list. Events are emitted after each change, before the changing call returns.</summary>
public abstract class ReadOnlyReactiveList<T> : IReadOnlyList<T>
{
    private protected readonly List<T> Items = [];
    private protected readonly CollectionEvents<ListItem<T>, ListReplacement<T>> Events;

    private protected ReadOnlyReactiveList() => Events = new(() => Items.Count);

    public int Count => Items.Count;

    public T this[int index] => Items[index];

    /// <summary>Emits each added item with its index.</summary>
    public Observable<ListItem<T>> Added => Events.Added;

    /// <summary>Emits each removed item with its former index.</summary>
    public Observable<ListItem<T>> Removed => Events.Removed;

    /// <summary>Emits when an item is replaced.</summary>
    public Observable<ListReplacement<T>> Replaced => Events.Replaced;

    /// <summary>Emits when the list is cleared; no removal events are emitted for its items.</summary>
    public Observable<Unit> Cleared => Events.Cleared;

    /// <summary>The count as a reactive value; use Skip(1) to ignore the current one.</summary>
    public ReadOnlyReactiveValue<int> ReactiveCount => Events.Count;

    public bool Contains(T item) => Items.Contains(item);

    public int IndexOf(T item) => Items.IndexOf(item);

    public List<T>.Enumerator GetEnumerator() => Items.GetEnumerator();

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => Items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => Items.GetEnumerator();
}

public readonly record struct ListItem<T>(int Index, T Value);

public readonly record struct ListReplacement<T>(int Index, T Old, T New);
