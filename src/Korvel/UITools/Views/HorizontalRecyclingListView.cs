namespace UITools;

/// <summary>
/// A virtualised row of equally wide columns in the scroll view on its object, with only as many items as are visible. Items that
/// leave the viewport are moved to the other end and refilled by the data's owner.
/// </summary>
public class HorizontalRecyclingListView : Component
{
    /// <summary>Spare columns before the first visible one.</summary>
    private const int ColsBeforeRight = 1;

    [Authored] private Template _childPrefab = null!;
    [Authored] private float _columnPadding = 15;

    /// <summary>Items are allocated for at least this width, even if the viewport is narrower.</summary>
    [Authored] private float _preAllocWidth;

    private readonly List<HorizontalRecyclingListViewItem> _childItems = [];
    private ScrollView? _scrollRect;
    private int _colCount;

    /// <summary>The first column that has an item. Items are assigned to columns modulo the item count.</summary>
    private int _sourceDataColStart;
    private bool _ignoreScrollChange;
    private float _previousBuildWidth = -1;

    public Action<HorizontalRecyclingListViewItem, int>? ItemCallback { get; set; }

    /// <summary>Changing it refills all items, starting at the left end.</summary>
    public int ColCount
    {
        get => _colCount;
        set
        {
            if (_colCount == value)
                return;

            _colCount = value;
            _ignoreScrollChange = true;
            UpdateContentWidth();
            _ignoreScrollChange = false;
            ReorganiseContent(clearContents: true);
        }
    }

    public float HorizontalNormalPosition
    {
        get => ScrollRect.HorizontalPosition;
        set => ScrollRect.HorizontalPosition = value;
    }

    private ScrollView ScrollRect => _scrollRect ??= this.Get<ScrollView>()!;

    private float ItemWidth => (_childItems.Count > 0 ? _childItems[0] : AddItem()).Rect.Size.X;

    public float ColWidth() => ItemWidth + _columnPadding;

    public float ViewportWidth() => ScrollRect.Window.Size.X;

    public virtual void Clear() => ColCount = 0;

    public virtual void Refresh() => ReorganiseContent(clearContents: true);

    /// <summary>Refills the columns in the range that currently have an item.</summary>
    public virtual void Refresh(int colStart, int count)
    {
        for (var col = colStart; col < colStart + count; col++)
            if (HasItem(col))
                UpdateChild(ItemOf(col), col);
    }

    public HorizontalRecyclingListViewItem? GetColItem(int col) => HasItem(col) && col >= 0 && col < _colCount ? ItemOf(col) : null;

    public virtual void ScrollToRow(int col) => HorizontalNormalPosition = GetColumnScrollPosition(col);

    /// <summary>The scroll position, from 0 to 1, that centres a column in the viewport as far as the list allows.</summary>
    public float GetColumnScrollPosition(int col)
    {
        var hidden = ScrollRect.Content.Size.X - ViewportWidth();
        return hidden > 0 ? Math.Clamp(((col + 0.5f) * ColWidth() - ViewportWidth() / 2) / hidden, 0, 1) : 0;
    }

    protected override void OnEnabled() => ScrollRect.Moved.Subscribe(OnScrollChanged).AddToEnabled(this);

    protected virtual void OnScrollChanged(Vector2 position)
    {
        if (!_ignoreScrollChange)
            ReorganiseContent(clearContents: false);
    }

    /// <summary>Creates as many items as the viewport needs; true if it is wider than at any earlier call.</summary>
    protected virtual bool CheckChildItems()
    {
        var width = Math.Max(ViewportWidth(), _preAllocWidth);
        if (width <= _previousBuildWidth)
            return false;

        var needed = (int)MathF.Round(width / ColWidth() + 0.5f) + 2;
        while (_childItems.Count < needed)
            AddItem();
        DisableAllChildren();
        _previousBuildWidth = width;
        return true;
    }

    protected virtual void ReorganiseContent(bool clearContents)
    {
        if (clearContents)
        {
            _ignoreScrollChange = true;
            HorizontalNormalPosition = 0;
            _ignoreScrollChange = false;
        }

        var fillsAll = CheckChildItems() || clearContents;
        var before = _sourceDataColStart;
        _sourceDataColStart = (int)(-ScrollRect.Content.AnchoredPosition.X / ColWidth()) - ColsBeforeRight;
        for (var col = _sourceDataColStart; col < _sourceDataColStart + _childItems.Count; col++)
            if (fillsAll || col < before || col >= before + _childItems.Count)
                UpdateChild(ItemOf(col), col);
    }

    protected virtual void UpdateChild(HorizontalRecyclingListViewItem item, int col)
    {
        if (col < 0 || col >= _colCount)
            item.Object.SetActive(false);
        else if (ItemCallback != null)
        {
            item.Rect.AnchoredPosition = item.Rect.AnchoredPosition with { X = ColWidth() * col + ItemWidth * item.Rect.Pivot.X };
            item.NotifyCurrentAssignment(this, col);
            ItemCallback(item, col);
            item.Object.SetActive(true);
        }
    }

    protected virtual void UpdateContentWidth() =>
        ScrollRect.Content.Size = ScrollRect.Content.Size with { X = Math.Max(0, ColWidth() * _colCount - _columnPadding) };

    protected virtual void DisableAllChildren() => _childItems.ForEach(static item => item.Object.SetActive(false));

    private bool HasItem(int col) => col >= _sourceDataColStart && col < _sourceDataColStart + _childItems.Count;

    private HorizontalRecyclingListViewItem ItemOf(int col) => _childItems[(col % _childItems.Count + _childItems.Count) % _childItems.Count];

    private HorizontalRecyclingListViewItem AddItem()
    {
        var item = _childPrefab.Copy<HorizontalRecyclingListViewItem>(ScrollRect.Content.Object);
        item.Object.SetActive(false);
        _childItems.Add(item);
        return item;
    }
}

/// <summary>One column of a <see cref="HorizontalRecyclingListView"/>, anchored at the left of its content.</summary>
public sealed class HorizontalRecyclingListViewItem : Component
{
    public HorizontalRecyclingListView? ParentList { get; private set; }

    public int CurrentCol { get; private set; }

    public void NotifyCurrentAssignment(HorizontalRecyclingListView list, int col) => (ParentList, CurrentCol) = (list, col);
}
