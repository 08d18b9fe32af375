using System.Globalization;
using System.Text.RegularExpressions;

namespace Engine2D;

/// <summary>
/// Paths by which bindings name controls: the kind of device, a slash, the control, as in "Keyboard/space" or "Gamepad/dpad/up".
/// The kind alone matches all controls of the device.
/// </summary>
public static partial class ControlPath
{
    private static readonly Dictionary<string, string> Signs = new()
    {
        ["semicolon"] = ";",
        ["equal"] = "=",
        ["comma"] = ",",
        ["minus"] = "-",
        ["period"] = ".",
        ["slash"] = "/",
        ["backquote"] = "`",
        ["leftBracket"] = "[",
        ["backslash"] = "\\",
        ["rightBracket"] = "]",
        ["quote"] = "'",
    };

    private static readonly Dictionary<string, string> XboxButtons = new() { ["south"] = "A", ["east"] = "B", ["west"] = "X", ["north"] = "Y" };
    private static readonly Dictionary<string, string> SwitchButtons = new() { ["south"] = "B", ["east"] = "A", ["west"] = "Y", ["north"] = "X" };
    private static readonly Dictionary<string, string> DualShockButtons = new() { ["south"] = "Cross", ["east"] = "Circle", ["west"] = "Square", ["north"] = "Triangle" };

    /// <summary>One device of each kind, to validate paths while no real device is connected.</summary>
    private static readonly InputDevice[] Examples = [new Keyboard(), new Mouse(), new Gamepad(), new Touchscreen()];

    /// <summary>"Gamepad" of "Gamepad/dpad/up".</summary>
    public static string DeviceOf(string path) => path.Split('/', 2)[0];

    /// <summary>"dpad/up" of "Gamepad/dpad/up"; empty when the path names only a device.</summary>
    public static string ControlOf(string path) => path.IndexOf('/') is >= 0 and var slash ? path[(slash + 1)..] : "";

    /// <summary>The control scheme of the path's device; empty for an unknown device.</summary>
    public static string SchemeOf(string path) => Example(path)?.Scheme ?? "";

    /// <summary>True when the path names the control, its stick or its whole device.</summary>
    public static bool Matches(string path, InputControl control) =>
        DeviceOf(path) == control.Device.Kind
        && (ControlOf(path) is "" || ControlOf(path) == control.Name || control.Name.StartsWith(ControlOf(path) + "/", StringComparison.Ordinal));

    /// <summary>True when both paths name the same control, or one names a direction of the other's stick.</summary>
    public static bool Overlap(string one, string other)
    {
        return DeviceOf(one) == DeviceOf(other)
            && ControlOf(one).Split(',').Any(a => ControlOf(other).Split(',').Any(b => IsPartOf(a, b) || IsPartOf(b, a)));

        static bool IsPartOf(string part, string whole) => part == whole || part.StartsWith(whole + "/", StringComparison.Ordinal);
    }

    /// <summary>The control's display name on the current device, without the device's name.</summary>
    public static string DisplayName(string path) => DisplayName(path, Input.Gamepad);

    internal static string DisplayName(string path, InputDevice? device) =>
        string.Join('/', ControlOf(path).Split(',').Select(name => DeviceOf(path) switch
        {
            nameof(Keyboard) => Signs.GetValueOrDefault(name) ?? Words(name.Replace("digit", "")),
            nameof(Gamepad) => ButtonsOf(device).GetValueOrDefault(name) ?? Words(name),
            _ => Words(name),
        }));

    /// <summary>The error message for an invalid path; null if it is valid.</summary>
    internal static string? Fault(string path)
    {
        if (Example(path) is not { } device)
            return $"\"{path}\" names no kind of device{Spelling.Suggest(DeviceOf(path), Examples.Select(example => example.Kind))}";

        var names = ControlOf(path).Split(',');
        if (names.Length is not (1 or 4))
            return $"\"{path}\" has {names.Length} controls; a direction has four: up, left, down and right.";

        var unknown = names.FirstOrDefault(name => device.Find(name) == null);
        return unknown == null
            ? null
            : $"A {device.Kind} has no \"{unknown}\"{Spelling.Suggest(unknown, device.Controls.Select(control => control.Name))}";
    }

    /// <summary>The name of a key in paths: "leftShift", "a", "digit1".</summary>
    internal static string NameOf(Key key)
    {
        var name = key.ToString();
        return char.ToLowerInvariant(name[0]) + name[1..];
    }

    private static InputDevice? Example(string path) => Array.Find(Examples, device => device.Kind == DeviceOf(path));

    private static Dictionary<string, string> ButtonsOf(InputDevice? device) => (device as Gamepad)?.Family switch
    {
        GamepadFamily.DualShock => DualShockButtons,
        GamepadFamily.Switch => SwitchButtons,
        _ => XboxButtons,
    };

    /// <summary>"leftShift" becomes "Left Shift", "numPad1" "Num Pad 1", "f2" "F2".</summary>
    private static string Words(string name) =>
        CultureInfo.InvariantCulture.TextInfo.ToTitleCase(WordStart().Replace(name, " "));

    [GeneratedRegex("/|(?<=[a-z])(?=[A-Z])|(?<=[a-z]{2})(?=[0-9])")]
    private static partial Regex WordStart();
}
