namespace Engine2D;

/// <summary>
/// A device-independent action of the player: walk, interact, go back. It only fires while enabled. A button that was already
/// down when the action was enabled does not count until it is pressed again.
/// </summary>
public sealed class InputAction : DataAsset
{
    [Authored] private ActionKind _kind;
    [Authored] private bool _performsOnRelease;
    [Authored] private List<InputBinding> _bindings = [];

    private readonly InputAction? _original;
    private readonly ActionStream _started = new(), _performed = new(), _cancelled = new();
    private readonly List<ActionEvent> _news = [];
    private ActionControls? _controls;
    private InputControl? _pressedBy;
    private long _pressedIn = -1, _releasedIn = -1, _performedIn = -1;
    private bool _wasEnabled;

    public InputAction() { }

    public InputAction(ActionKind kind) => _kind = kind;

    /// <summary>A copy that shares the original's bindings, but has its own enabled state and subscribers.</summary>
    internal InputAction(InputAction original)
    {
        (_original, _kind, _performsOnRelease) = (original, original._kind, original._performsOnRelease);
        Id = original.Id;
    }

    public ActionKind Kind => _kind;

    public bool IsEnabled { get; private set; }

    public IReadOnlyList<InputBinding> Bindings => _original?._bindings ?? _bindings;

    /// <summary>The controls of all connected devices that trigger the action, in the order of its bindings.</summary>
    public IReadOnlyList<InputControl> Controls => Resolved.All;

    /// <summary>The direction, at most 1 long for sticks and keys; for a button, how far it is pressed in x.</summary>
    public Vector2 Value { get; private set; }

    public bool IsPressed { get; private set; }

    public bool PressedThisFrame => _pressedIn == Time.Frame && !IsUsedUp;

    public bool ReleasedThisFrame => _releasedIn == Time.Frame;

    public bool PerformedThisFrame => _performedIn == Time.Frame && !IsUsedUp;

    /// <summary>Emits when a button goes down, or a direction leaves its rest position.</summary>
    public Observable<ActionEvent> Started => _started;

    /// <summary>Emits when a button goes down (or up, if the action performs on release); for a direction, every frame until it is at rest.</summary>
    public Observable<ActionEvent> Performed => _performed;

    /// <summary>Emits when a button goes up, a direction returns to rest, or the action is disabled while active.</summary>
    public Observable<ActionEvent> Cancelled => _cancelled;

    private bool IsUsedUp => _pressedBy is { IsUsedUp: true };

    private ActionControls Resolved => _controls is { IsCurrent: true } ? _controls : _controls = new ActionControls(Bindings);

    /// <summary>The display names of the bindings in a scheme, or in all schemes: "E | Enter". Empty if nothing is bound.</summary>
    public string DisplayText(string scheme = "") =>
        string.Join(" | ", Bindings.Where(binding => scheme.Length == 0 || binding.Scheme == scheme).Select(binding => binding.DisplayText));

    /// <summary>Adds a binding; returns the action itself.</summary>
    public InputAction Bind(string path)
    {
        _bindings.Add(InputBinding.Parse(path));
        Input.ControlsChanged();
        return this;
    }

    /// <summary>Call this after acting on the current press, so that no other action or widget acts on it too.</summary>
    public void UseUp() => _pressedBy?.UseUp();

    /// <summary>Restores the default bindings.</summary>
    public void RemoveOverrides()
    {
        foreach (var binding in Bindings)
            binding.Override = null;
    }

    public void Enable()
    {
        if (IsEnabled)
            return;

        IsEnabled = true;
        Input.Listen(this);
    }

    public void Disable()
    {
        if (!IsEnabled)
            return;

        IsEnabled = false;
        Input.StopListening(this);
        _news.Clear();
        if (IsPressed)
            _cancelled.Publish(End(null));
    }

    /// <summary>Keeps the enabled state after the action's file is reloaded.</summary>
    protected override void OnLoaded()
    {
        Input.ControlsChanged();
        if (_wasEnabled)
            Enable();
    }

    protected override void OnUnloaded()
    {
        _wasEnabled = IsEnabled;
        Disable();
    }

    /// <summary>Reads the action's state from the devices, and stores its events until <see cref="Announce"/>.</summary>
    internal void Update()
    {
        if (_kind == ActionKind.Button)
            UpdateButton();
        else
            UpdateDirection();
    }

    internal void Announce()
    {
        for (var i = 0; i < _news.Count; i++)
            (_news[i].Phase switch
            {
                ActionPhase.Started => _started,
                ActionPhase.Performed => _performed,
                _ => _cancelled,
            }).Publish(_news[i]);
        _news.Clear();
    }

    private void UpdateButton()
    {
        InputControl? pressed = null, held = null;
        foreach (var control in Resolved.All)
            if (control.PressedThisFrame)
                pressed ??= control;
            else if (control is { IsPressed: true, IsText: false })
                held ??= control;
        if (Rebinding.IsListening)
            pressed = null;

        // A new press counts even while another control of the action is held.
        if (IsPressed && (held == null || pressed != null))
        {
            if (_performsOnRelease && held == null)
                Perform(null, Value);
            _news.Add(End(null));
        }

        if (pressed != null)
        {
            Begin(pressed, pressed.Value);
            if (!_performsOnRelease)
                Perform(pressed, Value);
        }

        if (IsPressed)
            Value = (pressed ?? held)!.Value;
    }

    private void UpdateDirection()
    {
        var (value, control) = Rebinding.IsListening ? default : Resolved.Direction();
        if (value == Vector2.Zero)
        {
            if (IsPressed)
                _news.Add(End(control));
            return;
        }

        if (!IsPressed)
            Begin(control, value);
        Value = value;
        Perform(control, value);
    }

    private void Begin(InputControl? control, Vector2 value)
    {
        (IsPressed, Value, _pressedIn, _pressedBy) = (true, value, Time.Frame, control);
        _news.Add(new ActionEvent(this, ActionPhase.Started, control, value));
    }

    private void Perform(InputControl? control, Vector2 value)
    {
        _performedIn = Time.Frame;
        _news.Add(new ActionEvent(this, ActionPhase.Performed, control, value));
    }

    private ActionEvent End(InputControl? control)
    {
        (IsPressed, Value, _releasedIn) = (false, Vector2.Zero, Time.Frame);
        return new ActionEvent(this, ActionPhase.Cancelled, control, Vector2.Zero);
    }
}

public enum ActionKind
{
    Button,
    Direction,
}

public enum ActionPhase
{
    Started,
    Performed,
    Cancelled,
}

/// <summary>An event of an action, with the control that caused it.</summary>
public readonly record struct ActionEvent(InputAction Action, ActionPhase Phase, InputControl? Control, Vector2 Value)
{
    /// <summary>True if another action or widget has already acted on this press.</summary>
    internal bool IsUsedUp => Phase != ActionPhase.Cancelled && Control is { IsUsedUp: true };

    /// <summary>Call this after acting on the press, so that no other action or widget acts on it too.</summary>
    public void UseUp() => Control?.UseUp();
}
