namespace Engine2D;

/// <summary>
/// One way to trigger an action. Its path names a control, or the four keys for up, left, down and right, separated by
/// commas as in "Keyboard/w,a,s,d".
/// </summary>
public sealed class InputBinding(string scheme, string defaultPath)
{
    private string? _override;

    /// <summary>One of <see cref="InputScheme"/>, or empty when the binding belongs to none.</summary>
    public string Scheme => scheme;

    public string DefaultPath => defaultPath;

    /// <summary>The control that the player chose in place of the default one, or null.</summary>
    public string? Override
    {
        get => _override;
        set
        {
            _override = value == defaultPath ? null : value;
            Input.ControlsChanged();
        }
    }

    /// <summary>The path in force.</summary>
    public string Path => _override ?? defaultPath;

    /// <summary>What the player reads on the control.</summary>
    public string DisplayText => ControlPath.DisplayName(Path);
}
