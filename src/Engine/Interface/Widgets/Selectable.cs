namespace Engine2D;

/// <summary>How the selection comes to a widget when it moves by keys or a gamepad.</summary>
public enum KeyReach
{
    Full,

    /// <summary>By a direction: keys begin elsewhere if they can, as with buttons that leave.</summary>
    NotFirst,

    /// <summary>Never: for large areas that take a click, where keys have their own way to do the same.</summary>
    None,
}

/// <summary>
/// What the player can press, with mouse, finger, keys and gamepad alike. Its look follows its state: a face for each,
/// a label that goes down with the pressed face, and something to show while it is the chosen one.
/// </summary>
public abstract class Selectable : Component, IPointerDown
{
    /// <summary>The time, in seconds, for which a pressed face is seen at least.</summary>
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

    /// <summary>The widget's own switch; a disabled widget still keeps the pointer from what lies behind it.</summary>
    public bool Interactable
    {
        get => _interactable;
        set => _interactable = value;
    }

    public KeyReach KeyReach => _keyReach;

    /// <summary>True when the player can use it now: enabled itself and by all groups that it lies in.</summary>
    public bool IsInteractable => IsRunning && _interactable && AreGroupsInteractable();

    /// <summary>What shows that it is the chosen one, beside its face.</summary>
    internal RectTransform? Mark => _highlight?.Rect;

    /// <summary>The face at rest.</summary>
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

    /// <summary>Brings the look in line with the state; before each layout.</summary>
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
