using System.Diagnostics.CodeAnalysis;
using System.Text;
using Tools;

namespace InputSystemTools;

/// <summary>Queries for the bindings of an action and their display strings.</summary>
public static class InputActionExtensions
{
    private const string Separator = "|";

    public static bool HasKey([NotNullWhen(true)] this InputAction? action, Key key) => Has(action, control => control.Key == key);

    /// <summary>True when a key of the action also types a character. The digits above the letters don't count.</summary>
    public static bool HasInputCharKey([NotNullWhen(true)] this InputAction? action) => Has(action, static control => control.Key
        is Key.Space
        or (>= Key.A and <= Key.Z)
        or (>= Key.Numpad0 and <= Key.Numpad9)
        or Key.Quote or Key.Semicolon or Key.Comma or Key.Period or Key.Slash
        or Key.Backslash or Key.LeftBracket or Key.RightBracket or Key.Minus or Key.Equal);

    public static bool IsTouchOrMouseEvent(this ActionEvent context) =>
        context.Control is { } control && DeviceNames.IsTouchOrMouse(control.Device.Name);

    /// <summary>The player's own copy of the action, or null if the player's actions don't include it.</summary>
    public static InputAction? GetAction(this PlayerInput player, InputAction actionRef) => player.Find(actionRef);

    /// <summary>The action's control path in a binding group, relative to its device: "dpad/up". Empty if unbound.</summary>
    public static string GetBindingPathFromGroup(this InputAction action, string bindingGroup, out string deviceName)
    {
        deviceName = "";
        foreach (var binding in action.Bindings)
            if (binding.Scheme == bindingGroup)
            {
                deviceName = ControlPath.DeviceOf(binding.Path);
                return ControlPath.ControlOf(binding.Path);
            }

        return "";
    }

    /// <summary>The action's control path in the current control scheme, relative to its device.</summary>
    public static string GetCurrentBindingPath(this InputAction action, out string deviceName, PlayerInput? player) =>
        action.GetBindingPathFromGroup(Utils.IsSteamDeck() ? BindingGroups.Gamepad : player?.Scheme ?? "", out deviceName);

    /// <summary>The display string of the action's bindings in a group, or in all groups if the group is empty.</summary>
    public static string GetBindingFromGroupDisplayString(this InputAction action, string bindingGroup, bool showOnlyFirst)
    {
        var text = action.DisplayText(bindingGroup);
        if (text.Length == 0 && action.Kind == ActionKind.Direction)
            text = ListControls(action);
        return showOnlyFirst ? text.Split(Separator)[0].Trim() : text;
    }

    /// <summary>The display string of the binding in the current control scheme; empty on a touch screen.</summary>
    public static string GetCurrentBindingDisplayString(this InputAction action, PlayerInput? player, bool showOnlyFirst)
    {
        var group = player?.Scheme ?? "";
        if (group == BindingGroups.Touch)
            return "";

        var text = action.GetBindingFromGroupDisplayString(group, showOnlyFirst: true);
        return text.Length == 0 && action.Bindings.Any(static binding => binding.Scheme.Length == 0)
            ? action.GetBindingFromGroupDisplayString("", showOnlyFirst)
            : text;
    }

    private static bool Has(InputAction? action, Predicate<InputControl> fits)
    {
        if (action != null)
            foreach (var control in action.Controls)
                if (fits(control))
                    return true;

        return false;
    }

    /// <summary>Lists the names of all controls in groups of four, because a directional input has four keys.</summary>
    private static string ListControls(InputAction action)
    {
        var text = new StringBuilder();
        for (var i = 0; i < action.Controls.Count; i++)
        {
            if (i > 0)
                text.Append(i % 4 == 0 ? $" {Separator} " : " ");
            text.Append(action.Controls[i].DisplayName);
        }

        return text.ToString();
    }
}
