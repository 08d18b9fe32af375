namespace Engine2D;

/// <summary>
/// One way to trigger an action. Its path names a control, or the four keys for up, left, down and right, separated by
/// commas as in "Keyboard/w,a,s,d".
/// </summary>
public sealed class InputBinding
{
    private string? _override;

    private InputBinding(string path) => DefaultPath = path;

    public string DefaultPath { get; }

    /// <summary>The scheme of the device that the binding belongs to, one of <see cref="InputScheme"/>.</summary>
    public string Scheme => ControlPath.SchemeOf(DefaultPath);

    /// <summary>The path that the player chose in place of the default one, or null.</summary>
    public string? Override
    {
        get => _override;
        set
        {
            _override = value == DefaultPath ? null : value;
            Input.ControlsChanged();
        }
    }

    /// <summary>The effective path: the override if there is one, otherwise the default.</summary>
    public string Path => _override ?? DefaultPath;

    /// <summary>The display name of the bound control.</summary>
    public string DisplayText => ControlPath.DisplayName(Path);

    /// <summary>Creates a binding from a path. Throws <see cref="FormatException"/> if the path is invalid.</summary>
    public static InputBinding Parse(string path) =>
        ControlPath.Fault(path) is { } fault ? throw new FormatException(fault) : new InputBinding(path);
}
