/*
 * Links a text field to the shared on-screen keyboard. Selecting or submitting the field opens the
 * keyboard, whose text is then copied back on each change. Submitting there submits the field too,
 * and the link is dropped when the keyboard closes or this component is disabled.
 */
using Tools;

namespace InputSystemTools;

/// <summary>Opens the shared keyboard for the text field on its object when the player has no physical keyboard in use.</summary>
public sealed class OnScreenVirtualKeyboardOpenerFromInputField : Component
{
    [Authored] private KeyboardMode? _mode;

    /// <summary>Opens the keyboard only on submit, not on focus, so that navigation can pass through the field.</summary>
    [Authored] private bool _waitsForConfirm;

    private readonly SerialDisposable _keyboard = new();
    private TextField _inputField = null!;
    private bool _isSubmitting;

    public void Open()
    {
        var keyboard = OnScreenVirtualKeyboard.Instance;
        keyboard.Open(
            _inputField.Text,
            _mode,
            charLimit: _inputField.CharacterLimit,
            allowModeSwitch: true,
            showPlaceHolder: false,
            allowBackgroundClickToClose: true,
            closeOnSubmit: true);
        // Must come after Open, which turns masking off.
        if (_inputField.IsMasked)
            keyboard.Mask();

        After.Frames(2).Subscribe(_ => StopEditing()).AddTo(this);
        // Skip(1) passes over the current value, which the property emits on subscription.
        // Assigning the serial disposable drops the links of an earlier opening, so text is not
        // copied twice.
        _keyboard.Disposable = Disposable.Combine(
            keyboard.ValueProperty.Skip(1).Subscribe(text => _inputField.Text = text),
            keyboard.OnSubmit.Subscribe(Submit),
            keyboard.OnClose.Subscribe(_ => _keyboard.Disposable = null));
    }

    protected override void OnCreated() => _inputField = this.Get<TextField>()!;

    protected override void OnEnabled() => _inputField.Selected
        .Where(_ => !_waitsForConfirm || !Focus.IsByKeys)
        .Merge(_inputField.Submitted.Where(_ => _waitsForConfirm && !_isSubmitting).AsUnitObservable())
        .Where(static _ => InputUtils.RequireOnScreenKeyboard())
        .Subscribe(_ => Open())
        .AddToEnabled(this);

    protected override void OnDisabled() => _keyboard.Disposable = null;

    private void StopEditing()
    {
        InputUtils.UnSelect(Object);
        _inputField.Deactivate();
    }

    private void Submit(string text)
    {
        _inputField.Text = text;
        // The flag covers the field's own Submitted event during TriggerSubmit, which would
        // otherwise open the keyboard again when _waitsForConfirm is set.
        _isSubmitting = true;
        Object.TriggerSubmit();
        _isSubmitting = false;
    }
}
