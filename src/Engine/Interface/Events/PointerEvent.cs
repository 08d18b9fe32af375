namespace Engine2D;

/// <summary>The pointer at the moment of an event. Positions are pixels of the screen from its lower left.</summary>
public readonly record struct PointerEvent
{
    public required Vector2 Position { get; init; }

    /// <summary>How far the pointer moved since the event before.</summary>
    public Vector2 Movement { get; init; }

    /// <summary>Where the pointer last went down.</summary>
    public Vector2 PressPosition { get; init; }

    /// <summary>The topmost object under the pointer.</summary>
    public SceneObject? Over { get; init; }

    /// <summary>The object that received the pointer-down event and will receive the pointer-up.</summary>
    public SceneObject? Pressed { get; init; }

    /// <summary>The object that is being dragged.</summary>
    public SceneObject? Dragged { get; init; }
}

/// <summary>An interface object under a point; the greater its depth, the later it is drawn within its canvas.</summary>
public readonly record struct InterfaceHit(SceneObject Object, Canvas Canvas, int Depth);
