namespace Engine2D;

/// <summary>How keyboard and gamepad navigation can reach a widget.</summary>
public enum KeyReach
{
    Full,

    /// <summary>Reachable, but keys never begin there by themselves. For exit buttons, and what loses something.</summary>
    NotFirst,

    /// <summary>Not reachable. For large click areas whose action has its own key.</summary>
    None,

    /// <summary>Reachable, and keys begin there wherever it stands. For what most players want next.</summary>
    First,

    /// <summary>
    /// Reachable, and taken by the submit key while nothing is selected. Keys also go on there when the selected widget has gone. For the
    /// main button of a screen.
    /// </summary>
    Main,
}

/// <summary>
/// Base of the widgets that the player can press with mouse, finger, keys or gamepad. It has a sprite for each state, a label
/// that moves down while it is pressed, and a highlight shown while it is selected.
/// </summary>
public abstract class Selectable : Component, IPointerDown
{
    /// <summary>The minimum time, in seconds, for which the pressed sprite is shown.</summary>
    private const double ShortestPress = 0.08;

    [Authored] private bool _interactable = true;
    [Authored] private KeyReach _keyReach;
    [Authored] private Image? _face;
    [Authored] private Sprite? _highlightedFace;
    [Authored] private Sprite? _pressedFace;
    [Authored] private Sprite? _disabledFace;
    [Authored] private RectTransform? _label;
    [Authored] private float _labelDrop = 6;
    [Authored] private SceneObject? _highlight;
    [Authored] private Selectable? _left;
    [Authored] private Selectable? _right;
    [Authored] private Selectable? _up;
    [Authored] private Selectable? _down;

    private Sprite? _normalFace;
    private bool _knowsFace;
    private double _pressedUntil = double.NegativeInfinity;
    private bool _labelIsDown;

    /// <summary>The widget's own flag. A disabled widget still blocks the pointer from what is behind it.</summary>
    public bool Interactable
    {
        get => _interactable;
        set => _interactable = value;
    }

    public KeyReach KeyReach
    {
        get => _keyReach;
        set => _keyReach = value;
    }

    /// <summary>True if the widget is running and interactable, and so are all its parent groups.</summary>
    public bool IsInteractable => IsRunning && _interactable && AreGroupsInteractable();

    /// <summary>The rectangle of its highlight object, if it has one.</summary>
    internal RectTransform? Mark => _highlight?.Rect;

    /// <summary>The sprite of the normal state.</summary>
    private protected virtual Sprite? NormalFace => _normalFace;

    public virtual void OnPointerDown(PointerEvent pointer) => ShowPress();

    /// <summary>The widget that an author chose for this direction, if the player can use it.</summary>
    internal Selectable? Neighbour(Point step)
    {
        var neighbour = step.X < 0 ? _left : step.X > 0 ? _right : step.Y > 0 ? _up : _down;
        return neighbour is { IsInteractable: true } ? neighbour : null;
    }

    /// <summary>True when a direction changes the widget itself, as with a slider, and not the selection.</summary>
    internal virtual bool TakesStep(Point step) => false;

    /// <summary>Updates the visuals to match the state. Called before each layout.</summary>
    internal void ShowState()
    {
        var isUsable = IsInteractable;
        var isPressed = isUsable && (Time.Unscaled < _pressedUntil || IsHeldDown());
        var isHighlighted = isUsable && Focus.Highlighted == this;
        ShowFace(!isUsable ? _disabledFace : isPressed ? _pressedFace : isHighlighted ? _highlightedFace : null);
        DropLabel(isPressed && _pressedFace != null);
        _highlight?.SetActive(isHighlighted);
    }

    private protected void ShowPress() => _pressedUntil = Time.Unscaled + ShortestPress;

    protected override void OnDisabled() => _pressedUntil = double.NegativeInfinity;

    private bool IsHeldDown()
    {
        if (PointerEvents.Pressed != Object)
            return false;

        for (var over = PointerEvents.Over; over != null; over = over.Parent)
            if (over == Object)
                return true;

        return false;
    }

    private bool AreGroupsInteractable()
    {
        for (var at = Object; at != null; at = at.Parent)
        {
            var components = at.Components;
            for (var i = 0; i < components.Count; i++)
                if (components[i] is CanvasGroup { IsRunning: true, Interactable: false })
                    return false;
        }

        return true;
    }

    private void ShowFace(Sprite? face)
    {
        if (!_knowsFace)
        {
            _knowsFace = true;
            _face ??= this.Get<Image>();
            _normalFace = _face?.Sprite;
        }

        if (_face != null)
            _face.Sprite = face ?? NormalFace;
    }

    private void DropLabel(bool isDown)
    {
        if (_label == null || _labelIsDown == isDown)
            return;

        _labelIsDown = isDown;
        _label.AnchoredPosition += new Vector2(0, isDown ? -_labelDrop : _labelDrop);
    }
}
