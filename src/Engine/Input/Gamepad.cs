/*
 * Registers a gamepad's sticks and buttons as controls when it is constructed, and keeps each in a
 * property for direct access. The family is fixed at construction and changes only the device's
 * name, not its controls. FamilyOf derives a family from a display name for the caller to pass to
 * the constructor.
 */
namespace Engine2D;

/// <summary>A gamepad. Its face buttons are named by position, because their letters differ between makers.</summary>
public sealed class Gamepad : InputDevice
{
    public Gamepad(GamepadFamily family = GamepadFamily.Other)
    {
        Family = family;
        LeftStick = Add("leftStick", ControlKind.Stick);
        RightStick = Add("rightStick", ControlKind.Stick);
        // As a stick, the pad also gets four button controls, such as "dpad/up", which follow its
        // value.
        Cross = Add("dpad", ControlKind.Stick);
        South = Add("south");
        East = Add("east");
        West = Add("west");
        North = Add("north");
        LeftShoulder = Add("leftShoulder");
        RightShoulder = Add("rightShoulder");
        // Triggers are buttons with a partial value in x: they go down at 0.5 and up below 0.4.
        LeftTrigger = Add("leftTrigger");
        RightTrigger = Add("rightTrigger");
        LeftStickPress = Add("leftStickPress");
        RightStickPress = Add("rightStickPress");
        Start = Add("start");
        Select = Add("select");
    }

    public GamepadFamily Family { get; }

    /// <summary>
    /// An Xbox pad gives "XboxGamepad". Control paths use Kind instead, so they stay
    /// "Gamepad/south" for every family.
    /// </summary>
    public override string Name => Family == GamepadFamily.Other ? Kind : $"{Family}{Kind}";

    public override string Scheme => InputScheme.Gamepad;

    public InputControl LeftStick { get; }
    public InputControl RightStick { get; }

    /// <summary>The directional pad.</summary>
    public InputControl Cross { get; }

    public InputControl South { get; }
    public InputControl East { get; }
    public InputControl West { get; }
    public InputControl North { get; }
    public InputControl LeftShoulder { get; }
    public InputControl RightShoulder { get; }
    public InputControl LeftTrigger { get; }
    public InputControl RightTrigger { get; }
    public InputControl LeftStickPress { get; }
    public InputControl RightStickPress { get; }
    public InputControl Start { get; }
    public InputControl Select { get; }

    /// <summary>Guesses a gamepad's family from its display name.</summary>
    internal static GamepadFamily FamilyOf(string displayName)
    {
        // The first match wins, ignoring case: "DualSense" contains "dual" and gives DualShock. An
        // empty or unknown name gives Other.
        return Contains("xbox", "x-box", "xinput") ? GamepadFamily.Xbox
            : Contains("dual", "playstation", "ps3", "ps4", "ps5") ? GamepadFamily.DualShock
            : Contains("switch", "nintendo", "joy-con") ? GamepadFamily.Switch
            : GamepadFamily.Other;

        bool Contains(params ReadOnlySpan<string> words)
        {
            foreach (var word in words)
                if (displayName.Contains(word, StringComparison.OrdinalIgnoreCase))
                    return true;

            return false;
        }
    }
}

/// <summary>What is printed on the buttons of a gamepad.</summary>
public enum GamepadFamily
{
    /// <summary>
    /// Member names become part of Name, so renaming one changes it.
    /// </summary>
    Other,
    Xbox,
    DualShock,
    Switch,
}
