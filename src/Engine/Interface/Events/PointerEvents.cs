namespace Engine2D;

/// <summary>Hit-tests the pointer against the interface as it was last drawn, and dispatches pointer events.</summary>
public static class PointerEvents
{
    /// <summary>How far the pointer moves, in canvas units, before a press becomes a drag.</summary>
    private const float DragDistance = 10;

    /// <summary>The longest time between the presses of a double click, in seconds.</summary>
    private const double DoubleClickTime = 0.4;

    private static readonly List<SceneObject> Entered = [];
    private static readonly List<SceneObject> NowOver = [];
    private static Vector2 _position;
    private static Vector2 _movement;
    private static Vector2 _pressPosition;
    private static double _pressTime = double.NegativeInfinity;
    private static SceneObject? _over;
    private static SceneObject? _pressed;
    private static SceneObject? _lastPressed;
    private static SceneObject? _clicked;
    private static SceneObject? _dragged;
    private static bool _dragBegan;
    private static bool _knowsPlace;

    /// <summary>The topmost interface object under the pointer.</summary>
    public static SceneObject? Over => _over.Exists() ? _over : null;

    /// <summary>The object that received the pointer-down event and will receive the pointer-up.</summary>
    public static SceneObject? Pressed => _pressed.Exists() ? _pressed : null;

    /// <summary>The object that is being dragged.</summary>
    public static SceneObject? Dragged => _dragBegan && _dragged.Exists() ? _dragged : null;

    /// <summary>True during the second click of a double click. What the first has chosen, that one shouldn't take back.</summary>
    public static bool IsDoubleClick { get; private set; }

    internal static void Publish()
    {
        var button = Pointer.Primary;
        if (Pointer.Device is Touchscreen && !button.IsPressed && !button.ReleasedThisFrame)
            SetOver(null);
        else
            Move(Pointer.Position);
        Pointer.IsOverInterface = Over != null;

        if (Pointer.Scroll != Vector2.Zero)
            Scroll(Pointer.Scroll);
        if (button.PressedThisFrame)
        {
            IsDoubleClick = Time.Unscaled - _pressTime < DoubleClickTime && !IsFarFromPress();
            if (Focus.IgnoresClick(IsDoubleClick ? _pressTime : null) || IsDoubleClick && _lastPressed != FindPressed())
                button.UseUp();
            else
                Press();
        }

        if (button.ReleasedThisFrame)
            Release();

        Focus.Publish(pointerMoved: HasMoved(), pointerPressed: button.PressedThisFrame);
    }

    internal static void Reset()
    {
        Focus.Reset();
        Entered.Clear();
        _over = null;
        (_position, _movement, _pressPosition) = (default, default, default);
        (_pressed, _lastPressed, _clicked, _dragged, _dragBegan) = (null, null, null, null, false);
        _pressTime = double.NegativeInfinity;
        _knowsPlace = false;
    }

    /// <summary>The first movement, which a window reports when it opens under the cursor, doesn't take the selection from anything.</summary>
    private static bool HasMoved()
    {
        var hasMoved = _movement != Vector2.Zero;
        var counts = hasMoved && (_knowsPlace || Focus.Selected == null);
        _knowsPlace |= hasMoved;
        return counts;
    }

    /// <summary>Updates what the pointer is over. Also runs when the pointer is still, because objects move too.</summary>
    private static void Move(Vector2 position)
    {
        _movement = position - _position;
        _position = position;
        SetOver(Canvas.FindTopmost(position));
        if (_movement == Vector2.Zero)
            return;

        Send<IPointerMove>(EventReceivers.Find<IPointerMove>(_over), static (handler, pointer) => handler.OnPointerMove(pointer));
        Drag();
    }

    private static void Press()
    {
        (_pressPosition, _pressTime) = (_position, Time.Unscaled);
        _clicked = EventReceivers.Find<IPointerClick>(_over);
        _pressed = _lastPressed = FindPressed();
        _dragged = FindDraggable(_over);
        _dragBegan = false;
        _dragged?.Get<ScrollView>()?.Stop();
        Focus.SelectPressed(_over);
        Send<IPointerDown>(_pressed, static (handler, pointer) => handler.OnPointerDown(pointer));
    }

    private static SceneObject? FindPressed() => EventReceivers.Find<IPointerDown>(_over) ?? EventReceivers.Find<IPointerClick>(_over);

    private static bool IsFarFromPress() => Vector2.Distance(_position, _pressPosition) >= DragDistance * Screen.InterfaceScale / 2;

    /// <summary>Finds the targets first, because pointer-up handlers may change what is under the pointer.</summary>
    private static void Release()
    {
        var over = Canvas.FindTopmost(_position);
        var clicked = EventReceivers.Find<IPointerClick>(over);
        var dropTarget = EventReceivers.Find<IDrop>(over);

        ReleasePressed();
        if (clicked != null && clicked == _clicked)
            Send<IPointerClick>(clicked, static (handler, pointer) => handler.OnPointerClick(pointer));

        if (_dragBegan)
        {
            Send<IDrop>(dropTarget, static (handler, pointer) => handler.OnDrop(pointer));
            Send<IEndDrag>(_dragged, static (handler, pointer) => handler.OnEndDrag(pointer), evenIfOff: true);
        }

        (_clicked, _dragged, _dragBegan) = (null, null, false);
        IsDoubleClick = false;
    }

    private static void Scroll(Vector2 notches) => EventReceivers.Send<IPointerScroll, (PointerEvent Pointer, Vector2 Notches)>(
        EventReceivers.Find<IPointerScroll>(_over),
        (Now, notches),
        static (handler, scroll) => handler.OnPointerScroll(scroll.Pointer, scroll.Notches));

    private static PointerEvent Now => new()
    {
        Position = _position,
        Movement = _movement,
        PressPosition = _pressPosition,
        Over = Over,
        Pressed = Pressed,
        Dragged = Dragged,
    };

    private static void Drag()
    {
        if (!_dragged.Exists())
            return;

        if (!_dragBegan && EventReceivers.Handles<IBeginDrag>(_dragged))
        {
            if (!IsFarFromPress())
                return;

            if (_pressed != _dragged)
                ReleasePressed();
            _clicked = null;
            // The press after a drag is no second click.
            (_dragBegan, _pressTime) = (true, double.NegativeInfinity);
            Send<IBeginDrag>(_dragged, static (handler, pointer) => handler.OnBeginDrag(pointer));
        }

        Send<IDrag>(_dragged, static (handler, pointer) => handler.OnDrag(pointer));
    }

    private static void ReleasePressed()
    {
        var pressed = _pressed;
        Send<IPointerUp>(pressed, static (handler, pointer) => handler.OnPointerUp(pointer), evenIfOff: true);
        _pressed = null;
    }

    private static SceneObject? FindDraggable(SceneObject? from)
    {
        for (var at = from; at != null; at = at.Parent)
            if (EventReceivers.Handles<IBeginDrag>(at) || EventReceivers.Handles<IDrag>(at))
                return at;

        return null;
    }

    /// <summary>Sends exit events, innermost first, then enter events, outermost first.</summary>
    private static void SetOver(SceneObject? over)
    {
        if (_over == over && (over == null || Entered.Count > 0 && Entered[0] == over))
            return;

        _over = over;
        NowOver.Clear();
        for (var at = over; at != null; at = at.Parent)
            NowOver.Add(at);

        for (var i = 0; i < Entered.Count; i++)
        {
            var left = Entered[i];
            if (NowOver.Contains(left))
                continue;

            Entered.RemoveAt(i--);
            Send<IPointerExit>(left, static (handler, pointer) => handler.OnPointerExit(pointer));
        }

        for (var i = NowOver.Count - 1; i >= 0; i--)
        {
            var came = NowOver[i];
            if (Entered.Contains(came))
                continue;

            Entered.Insert(0, came);
            Send<IPointerEnter>(came, static (handler, pointer) => handler.OnPointerEnter(pointer));
        }
    }

    private static void Send<T>(SceneObject? receiver, Action<T, PointerEvent> tell, bool evenIfOff = false) where T : class
    {
        if (receiver != null)
            EventReceivers.Send(receiver, Now, tell, evenIfOff);
    }
}
