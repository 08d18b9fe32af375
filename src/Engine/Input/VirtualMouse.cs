namespace Engine2D;

/// <summary>A simulated mouse, moved by actions, so that a gamepad can point and click.</summary>
public sealed class VirtualMouse : Component
{
    [Authored] private InputAction? _move, _primary, _secondary;

    /// <summary>While this is held, <see cref="_move"/> scrolls and the pointer stays.</summary>
    [Authored] private InputAction? _scrollModifier;
    [Authored] private SceneObject? _cursor;
    [Authored] private bool _movesSystemCursor;
    [Authored] private float _cursorSpeed = 400;
    [Authored] private float _scrollSpeed = 20;

    private Vector2 _shownPosition;

    public VirtualMouse() => Device = new Mouse { DisplayName = nameof(VirtualMouse), IsNative = false };

    /// <summary>Connected while the component runs. A disabled one neither moves nor clicks.</summary>
    public Mouse Device { get; }

    /// <summary>Pixels per second.</summary>
    public float CursorSpeed
    {
        get => _cursorSpeed;
        set => _cursorSpeed = value;
    }

    /// <summary>Wheel notches per second.</summary>
    public float ScrollSpeed
    {
        get => _scrollSpeed;
        set => _scrollSpeed = value;
    }

    /// <summary>True if the system cursor shows its position; otherwise an interface object does.</summary>
    public bool MovesSystemCursor => _movesSystemCursor;

    /// <summary>In pixels from the bottom left corner of the window, clamped to the window.</summary>
    public Vector2 Position
    {
        get => Device.Position.Value;
        set
        {
            Device.Position.Set(Inside(value));
            ShowPosition();
        }
    }

    /// <summary>Brings the pointer back after the window has become smaller.</summary>
    public void KeepInsideScreen()
    {
        if (Position != Inside(Position))
            Position = Position;
    }

    protected override void OnEnabled()
    {
        Input.Connect(Device);
        foreach (var action in (ReadOnlySpan<InputAction?>)[_move, _scrollModifier, _primary, _secondary])
            action?.Enable();
    }

    protected override void OnDisabled() => Input.Disconnect(Device);

    protected override void OnUpdate()
    {
        if (!Device.IsEnabled)
            return;

        // Both mice share the system cursor, so continue from where the real one left it.
        if (_movesSystemCursor && Pointer.Device == Input.Mouse && Input.Mouse.LastUsed > Device.LastUsed)
            Position = Input.Mouse.Position.Value;
        if (_move is { IsPressed: true })
            Input.Feed(_scrollModifier is { IsPressed: true }
                ? InputEvent.Move(Device.Scroll, _move.Value * ScrollSpeed * Time.UnscaledDelta)
                : InputEvent.Move(Device.Position, Inside(Position + _move.Value * CursorSpeed * Time.UnscaledDelta)));
        Press(Device.Primary, _primary);
        Press(Device.Secondary, _secondary);
        ShowPosition();
    }

    private static void Press(InputControl button, InputAction? action)
    {
        if (action is { PressedThisFrame: true })
            Input.Feed(InputEvent.Press(button));
        else if (action is { ReleasedThisFrame: true })
            Input.Feed(InputEvent.Release(button));
    }

    private static Vector2 Inside(Vector2 position) => Vector2.Clamp(position, Vector2.Zero, new Vector2(Screen.Width, Screen.Height));

    private void ShowPosition()
    {
        if (_cursor is { IsDestroyed: false })
            _cursor.Transform.Position = Position;
        if (_movesSystemCursor && Pointer.Device == Device && Position != _shownPosition)
            Cursor.Target = _shownPosition = Position;
    }
}
