namespace TextTools;

/// <summary>A clicked link, with the position and size of the character under the pointer, in screen pixels.</summary>
public readonly record struct TMPLinkClickInfo(TextLink? LinkInfo, Vector2 Position, float Height, float Width)
{
    /// <summary>True if the link was activated by keyboard or gamepad, so the pointer may be anywhere.</summary>
    public bool IsByKeys { get; init; }

    /// <summary>True when no link was clicked.</summary>
    public bool IsEmpty() => LinkInfo.IsEmpty();
}
