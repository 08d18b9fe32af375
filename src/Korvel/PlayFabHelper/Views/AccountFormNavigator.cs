using InputSystemTools;

namespace PlayFabHelper;

/// <summary>Tab, or confirming a text field, leads to the next field below its object. Confirming the last one sends the form.</summary>
public sealed class AccountFormNavigator : Component
{
    [Authored] private Button _sendButton = null!;
    [Authored] private Button _cancelButton = null!;

    private List<TextField> _fields = [];

    protected override void OnStarted()
    {
        _fields = Object.GetAllBelow<TextField>();
        foreach (var field in _fields)
            field.Submitted.Subscribe(_ => AfterConfirming().Subscribe(_ => GoOnFrom(field, isConfirmed: true)).AddTo(this)).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (Input.Keyboard[Key.Tab].PressedThisFrame && _fields.Find(static field => field.IsEditing) is { } edited)
            GoOnFrom(edited, isConfirmed: false);
    }

    /// <summary>The confirming press must not act on the next widget, and the on-screen keyboard must close before it opens again.</summary>
    private static Observable<Unit> AfterConfirming() => InputUtils.RequireOnScreenKeyboard() ? After.Seconds(0.3, Time.UnscaledClock) : After.Frames(2);

    private void GoOnFrom(TextField field, bool isConfirmed)
    {
        if (_fields.ElementAtOrDefault(_fields.IndexOf(field) + 1) is { } next)
            Focus.SelectByKeys(next.Object);
        else if (!_sendButton.IsInteractable)
            Focus.SelectByKeys(_cancelButton.Object);
        else
        {
            Focus.SelectByKeys(_sendButton.Object);
            if (isConfirmed)
                _sendButton.Click();
        }
    }
}
