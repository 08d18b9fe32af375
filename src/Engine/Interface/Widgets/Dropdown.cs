namespace Engine2D;

/// <summary>
/// Shows one of several texts; a press opens a list to choose from. The list is a template with a scroll view, and each
/// of its rows a template with a toggle and a label.
/// </summary>
public sealed class Dropdown : Selectable, IPointerClick, ISubmit
{
    [Authored] private List<string> _options = [];
    [Authored] private int _value;
    [Authored] private Label _caption = null!;
    [Authored] private Template _list = null!;
    [Authored] private Template _row = null!;
    [Authored] private Image? _arrow;
    [Authored] private Sprite? _openArrow;

    private readonly ReactiveValue<int> _changed = new();
    private SceneObject? _curtain;
    private Sprite? _closedArrow;

    public IReadOnlyList<string> Options => _options;

    /// <summary>The index of the chosen option, -1 for none. Setting a different value notifies subscribers.</summary>
    public int Value
    {
        get => _value;
        set
        {
            if (Set(value))
                _changed.SetValue(_value, forceNotify: true);
        }
    }

    /// <summary>Emits each new value, whether set by the player or by code.</summary>
    public Observable<int> Changed => _changed.Skip(1);

    public bool IsOpen => _curtain.Exists();

    /// <summary>Replaces the options, keeping the value if it is still in range.</summary>
    public void SetOptions(IEnumerable<string>? options)
    {
        Close();
        _options = [.. options ?? []];
        _value = Valid(_value);
        ShowCaption();
    }

    /// <summary>Sets the value without notifying subscribers.</summary>
    public void SetSilently(int value) => Set(value);

    public void OnPointerClick(PointerEvent pointer) => Open();

    public bool OnSubmit()
    {
        ShowPress();
        Open();
        return IsOpen;
    }

    public void Open()
    {
        if (IsOpen || !IsInteractable || _options.Count == 0 || this.GetAbove<Canvas>() is not { } canvas)
            return;

        _curtain = Curtain.Above(canvas, Close);
        var panel = _list.Copy(_curtain);
        var view = panel.GetBelow<ScrollView>() ?? throw new InvalidOperationException($"The list of \"{Object.Path()}\" has no scroll view.");
        for (var i = 0; i < _options.Count; i++)
            AddRow(view.Content.Object, i);

        Place(panel.Rect, view);
        var chosen = view.Content.Object.Children[Math.Max(0, _value)];
        view.Show(chosen.Rect);
        Focus.Select(chosen);
        SwitchArrow(isOpen: true);
    }

    public void Close()
    {
        if (!IsOpen)
            return;

        _curtain!.Destroy();
        _curtain = null;
        SwitchArrow(isOpen: false);
        Focus.Select(IsRunning && Focus.IsByKeys ? Object : null);
    }

    protected override void OnCreated()
    {
        _value = Valid(_value);
        ShowCaption();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Close();
    }

    private void AddRow(SceneObject content, int index)
    {
        var row = _row.Copy<Toggle>(content);
        row.SetSilently(index == _value);
        row.Clicked.Subscribe(_ => Choose(index)).AddTo(row);
        if (row.GetBelow<Label>(includeInactive: true) is { } label)
            label.Text = _options[index];
    }

    private void Choose(int index)
    {
        Close();
        Value = index;
    }

    /// <summary>
    /// Places the list under the widget, or above if there is more space there. It is as tall as its rows, but no taller than the
    /// template.
    /// </summary>
    private void Place(RectTransform panel, ScrollView view)
    {
        var screen = _curtain!.Rect;
        var (min, max) = (screen.FromWorld(Rect.ToWorld(Rect.Area.Min)), screen.FromWorld(Rect.ToWorld(Rect.Area.Max)));
        var highest = panel.Size.Y;
        panel.AnchorMin = panel.AnchorMax = Vector2.Zero;
        panel.Size = new Vector2(max.X - min.X, highest);
        Canvas.LayOut();

        var height = Math.Min(highest, panel.Size.Y - view.Window.Size.Y + view.Content.Size.Y);
        var (below, above) = (min.Y - screen.Area.Bottom, screen.Area.Top - max.Y);
        var opensBelow = height <= below || below >= above;
        panel.Size = new Vector2(panel.Size.X, Math.Min(height, opensBelow ? below : above));
        panel.Pivot = new Vector2(0, opensBelow ? 1 : 0);
        panel.LocalPosition = new Vector2(min.X, opensBelow ? min.Y : max.Y);
    }

    private bool Set(int value)
    {
        value = Valid(value);
        if (_value == value)
            return false;

        _value = value;
        ShowCaption();
        return true;
    }

    /// <summary>Clamps the value. 0 is allowed even without options, which may be set later.</summary>
    private int Valid(int value) => Math.Clamp(value, -1, Math.Max(0, _options.Count - 1));

    private void ShowCaption() => _caption.Text = _value >= 0 && _value < _options.Count ? _options[_value] : "";

    private void SwitchArrow(bool isOpen)
    {
        if (_arrow == null || _openArrow == null)
            return;

        if (isOpen)
            _closedArrow = _arrow.Sprite;
        _arrow.Sprite = isOpen ? _openArrow : _closedArrow;
    }
}
