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
