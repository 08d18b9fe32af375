namespace Engine2D;

/// <summary>A request got no usable answer. The message never holds the address, which may be signed, so it can be shown and logged.</summary>
public sealed class WebFailure(WebFailureKind kind) : Exception(kind switch
{
    WebFailureKind.NotReached => "The server can't be reached.",
    WebFailureKind.TimedOut => "The server took too long to answer.",
    WebFailureKind.TooLarge => "The server's answer is too large.",
    WebFailureKind.AddressRefused => "The address is not a secure web address.",
    _ => "The server's answer can't be understood.",
})
{
    public WebFailureKind Kind => kind;
}

public enum WebFailureKind
{
    NotReached,
    TimedOut,
    TooLarge,
    AddressRefused,
    BadAnswer,
}
