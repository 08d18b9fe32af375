using Tools;
using UITools;

// Base classes of the widgets with which the player picks words or kanji into a custom list.

/// <summary>Holds the picked words or kanji, without duplicates, for its object and its children.</summary>
public abstract class PickedListDataContainer<T> : Component where T : class
{
    private readonly ReactiveList<T> _list = [];

    public ReadOnlyReactiveList<T> List => _list;

    public void Add(T item)
    {
        if (!Contains(item))
            _list.Add(item);
    }

    public void Remove(T item)
    {
        if (Find(item) is { } picked)
            _list.Remove(picked);
    }

    public bool Contains(T item) => Find(item) != null;

    public void Clear() => _list.Clear();

    /// <summary>Models are rebuilt when a screen opens or the language changes, so they can't be compared by reference.</summary>
    protected abstract bool AreSame(T first, T second);

    private T? Find(T item)
    {
        for (var i = 0; i < _list.Count; i++)
            if (AreSame(_list[i], item))
                return _list[i];
        return null;
    }
}

/// <summary>Adds the nearest container's value to the picked list, or removes it.</summary>
public abstract class AddToPickedListButton<T> : BasicButton where T : class
{
    [Authored] private bool _remove;

    public override void ClickAction()
    {
        if (this.ListenAbove<T>().Value is not { } item)
            return;

        var list = this.GetAbove<PickedListDataContainer<T>>()!;
        if (_remove)
            list.Remove(item);
        else
            list.Add(item);
    }
}

/// <summary>Shows the add button, or the remove button and a mark when the value on its object is in the list.</summary>
public abstract class AddRemoveButtonSwitcher<T> : Component where T : class
{
    [Authored] private AddToPickedListButton<T> _addButton = null!;
    [Authored] private AddToPickedListButton<T> _removeButton = null!;
    [Authored] private SceneObject? _selectedObjectContent;

    /// <summary>When null, the nearest parent list is used.</summary>
    [Authored] private PickedListDataContainer<T>? _listData;

    protected override void OnEnabled()
    {
        if ((_listData ?? this.GetAbove<PickedListDataContainer<T>>()) is not { } list)
            return;

        this.ListenAbove<T>()
            .CombineLatest(list.List.ReactiveCount, static (item, _) => item)
            .OncePerFrame()
            .Subscribe(item => Show(item != null && list.Contains(item)))
            .AddToEnabled(this);
    }

    private void Show(bool isPicked)
    {
        var (shown, hidden) = isPicked ? (_removeButton.Object, _addButton.Object) : (_addButton.Object, _removeButton.Object);
        shown.SetActive(true);
        hidden.SetActive(false);
        _selectedObjectContent?.SetActive(isPicked);
    }
}

/// <summary>Shows the parent's picked list in the recycling list on its object.</summary>
public abstract class PickedListView<T> : Component where T : class
{
    [Authored] private SceneObject? _emptyListFeedbackContent;

    private RecyclingList _rows = null!;
    private PickedListDataContainer<T> _data = null!;

    protected override void OnCreated()
    {
        (_rows, _data) = (this.Get<RecyclingList>()!, this.GetAbove<PickedListDataContainer<T>>()!);
        _rows.FillRow = (row, index) => row.Get<ReactivePropertyDataContainer<T?>>()!.SetValue(_data.List.ElementAtOrDefault(index));
    }

    protected override void OnEnabled() => _data.List.ReactiveCount.Subscribe(count =>
    {
        _rows.Clear();
        _rows.RowCount = count;
        _emptyListFeedbackContent?.SetActive(count == 0);
    }).AddToEnabled(this);
}
