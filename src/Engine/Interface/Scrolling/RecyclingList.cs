namespace Engine2D;

/// <summary>
/// A virtualised list in a scroll view, with only as many row objects as are visible. Rows that leave the window are moved to the
/// other end and refilled through <see cref="FillRow"/>.
/// </summary>
public sealed class RecyclingList : Component
{
    [Authored] private Template _row = null!;
    [Authored] private float _spacing;
    [Authored] private ScrollView? _view;

    private readonly List<SceneObject> _rows = [];
    private readonly List<int> _shown = [];
    private Action<SceneObject, int>? _fill;
    private int _rowCount;
    private float _pitch;
    private float _windowHeight;

    /// <summary>The callback that fills a row object for an index. Set it before <see cref="RowCount"/>.</summary>
    public Action<SceneObject, int>? FillRow
    {
        get => _fill;
        set => _fill = value;
    }

    /// <summary>Changing it refills all rows.</summary>
    public int RowCount
    {
        get => _rowCount;
        set
        {
            value = Math.Max(0, value);
            if (_rowCount == value)
                return;

            _rowCount = value;
            Refresh();
        }
    }

    public ScrollView View => _view ??= this.GetAbove<ScrollView>()
        ?? throw new InvalidOperationException($"The list \"{Object.Path()}\" has no scroll view.");

    /// <summary>Empties the list and goes back to the top.</summary>
    public void Clear()
    {
        RowCount = 0;
        View.VerticalPosition = 1;
    }

    /// <summary>Refills all visible rows without scrolling.</summary>
    public void Refresh()
    {
        for (var i = 0; i < _shown.Count; i++)
            _shown[i] = -1;
        if (_rowCount > 0 && _rows.Count == 0)
            AddRow();

        View.Content.Size = new Vector2(View.Content.Size.X, Math.Max(0, _rowCount * _pitch - _spacing));
        ShowRows();
    }

    /// <summary>Scrolls so that a row stands in the middle of the window, as far as the list allows.</summary>
    public void ScrollTo(int index)
    {
        var hidden = View.Content.Size.Y - View.Window.Size.Y;
        if (hidden <= 0)
            return;

        var above = (index + 0.5f) * _pitch - View.Window.Size.Y / 2;
        View.VerticalPosition = 1 - Math.Clamp(above / hidden, 0, 1);
    }

    protected override void OnCreated() => View.Moved.Subscribe(_ => ShowRows()).AddTo(this);

    protected override void OnLateUpdate()
    {
        if (_windowHeight != View.Window.Size.Y)
            ShowRows();
    }

    /// <summary>Row objects are assigned to indices modulo their count, so a row keeps its object while it is visible.</summary>
    private void ShowRows()
    {
        if (_rows.Count == 0)
            return;

        _windowHeight = View.Window.Size.Y;
        var needed = Math.Min(_rowCount, (int)MathF.Ceiling(_windowHeight / _pitch) + 2);
        if (_rows.Count < needed)
        {
            while (_rows.Count < needed)
                AddRow();
            for (var i = 0; i < _shown.Count; i++)
                _shown[i] = -1;
        }

        var above = (1 - View.VerticalPosition) * Math.Max(0, View.Content.Size.Y - _windowHeight);
        var first = Math.Clamp((int)(above / _pitch) - 1, 0, Math.Max(0, _rowCount - _rows.Count));
        for (var index = first; index < first + _rows.Count; index++)
            Show(index % _rows.Count, index);
    }

    private void Show(int place, int index)
    {
        if (_shown[place] == index)
            return;

        _shown[place] = index;
        var row = _rows[place];
        if (index >= _rowCount)
        {
            row.SetActive(false);
            return;
        }

        var rect = row.Rect;
        rect.AnchoredPosition = new Vector2(rect.AnchoredPosition.X, -index * _pitch - (1 - rect.Pivot.Y) * rect.Size.Y);
        _fill?.Invoke(row, index);
        row.SetActive(true);
    }

    private void AddRow()
    {
        var row = _row.Copy(View.Content.Object);
        var rect = row.Rect;
        var height = rect.Size.Y;
        (rect.AnchorMin, rect.AnchorMax) = (new Vector2(rect.AnchorMin.X, 1), new Vector2(rect.AnchorMax.X, 1));
        rect.Size = new Vector2(rect.Size.X, height);
        row.SetActive(false);
        _pitch = height + _spacing;
        _rows.Add(row);
        _shown.Add(-1);
    }
}
