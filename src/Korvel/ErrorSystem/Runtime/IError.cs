namespace ErrorSystem;

/// <summary>A failure that the player must see.</summary>
public interface IError
{
    string Text { get; }

    int Code { get; }

    /// <summary>Whether the player is offered to write to support.</summary>
    bool ShowContactSupport { get; }

    Exception ToException();
}

public sealed record BasicError(int Code, string Text, bool ShowContactSupport) : IError
{
    public Exception ToException() => new(Text);
}
