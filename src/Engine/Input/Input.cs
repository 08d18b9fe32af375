using System.Collections.Immutable;
using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>
/// The state of the input devices. The window or a test feeds events in order; each frame processes only as many as keep every
/// press visible for a whole frame, so that polling never misses a short tap.
/// </summary>
public static class Input
{
    private static readonly List<InputEvent> Waiting = [];
    private static readonly List<KeyStroke> Strokes = [];
    private static readonly List<InputAction> Enabled = [];
    private static readonly List<InputAction> Publishing = [];
    private static Subject<InputDevice> _connected = null!, _disconnected = null!;
    private static ReactiveValue<string> _scheme = null!;
    private static string _schemeInUse = "";
    private static Subject<Unit> _keyPressed = null!;

    /// <summary>
    /// The held key that types the characters that follow: the last one that went down of those that can write. The digits are heard
    /// before the other keys of the same frame, so Shift or Enter may come between.
    /// </summary>
    private static Key _typingKey;

    static Input() => Reset();

    /// <summary>All connected devices, enabled or not, in the order of connection.</summary>
    public static ImmutableArray<InputDevice> Devices { get; private set; } = [];

    /// <summary>The machine's keyboard. Its keys can be queried even if none is connected.</summary>
    public static Keyboard Keyboard { get; private set; } = null!;

    public static Mouse Mouse { get; private set; } = null!;

    /// <summary>The most recently used of the connected gamepads.</summary>
    public static Gamepad? Gamepad
    {
        get
        {
            Gamepad? current = null;
            foreach (var device in Devices)
                if (device is Gamepad gamepad && (current == null || gamepad.LastUsed > current.LastUsed))
                    current = gamepad;

            return current;
        }
    }

    /// <summary>The scheme of the device that the player used last. Devices made by the game, such as the virtual mouse, don't count.</summary>
    public static ReadOnlyReactiveValue<string> Scheme => _scheme;

    public static Observable<InputDevice> Connected => _connected;

    public static Observable<InputDevice> Disconnected => _disconnected;

    /// <summary>True in a frame in which a key or gamepad button goes down.</summary>
    internal static bool IsKeyPressed { get; private set; }

    /// <summary>Emits when keys or gamepad buttons go down, before anything else reacts to them.</summary>
    public static Observable<Unit> KeyPressed => _keyPressed;

    /// <summary>Characters typed and keys pressed in this frame, key repeats included, in their order.</summary>
    public static ReadOnlySpan<KeyStroke> Typed => CollectionsMarshal.AsSpan(Strokes);

    /// <summary>Incremented whenever bindings may resolve to different controls.</summary>
    internal static int ControlsVersion { get; private set; }

    internal static bool IsPublishing { get; private set; }

    public static void Connect(InputDevice device)
    {
        if (Devices.Contains(device))
            return;

        Devices = Devices.Add(device);
        ControlsChanged();
        _connected.OnNext(device);
    }

    public static void Disconnect(InputDevice device)
    {
        if (!Devices.Contains(device))
            return;

        Devices = Devices.Remove(device);
        device.ReleaseAll();
        ControlsChanged();
        _disconnected.OnNext(device);
    }

    /// <summary>True for the keys that have a character.</summary>
    internal static bool Writes(Key key) =>
        key is Key.Space or (>= Key.Digit0 and <= Key.Z) or (>= Key.Numpad0 and <= Key.NumpadDivide) or (>= Key.Semicolon and <= Key.Quote);

    /// <summary>Queues a device event; it takes effect in the next frame.</summary>
    public static void Feed(in InputEvent happened) => Waiting.Add(happened);

    internal static void ReadDevices()
    {
        Strokes.Clear();
        IsKeyPressed = false;
        foreach (var device in Devices)
            if (device is PointingDevice { Scroll: var scroll } && scroll.Value != Vector2.Zero)
                scroll.Set(Vector2.Zero);

        var taken = 0;
        while (taken < Waiting.Count && Take(Waiting[taken]))
            taken++;
        Waiting.RemoveRange(0, taken);
    }

    /// <summary>Updates all actions before any of them notifies, so that no handler changes what another one receives.</summary>
    internal static void UpdateActions()
    {
        _scheme.Value = FindScheme();
        Rebinding.UpdateAll();

        Publishing.Clear();
        Publishing.AddRange(Enabled);
        foreach (var action in Publishing)
            action.Update();
        Navigation.Update();
        IsPublishing = true;
        if (IsKeyPressed)
            _keyPressed.OnNext(Unit.Default);
    }

    /// <summary>Notifies the subscribers of the actions, after the selected widget had the first chance to use up a press.</summary>
    internal static void AnnounceActions()
    {
        foreach (var action in Publishing)
            action.Announce();
        IsPublishing = false;
    }

    internal static void ControlsChanged() => ControlsVersion++;

    internal static void Listen(InputAction action) => Enabled.Add(action);

    internal static void StopListening(InputAction action) => Enabled.Remove(action);

    internal static void Reset()
    {
        Rebinding.Reset();
        Waiting.Clear();
        Strokes.Clear();
        (IsKeyPressed, _typingKey, IsPublishing) = (false, Key.None, false);
        while (Enabled.Count > 0)
            Enabled[^1].Disable();
        Devices = [Keyboard = new Keyboard(), Mouse = new Mouse()];
        Pointer.Reset(Mouse);
        _scheme = new(_schemeInUse = Keyboard.Scheme);
        (_connected, _disconnected, _keyPressed) = (new(), new(), new());
        ControlsChanged();
        Navigation.Reset();
    }

    /// <summary>The scheme in use, or another one when the last device of that scheme is gone.</summary>
    private static string FindScheme()
    {
        string? first = null;
        foreach (var device in Devices)
        {
            if (!device.IsNative || !device.IsEnabled)
                continue;
            if (device.Scheme == _schemeInUse)
                return _schemeInUse;

            first ??= device.Scheme;
        }

        return _schemeInUse = first ?? _schemeInUse;
    }

    /// <summary>Applies an event. False if it must wait for the next frame, because it would hide an earlier change in this one.</summary>
    private static bool Take(in InputEvent happened)
    {
        if (happened.Control is not { } control)
        {
            Strokes.Add(new KeyStroke(_typingKey, happened.Character));
            return true;
        }

        var device = control.Device;
        var isHeard = device.IsEnabled && Devices.Contains(device);
        if (!isHeard && happened.Value != Vector2.Zero)
            return true;

        var changes = control.WouldChange(happened.Value);
        if (changes && control.ChangedThisFrame)
            return false;

        if (!isHeard)
        {
            control.Set(Vector2.Zero);
            return true;
        }

        if (device is PointingDevice pointing)
        {
            if (control == pointing.Position && (pointing.Primary.ChangedThisFrame || pointing.Secondary.ChangedThisFrame))
                return false;

            Pointer.Follow(pointing);
        }

        control.Set(control.Name == "scroll" ? control.Value + happened.Value : happened.Value);
        device.LastUsed = Time.Unscaled;
        var isPressed = control is { IsPressed: true, ChangedThisFrame: true };
        if (device.IsNative && (isPressed || control.Kind == ControlKind.Place))
            _schemeInUse = device.Scheme;
        IsKeyPressed |= isPressed && control.Kind == ControlKind.Button && device is not PointingDevice;
        if (control.Key == Key.None)
            return true;

        if (control.IsPressed)
            Strokes.Add(new KeyStroke(control.Key, '\0'));
        if (control.IsPressed && Writes(control.Key))
            _typingKey = control.Key;
        else if (!control.IsPressed && _typingKey == control.Key)
            _typingKey = Key.None;
        return true;
    }
}
