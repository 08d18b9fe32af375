namespace Engine2D;

/// <summary>An error in a content file. The message gives the file, the line and, if there is one, the closest valid name.</summary>
public sealed class ContentException(string message, Exception? cause = null) : Exception(message, cause)
{
    internal static ContentException At(string file, int line, string message, Exception? cause = null) =>
        new($"content/{file} line {line}: {message}", cause);
}
