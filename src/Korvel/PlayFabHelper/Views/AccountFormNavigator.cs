using InputSystemTools;

namespace PlayFabHelper;

/// <summary>
/// Moves the focus to the next child text field on Tab or submit. Submitting leaves no field empty, and in the last one it sends the
/// form; while that is not possible, the player goes on writing there. After a refusal, they write again in the field that was wrong.
/// </summary>
public sealed class AccountFormNavigator : Component
{
    [Authored] private Button _sendButton = null!;
    [Authored] private Button _cancelButton = null!;

    private List<TextField> _fields = [];

    protected override void OnStarted()
    {
        _fields = Object.GetAllBelow<TextField>();
        foreach (var field in _fields)
            field.Submitted.Subscribe(_ => GoOnAfterConfirming(field)).AddTo(this);
        var form = this.GetAbove<AccountForm>()!;
        form.Refused.Subscribe(_ => GoBackToWrongField(form)).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (Input.Keyboard[Key.Tab].PressedThisFrame && _fields.Find(static field => field.IsEditing) is { } edited)
            GoOnFrom(edited, isConfirmed: false);
    }

    private void GoBackToWrongField(AccountForm form)
    {
        var wrong = form.EmailError.Value.Length > 0 ? 0 : form is AccountFormWithPassword { PasswordError.Value.Length: > 0 } ? 1 : -1;
        if (_fields.ElementAtOrDefault(wrong) is { IsInteractable: true } field && Focus.Reaches(field) && !InputUtils.IsInputFieldActive() && !InputUtils.RequireOnScreenKeyboard())
            field.Rewrite();
    }

    /// <summary>The on-screen keyboard closes before it opens for the next field.</summary>
    private void GoOnAfterConfirming(TextField field)
    {
        Navigation.Submit.UseUp();
        if (InputUtils.RequireOnScreenKeyboard())
            After.Seconds(0.3, Time.UnscaledClock).Subscribe(_ => GoOnFrom(field, isConfirmed: true)).AddTo(this);
        else
            GoOnFrom(field, isConfirmed: true);
    }

    private void GoOnFrom(TextField field, bool isConfirmed)
    {
        var staysToWrite = isConfirmed && !InputUtils.RequireOnScreenKeyboard();
        var empty = staysToWrite ? _fields.Find(static field => field.Text.Length == 0) : null;
        if ((empty ?? _fields.ElementAtOrDefault(_fields.IndexOf(field) + 1)) is { } next)
            Focus.SelectByKeys(next.Object);
        else if (!_sendButton.IsInteractable)
            Focus.Select(staysToWrite ? field.Object : _cancelButton.Object);
        else
        {
            Focus.Select(_sendButton.Object);
            if (isConfirmed)
                _sendButton.Click();
        }
    }
}
