/*
 * Keeps the case of a group of character keys in one reactive value, which SetEnabled writes and
 * SwitchCase applies to the keys. A physical Caps Lock press, or left Shift in shift mode, calls
 * TriggerAction just as the follow-up to a shifted character does.
 */
using UITools;

namespace InputSystemTools;

/// <summary>Switches the keys of its keyboard between lower and upper case, permanently or for the next character only.</summary>
public sealed class KeyboardCapLockKey : ReactiveToggle
{
    /// <summary>Only the keys that are descendants of this object change.</summary>
    [Authored] private SceneObject _keyContainer = null!;

    [Authored] private bool _onlyShift;

    private readonly ReactiveValue<bool> _isEnabled = new();
    private readonly SerialDisposable _nextKey = new();
    private KeyboardCharKey[]? _charKeys;
    private VirtualKeyboardInputData _inputData = null!;
    private VirtualKeyboard _virtualKeyboard = null!;

    protected override ReadOnlyReactiveValue<bool> EnableProperty => _isEnabled;

    protected override void SetEnabled(bool isEnabled) => _isEnabled.Value = isEnabled;

    protected override void OnCreated()
    {
        base.OnCreated();
        _virtualKeyboard = this.GetAbove<VirtualKeyboard>()!;
        _inputData = this.GetAbove<VirtualKeyboardInputData>()!;
    }

    /// <summary>Starts in lower case each time it is enabled.</summary>
    protected override void OnEnabled()
    {
        // Collected on the first enabling and then reused, so keys added to the keyboard later
        // don't change case.
        _charKeys ??= [.. _virtualKeyboard.GetKeys().OfType<KeyboardCharKey>().Where(LiesInContainer)];
        _isEnabled.Subscribe(SwitchCase).AddToEnabled(this);
        _isEnabled.Value = false;
    }

    protected override void OnDisabled() => _nextKey.Disposable = null;

    protected override void OnLateUpdate()
    {
        if (Input.Keyboard[_onlyShift ? Key.LeftShift : Key.CapsLock].PressedThisFrame
            && _inputData.AllowPhysicalKeyboardSupport && IsInteractable() && Focus.Reaches(this))
            TriggerAction();
    }

    private bool LiesInContainer(KeyboardCharKey key)
    {
        // The walk starts at the key's own object, so a key that is itself the container counts
        // too.
        for (var above = key.Object; above != null; above = above.Parent)
            if (above == _keyContainer)
                return true;

        return false;
    }

    private void SwitchCase(bool isUpper)
    {
        // Drops a pending wait for the next key first; otherwise, after a return to lower case by
        // hand, the next character would trigger the toggle again.
        _nextKey.Disposable = null;
        foreach (var key in _charKeys!)
            if (isUpper)
                key.ToUpperCase();
            else
                key.ToLowerCase();

        // Take(1) ends the wait after a single key.
        if (isUpper && _onlyShift)
            _nextKey.Disposable = _virtualKeyboard.KeyPressed.Take(1).Subscribe(_ => TriggerAction());
    }
}
