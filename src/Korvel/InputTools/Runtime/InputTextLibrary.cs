using InputSystemTools;
using TextTools;
using Tools;

namespace InputTools;

/// <summary>Turns controls into display text: an inline icon if there is one, otherwise a localised name.</summary>
public sealed class InputTextLibrary : DataAsset
{
    private const string Placeholder = "#VALUE";

    [Authored] private PairPathText[] _library = [];
    [Authored] private TextFormatter? _inputStyleFormatter;
    [Authored] private GameText _clickText = new();
    [Authored] private GameText _clickHereOrPressText = new();
    [Authored] private GameText _pressText = new();
    [Authored] private EmojiData[] _emojis = [];
    [Authored] private InputAction? _virtualMouseClick;

    private readonly Dictionary<string, GameText> _libraryDict = [];

    /// <summary>The families of gamepads, by what is printed on their buttons.</summary>
    public enum GamepadType
    {
        Xbox = 0,
        Playstation = 1,
        Switch = 2,
    }

    public static bool IsGamepadRelatedPath(string path) => path.Contains("dpad");

    public static GamepadType GetMostProbableGamepadType() =>
        !InputUtils.IsXboxGamepadEnabled() && InputUtils.IsPlaystationGamepadEnabled() ? GamepadType.Playstation : GamepadType.Xbox;

    public void InitLibrary()
    {
        _libraryDict.Clear();
        foreach (var pair in _library)
            _libraryDict[pair.NativeText] = pair.Text;
    }

    /// <summary>The localised name of a control, or the text unchanged if there is no translation.</summary>
    public string LocalizeDisplayText(string text)
    {
        if (_libraryDict.Count == 0)
            InitLibrary();
        if (_libraryDict.TryGetValue(text, out var localized))
            return localized;

        return text.Split('/') is { Length: 4 } keys ? string.Concat(keys.Select(LocalizeDisplayText)) : text;
    }

    /// <summary>The inline icon of a gamepad control. Empty for other devices; null if the control has no icon.</summary>
    public string? TryGetEmoji(string path, string deviceName) =>
        DeviceNames.IsGamepad(deviceName) || IsGamepadRelatedPath(path) ? TryGetEmoji(path, GetMostProbableGamepadType()) : "";

    public string? TryGetEmoji(string path, GamepadType type)
    {
        if (path.Length == 0 || Array.Find(_emojis, emojis => emojis.GamepadType == type) is not { } emojis)
            return null;

        var name = $"{emojis.Prefix}_{path.Replace('/', '_')}";
        return emojis.SpriteAsset.Has(name) ? $"<sprite name={name}>" : null;
    }

    /// <summary>The text for the action's control in the current scheme; empty if it has none.</summary>
    public string GetCurrentLocalizedInputText(InputAction action, PlayerInput? player, bool displayBrackets)
    {
        var path = action.GetCurrentBindingPath(out var device, player);
        return TryGetEmoji(path, device) is { Length: > 0 } emoji
            ? emoji
            : Localize(action.GetCurrentBindingDisplayString(player, showOnlyFirst: true), displayBrackets);
    }

    /// <summary>The control of an action in one group of bindings.</summary>
    public string GetLocalizedInputText(InputAction action, string bindingGroup, bool showOnlyFirst, bool displayBrackets)
    {
        if (bindingGroup == BindingGroups.Gamepad)
        {
            var path = action.GetBindingPathFromGroup(bindingGroup, out var device);
            if (TryGetEmoji(path, device) is { Length: > 0 } emoji)
                return emoji;
        }

        return Localize(action.GetBindingFromGroupDisplayString(bindingGroup, showOnlyFirst), displayBrackets);
    }

    /// <summary>A control by its full path, such as "Gamepad/south".</summary>
    public string GetLocalizedInputText(string fullPath, string bindingGroup, bool displayBrackets)
    {
        var emoji = bindingGroup == BindingGroups.Gamepad ? TryGetEmoji(ControlPath.ControlOf(fullPath), GetMostProbableGamepadType()) : null;
        return emoji ?? Localize(ControlPath.DisplayName(fullPath), displayBrackets);
    }

    public string LocalizeControl(InputControl control) =>
        TryGetEmoji(control.Name, control.Device.Name) is { Length: > 0 } emoji ? emoji : LocalizeDisplayText(control.DisplayName);

    /// <summary>The "press this control" prompt.</summary>
    public string GetPressKeyControlText(string displayText) => _pressText.Replace(Placeholder, Bracket(displayText));

    /// <summary>The word for clicking, with the control that clicks if a virtual mouse is used.</summary>
    public string GetClickText(PlayerInput? player)
    {
        var control = InputUtils.HasVirtualMouse() && _virtualMouseClick != null
            ? GetCurrentLocalizedInputText(_virtualMouseClick, player, displayBrackets: false)
            : "";
        if (control.Length == 0)
            return _clickText;

        control = Bracket(control);
        return $"{_clickText} ({_inputStyleFormatter?.Format(control) ?? control})";
    }

    /// <summary>A prompt to press the action's control, or to click if there is no control to press.</summary>
    public string GetCurrentClickOrPressedLocalizedInputText(InputAction action, PlayerInput? player, bool clickIsAlsoPossible)
    {
        var control = InputUtils.IsGamepadEnabled() || InputUtils.IsKeyboardEnabled()
            ? GetCurrentLocalizedInputText(action, player, displayBrackets: false)
            : "";
        if (control.Length == 0)
            return GetClickText(player);

        var press = GetPressKeyControlText(control);
        return clickIsAlsoPossible && !player.IsGamepadCurrentControl() ? _clickHereOrPressText.Replace(Placeholder, press) : press;
    }

    protected override void OnLoaded() => InitLibrary();

    /// <summary>Puts a control name in brackets, unless it is an icon.</summary>
    private static string Bracket(string control) => control.Length == 0 || control.IsEmoji() ? control : $"[{control}]";

    private string Localize(string displayText, bool displayBrackets)
    {
        var text = string.Join(" | ", displayText.Split('|', StringSplitOptions.TrimEntries).Select(LocalizeDisplayText).Distinct());
        return displayBrackets ? Bracket(text) : text;
    }

    /// <summary>A control's native name and its localised name.</summary>
    public sealed record PairPathText(string NativeText, GameText Text);

    /// <summary>The button icons for one family of gamepads. Their sprite names begin with the prefix.</summary>
    public sealed record EmojiData(GamepadType GamepadType, InlineSprites SpriteAsset, string Prefix = "");
}
