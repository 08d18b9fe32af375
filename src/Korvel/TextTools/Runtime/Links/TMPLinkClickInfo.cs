namespace TextTools;

/// <summary>A link that was clicked, and the place and size of its character under the pointer, in pixels of the screen.</summary>
public readonly record struct TMPLinkClickInfo(TextLink? LinkInfo, Vector2 Position, float Height, float Width)
{
    /// <summary>True when the pointer had no part in it, and may be anywhere.</summary>
    public bool IsByKeys { get; init; }

    /// <summary>True when no link was clicked.</summary>
    public bool IsEmpty() => LinkInfo.IsEmpty();
}
