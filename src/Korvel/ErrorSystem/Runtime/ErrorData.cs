using Tools;

namespace ErrorSystem;

/// <summary>A known error, with the message shown to the player.</summary>
public sealed class ErrorData : DataAsset, IError
{
    [Authored] private int _code;
    [Authored] private GameText _text = new();
    [Authored] private bool _addContactSupportButton = true;

    public string Text => _text;

    public int Code => _code;

    public bool ShowContactSupport => _addContactSupportButton;

    public Exception ToException() => new(Text);

    /// <summary>Returns the same error with a different message.</summary>
    public BasicError OverrideText(string newText) => new(Code, newText, ShowContactSupport);
}
