namespace Engine2D;

/// <summary>A fault in a content file; the message names file, line and, where there is one, the nearest right name.</summary>
public sealed class ContentException(string message, Exception? cause = null) : Exception(message, cause)
{
    internal static ContentException At(string file, int line, string message, Exception? cause = null) =>
        new($"content/{file} line {line}: {message}", cause);
}
