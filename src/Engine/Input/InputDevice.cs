namespace Engine2D;

/// <summary>A keyboard, mouse, gamepad or touch screen with its controls.</summary>
public abstract class InputDevice
{
    private readonly List<InputControl> _controls = [];
    private bool _isEnabled = true;

    /// <summary>The word that bindings begin with: "Keyboard", "Mouse", "Gamepad" or "Touchscreen".</summary>
    public string Kind => GetType().Name;

    /// <summary>The kind, with the family where there are several: "Gamepad", "XboxGamepad".</summary>
    public virtual string Name => Kind;

    /// <summary>The name reported by the device.</summary>
    public string DisplayName { get; init; } = "";

    /// <summary>False for devices made by the game, such as the virtual mouse.</summary>
    public bool IsNative { get; init; } = true;

    /// <summary>The name of the scheme that the player uses with this device.</summary>
    public abstract string Scheme { get; }

    public IReadOnlyList<InputControl> Controls => _controls;

    /// <summary>The time of the device's last input, in seconds of <see cref="Time.Unscaled"/>.</summary>
    public double LastUsed { get; internal set; } = double.NegativeInfinity;

    /// <summary>A disabled device stays in the list, but its input is ignored.</summary>
    public bool IsEnabled
    {
        get => _isEnabled;
        set
        {
            _isEnabled = value;
            if (!value)
                ReleaseAll();
        }
    }

    /// <summary>The control with that name, sticks' directions included.</summary>
    public InputControl? Find(string name)
    {
        foreach (var control in _controls)
            if (control.Name == name)
                return control;

        return null;
    }

    /// <summary>Releases all held controls in the next frame, so that whoever heard the press also hears the release.</summary>
    internal void ReleaseAll()
    {
        foreach (var control in _controls)
            if (control is { Parent: null, Kind: not ControlKind.Place } && control.Value != Vector2.Zero)
                Input.Feed(InputEvent.Move(control, Vector2.Zero));
    }

    private protected InputControl Add(string name, ControlKind kind = ControlKind.Button, Key key = Key.None)
    {
        var control = new InputControl(this, name, kind) { Key = key };
        _controls.Add(control);
        _controls.AddRange(control.Directions);
        return control;
    }
}
