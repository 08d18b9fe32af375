namespace Engine2D;

// Interfaces that a component implements to receive pointer events. An event goes to the nearest of the hit object and its
// ancestors that handles it, and to all handlers on that object.

public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>Sent to the object that received the pointer-down, even if the pointer has left it or it was deactivated.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>The pointer went down and up on the same object, without a drag in between.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

/// <summary>The pointer entered the object or one of its descendants. Sent to every object it has entered.</summary>
public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent pointer);
}

public interface IPointerExit
{
    void OnPointerExit(PointerEvent pointer);
}

public interface IPointerMove
{
    void OnPointerMove(PointerEvent pointer);
}

public interface IPointerScroll
{
    /// <summary>The wheel turned by <paramref name="notches"/>; up and right are positive.</summary>
    void OnPointerScroll(PointerEvent pointer, Vector2 notches);
}

/// <summary>A drag starts once the pressed pointer has moved a little; the press then no longer counts as a click.</summary>
public interface IBeginDrag
{
    void OnBeginDrag(PointerEvent pointer);
}

/// <summary>
/// Receives every pointer move from press to release, wherever the pointer is. With <see cref="IBeginDrag"/> on the same object,
/// the moves start with the drag.
/// </summary>
public interface IDrag
{
    void OnDrag(PointerEvent pointer);
}

/// <summary>A dragged object was released over this one.</summary>
public interface IDrop
{
    void OnDrop(PointerEvent pointer);
}

/// <summary>Sent to the dragged object, even if the drop has deactivated it.</summary>
public interface IEndDrag
{
    void OnEndDrag(PointerEvent pointer);
}
