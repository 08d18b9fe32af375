using Tools;

namespace ErrorSystem;

/// <summary>Turns a failed request into text for the player.</summary>
public static class FailureTexts
{
    private const int LongestMessage = 160;

    /// <summary>Known failures are localised. Other messages may come from a server, so they are truncated and shown literally.</summary>
    public static string ToPlayerText(this Exception failure) => failure switch
    {
        WebFailure { Kind: WebFailureKind.NotReached } => GameText.Parse("Online/Failure/NotReached"),
        WebFailure { Kind: WebFailureKind.TimedOut } or TimeoutException => GameText.Parse("Online/Failure/TimedOut"),
        WebFailure => GameText.Parse("Online/Failure/BadAnswer"),
        InvalidDataException => GameText.Parse("Cloud/Error/Malformed"),
        _ => RichText.Literal(failure.Message[..Math.Min(failure.Message.Length, LongestMessage)].ReplaceLineEndings(" ")),
    };

    /// <summary>The text with the failure in place of "#ERROR".</summary>
    public static string WithFailure(this GameText text, Exception failure) => text.Replace("#ERROR", failure.ToPlayerText());
}
