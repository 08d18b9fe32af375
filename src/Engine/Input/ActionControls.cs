/*
 * Resolves bindings once, in the constructor, against the devices connected at that time. A path
 * with one name gives a whole control, whose own value is a direction; a comma-separated path
 * gives parts that each push one way. Direction combines both kinds at each call, while the lists
 * stay as they were, so a new instance is needed once IsCurrent is false.
 */
namespace Engine2D;

/// <summary>The controls that an action's bindings resolve to. Valid until a device or a binding changes.</summary>
internal sealed class ActionControls
{
    private readonly int _version = Input.ControlsVersion;
    private readonly List<InputControl> _whole = [];
    private readonly List<(InputControl Control, Vector2 Direction)> _parts = [];

    public ActionControls(IReadOnlyList<InputBinding> bindings)
    {
        foreach (var binding in bindings)
            foreach (var device in Input.Devices)
                if (ControlPath.DeviceOf(binding.Path) == device.Kind)
                    Add(device, ControlPath.ControlOf(binding.Path));
    }

    public bool IsCurrent => _version == Input.ControlsVersion;

    public List<InputControl> All { get; } = [];

    /// <summary>The strongest direction of all sticks and key groups, and the control that gives it.</summary>
    public (Vector2 Value, InputControl? Control) Direction()
    {
        var (keys, strongest) = (Vector2.Zero, default(InputControl));
        foreach (var (control, direction) in _parts)
        {
            if (!control.IsPressed || control.IsText)
                continue;

            // Opposite keys cancel out, but the last pressed one is still returned as the control,
            // beside a zero value.
            keys += direction;
            strongest = control;
        }

        // Signs keep two keys for the same direction from counting twice: a sum of (2, 1) becomes
        // (1, 1), then about (0.71, 0.71), so diagonals are no longer than straight directions.
        var value = new Vector2(Math.Sign(keys.X), Math.Sign(keys.Y));
        if (value != Vector2.Zero)
            value.Normalize();
        // A stick must be strictly longer to win, so one tilted to 0.5 loses to a held key.
        foreach (var control in _whole)
            if (control.Value.LengthSquared() > value.LengthSquared())
                (value, strongest) = (control.Value, control);

        return (value, strongest);
    }

    private void Add(InputDevice device, string names)
    {
        if (!names.Contains(','))
        {
            if (device.Find(names) is not { } control)
                return;

            All.Add(control);
            _whole.Add(control);
            return;
        }

        var parts = names.Split(',');
        ReadOnlySpan<Vector2> directions = [Vector2.UnitY, -Vector2.UnitX, -Vector2.UnitY, Vector2.UnitX];
        // A name's position sets its direction, so a part the device lacks is skipped without
        // shifting the others.
        for (var i = 0; i < parts.Length; i++)
            if (device.Find(parts[i]) is { } part)
            {
                All.Add(part);
                _parts.Add((part, directions[i]));
            }
    }
}
