using System.Collections;

namespace Engine2D;

/// <summary>A list that tells what happens to it. Events come after the change, before the changing call returns.</summary>
public abstract class ReadOnlyReactiveList<T> : IReadOnlyList<T>
{
    private protected readonly List<T> Items = [];
    private protected readonly CollectionEvents<ListItem<T>, ListReplacement<T>> Events;

    private protected ReadOnlyReactiveList() => Events = new(() => Items.Count);

    public int Count => Items.Count;

    public T this[int index] => Items[index];

    /// <summary>Each item that is added, with its place.</summary>
    public Observable<ListItem<T>> Added => Events.Added;

    /// <summary>Each item that is removed, with the place that it had.</summary>
    public Observable<ListItem<T>> Removed => Events.Removed;

    /// <summary>Each item that gives its place to another.</summary>
    public Observable<ListReplacement<T>> Replaced => Events.Replaced;

    /// <summary>Each time that the list is emptied in one go; no item is told apart.</summary>
    public Observable<Unit> Cleared => Events.Cleared;

    /// <summary>The number of items as a value; Skip(1) leaves the current one out.</summary>
    public ReadOnlyReactiveValue<int> ReactiveCount => Events.Count;

    public bool Contains(T item) => Items.Contains(item);

    public int IndexOf(T item) => Items.IndexOf(item);

    public List<T>.Enumerator GetEnumerator() => Items.GetEnumerator();

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => Items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => Items.GetEnumerator();
}

public readonly record struct ListItem<T>(int Index, T Value);

public readonly record struct ListReplacement<T>(int Index, T Old, T New);
