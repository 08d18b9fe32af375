namespace Engine2D;

public enum ScrollMovement
{
    /// <summary>The content stops at its edges.</summary>
    Clamped,

    /// <summary>The content can be pulled a little beyond its edges and swings back.</summary>
    Elastic,
}

/// <summary>
/// Shows a part of content that is larger than its window: wheel, drag, keys and scroll bars move it.
/// The window is the parent of the content and usually has a mask.
/// </summary>
public sealed class ScrollView : Component, IBeginDrag, IDrag, IEndDrag, IPointerScroll
{
    /// <summary>The rates per second at which inertia decays and overscroll springs back.</summary>
    private const float Friction = 2, Spring = 15;

    /// <summary>Speeds below this, in units per second, count as stopped.</summary>
    private const float LeastSpeed = 10;

    /// <summary>Distances below this, in units, are rounding error; following them would never settle.</summary>
    private const float LeastWay = 0.05f;

    [Authored] private RectTransform _content = null!;
    [Authored] private bool _isVertical = true;
    [Authored] private bool _isHorizontal;
    [Authored] private ScrollMovement _movement;
    [Authored] private float _sensitivity = 80;
    [Authored] private ScrollBar? _verticalBar;
    [Authored] private ScrollBar? _horizontalBar;

    private readonly ReactiveValue<Vector2> _moved = new();
    private (Vector2 Position, Vector2 Hidden) _announced;
    private Vector2 _velocity;
    private Vector2 _pulled;
    private Vector2 _before;
    private bool _isDragged;

    public RectTransform Content => _content;

    /// <summary>The rectangle through which the content is seen.</summary>
    public RectTransform Window => _content.Parent as RectTransform
        ?? throw new InvalidOperationException($"The content of \"{Object.Path()}\" has no rectangle above it.");

    public ScrollMovement Movement
    {
        get => _movement;
        set => _movement = value;
    }

    /// <summary>Units that the content moves for each notch of the wheel.</summary>
    public float Sensitivity
    {
        get => _sensitivity;
        set => _sensitivity = value;
    }

    public ScrollBar? VerticalBar => _verticalBar;

    public ScrollBar? HorizontalBar => _horizontalBar;

    /// <summary>Emits the horizontal and vertical position whenever one of them or the content's size changes.</summary>
    public Observable<Vector2> Moved => _moved.Skip(1);

    /// <summary>1 shows the top of the content, 0 its bottom.</summary>
    public float VerticalPosition
    {
        get => Hidden.Y > 0 ? 1 - Offset.Y / Hidden.Y : 1;
        set => Jump(new Vector2(Offset.X, (1 - value) * Hidden.Y));
    }

    /// <summary>0 shows the left end of the content, 1 its right end.</summary>
    public float HorizontalPosition
    {
        get => Hidden.X > 0 ? Offset.X / Hidden.X : 0;
        set => Jump(new Vector2(value * Hidden.X, Offset.Y));
    }

    /// <summary>How much larger the content is than the window.</summary>
    private Vector2 Hidden => Vector2.Max(Vector2.Zero, _content.Size - Window.Size);

    /// <summary>How far the content was moved from showing its top left corner: to the left, and up.</summary>
    private Vector2 Offset
    {
        get
        {
            var (room, content, place) = (Window.Area, _content.Area, _content.LocalPosition);
            return new Vector2(room.Left - place.X - content.Left, place.Y + content.Top - room.Top);
        }
    }

    /// <summary>Stops the inertia after a drag.</summary>
    public void Stop() => _velocity = Vector2.Zero;

    public void OnBeginDrag(PointerEvent pointer)
    {
        Stop();
        _isDragged = true;
        _pulled = Offset;
    }

    public void OnDrag(PointerEvent pointer)
    {
        var way = pointer.Movement / Window.Scale;
        _pulled += new Vector2(-way.X, way.Y);
        var inside = Clamp(_pulled);
        MoveTo(_movement == ScrollMovement.Elastic ? inside + Resist(_pulled - inside) : inside);
    }

    public void OnEndDrag(PointerEvent pointer) => _isDragged = false;

    public void OnPointerScroll(PointerEvent pointer, Vector2 notches)
    {
        var way = _isVertical ? new Vector2(notches.X, -notches.Y) : new Vector2(notches.X - notches.Y, 0);
        Jump(Clamp(Offset + way * _sensitivity));
    }

    /// <summary>True if the content scrolls along this direction.</summary>
    internal bool Follows(Point step) => step.Y != 0 ? _isVertical : _isHorizontal;

    /// <summary>Scrolls half a window in the direction of a step; false at the end.</summary>
    internal bool TakeStep(Point step)
    {
        var before = Offset;
        Jump(Clamp(before + new Vector2(step.X, -step.Y) * Window.Size / 2));
        return Offset != before;
    }

    /// <summary>Scrolls as little as needed to show all of a rectangle of the content.</summary>
    public void Show(RectTransform part)
    {
        var (room, window) = (Window.Area, Window);
        var (min, max) = (window.FromWorld(part.ToWorld(part.Area.Min)), window.FromWorld(part.ToWorld(part.Area.Max)));
        var way = new Vector2(
            Math.Max(0, max.X - room.Right) - Math.Max(0, room.Left - min.X),
            Math.Max(0, room.Bottom - min.Y) - Math.Max(0, max.Y - room.Top));
        if (way != Vector2.Zero)
            Jump(Clamp(Offset + way));
    }

    protected override void OnCreated()
    {
        _verticalBar?.Changed.Subscribe(value => VerticalPosition = value).AddTo(this);
        _horizontalBar?.Changed.Subscribe(value => HorizontalPosition = value).AddTo(this);
    }

    protected override void OnEnabled()
    {
        Stop();
        _before = Offset;
    }

    protected override void OnDisabled() => _isDragged = false;

    protected override void OnLateUpdate()
    {
        var seconds = Time.UnscaledDelta;
        if (_isDragged && seconds > 0)
            _velocity = Vector2.Lerp(_velocity, (Offset - _before) / seconds, Math.Min(1, seconds * 10));
        else if (!_isDragged)
            MoveTo(Coast(Offset, seconds));
        _before = Offset;
        Announce();
    }

    private Vector2 Coast(Vector2 offset, float seconds)
    {
        var hidden = Hidden;
        return new Vector2(
            Coast(offset.X, hidden.X, ref _velocity.X, seconds),
            Coast(offset.Y, hidden.Y, ref _velocity.Y, seconds));
    }

    private float Coast(float offset, float hidden, ref float velocity, float seconds)
    {
        var inside = Math.Clamp(offset, 0, hidden);
        var beyond = offset - inside;
        velocity *= MathF.Exp(-seconds * (beyond == 0 ? Friction : Spring));
        if (Math.Abs(velocity) < LeastSpeed)
            velocity = 0;

        if (_movement == ScrollMovement.Elastic)
        {
            beyond *= MathF.Exp(-seconds * Spring);
            return inside + (Math.Abs(beyond) < 0.5f ? 0 : beyond) + velocity * seconds;
        }

        var moved = inside + velocity * seconds;
        if (moved < 0 || moved > hidden)
            velocity = 0;
        return Math.Clamp(moved, 0, hidden);
    }

    private void Jump(Vector2 offset)
    {
        Stop();
        _pulled = offset;
        MoveTo(offset);
    }

    private void MoveTo(Vector2 offset)
    {
        var way = offset - Offset;
        way = new Vector2(_isHorizontal ? -way.X : 0, _isVertical ? way.Y : 0);
        if (way.Length() < LeastWay)
            return;

        _content.LocalPosition += way;
        Announce();
    }

    private void Announce()
    {
        var now = (new Vector2(HorizontalPosition, VerticalPosition), Hidden);
        if (_announced == now)
            return;

        _announced = now;
        ShowBar(_verticalBar, VerticalPosition, Window.Size.Y, _content.Size.Y);
        ShowBar(_horizontalBar, HorizontalPosition, Window.Size.X, _content.Size.X);
        _moved.SetValue(now.Item1, forceNotify: true);
    }

    private static void ShowBar(ScrollBar? bar, float position, float seen, float whole)
    {
        if (bar == null)
            return;

        bar.Show(position, whole > seen ? seen / whole : 1);
        bar.Object.SetActive(whole > seen);
    }

    private Vector2 Clamp(Vector2 offset) => Vector2.Clamp(offset, Vector2.Zero, Hidden);

    /// <summary>The overscroll for a drag past the edge: resistance grows with distance, and the result stays below the window's size.</summary>
    private Vector2 Resist(Vector2 beyond) => new(Resist(beyond.X, Window.Size.X), Resist(beyond.Y, Window.Size.Y));

    private static float Resist(float beyond, float size) => beyond * size / (Math.Abs(beyond) + size * 2 + 1);
}
