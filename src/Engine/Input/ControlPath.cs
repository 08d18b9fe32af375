using System.Globalization;
using System.Text.RegularExpressions;

namespace Engine2D;

/// <summary>
/// The way bindings name controls: the kind of device, a slash, the control, as in "Keyboard/space" or "Gamepad/dpad/up".
/// The kind alone stands for all controls of the device.
/// </summary>
public static partial class ControlPath
{
    /// <summary>"Gamepad" of "Gamepad/dpad/up".</summary>
    public static string DeviceOf(string path) => path.Split('/', 2)[0];

    /// <summary>"dpad/up" of "Gamepad/dpad/up"; empty when the path names only a device.</summary>
    public static string ControlOf(string path) => path.IndexOf('/') is >= 0 and var slash ? path[(slash + 1)..] : "";

    public static bool Matches(string path, InputControl control) =>
        (DeviceOf(path) == control.Device.Kind || DeviceOf(path) == control.Device.Name)
        && (ControlOf(path) is "" || ControlOf(path) == control.Name || control.Name.StartsWith(ControlOf(path) + "/"));

    /// <summary>What the player reads on the device at hand, without the device's own name.</summary>
    public static string DisplayName(string path) => DisplayName(path, Input.Gamepad);

    internal static string DisplayName(string path, InputDevice? device)
    {
        var name = ControlOf(path);
        if (DeviceOf(path) == nameof(Keyboard))
            return Signs.GetValueOrDefault(name) ?? Words(name.Replace("digit", ""));

        var family = (device as Gamepad)?.Family ?? GamepadFamily.Other;
        return (family switch
        {
            GamepadFamily.DualShock => DualShockButtons,
            GamepadFamily.Switch => SwitchButtons,
            _ => XboxButtons,
        }).GetValueOrDefault(name) ?? Words(name);
    }

    /// <summary>The name of a key in paths: "leftShift", "a", "digit1".</summary>
    internal static string NameOf(Key key)
    {
        var name = key.ToString();
        return char.ToLowerInvariant(name[0]) + name[1..];
    }

    private static readonly Dictionary<string, string> Signs = new()
    {
        ["semicolon"] = ";", ["equal"] = "=", ["comma"] = ",", ["minus"] = "-", ["period"] = ".", ["slash"] = "/", ["backquote"] = "`",
        ["leftBracket"] = "[", ["backslash"] = "\\", ["rightBracket"] = "]", ["quote"] = "'",
    };

    private static readonly Dictionary<string, string> XboxButtons = new() { ["south"] = "A", ["east"] = "B", ["west"] = "X", ["north"] = "Y" };
    private static readonly Dictionary<string, string> SwitchButtons = new() { ["south"] = "B", ["east"] = "A", ["west"] = "Y", ["north"] = "X" };
    private static readonly Dictionary<string, string> DualShockButtons = new() { ["south"] = "Cross", ["east"] = "Circle", ["west"] = "Square", ["north"] = "Triangle" };

    /// <summary>"leftShift" becomes "Left Shift", "dpad/up" "Dpad Up".</summary>
    private static string Words(string name) =>
        CultureInfo.InvariantCulture.TextInfo.ToTitleCase(WordStart().Replace(name, " "));

    [GeneratedRegex("/|(?<=[a-z])(?=[A-Z0-9])")]
    private static partial Regex WordStart();
}
