/*
 * Connects a text field to the handler above it. OnCreated finds both, and each OnEnabled fills
 * the field from Begin and then passes edits and submissions to Set. The subclasses only choose
 * which handler value is read and written.
 */
using Tools;

namespace TextTools;

/// <summary>Passes the trimmed text of the field on its object to the nearest handler.</summary>
public abstract class AccountInputField<T> : Component where T : class
{
    private T _handler = null!;
    private TextField _inputField = null!;

    /// <summary>Returns the field's initial text.</summary>
    protected abstract string Begin(T handler);

    protected abstract void Set(T handler, string text);

    protected override void OnCreated()
    {
        _handler = this.GetAbove<T>()!;
        _inputField = this.Get<TextField>()!;
    }

    protected override void OnEnabled()
    {
        _inputField.SetSilently(Begin(_handler));
        // Only the handler gets the trimmed text; the field keeps the spaces that were typed.
        _inputField.Changed.Merge(_inputField.Submitted).Subscribe(text => Set(_handler, text.Trim())).AddToEnabled(this);
    }
}

public sealed class EmailInputField : AccountInputField<IEmailInputHandler>
{
    protected override string Begin(IEmailInputHandler handler) => handler.Email;

    protected override void Set(IEmailInputHandler handler, string text) => handler.SetEmail(text);
}

/// <summary>Always begins empty.</summary>
public sealed class PasswordInputField : AccountInputField<IPasswordInputHandler>
{
    protected override string Begin(IPasswordInputHandler handler)
    {
        // The field restarts empty, so the handler must drop its password too, or it would hold
        // one that the field no longer shows.
        handler.SetPassword("");
        return "";
    }

    protected override void Set(IPasswordInputHandler handler, string text) => handler.SetPassword(text);
}
