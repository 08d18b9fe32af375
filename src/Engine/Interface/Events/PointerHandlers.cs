namespace Engine2D;

// What a component implements to hear of the pointer. The nearest object at or above the one that was hit
// receives an event, in all its components that handle it.

public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>Heard by the object that got "down", also when the pointer has left it or the object was switched off.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>The pointer went down and up on the same object, without a drag in between.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

/// <summary>The pointer came onto the object or anything below it; all objects that it is now over hear it.</summary>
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
    /// <summary>The wheel turned by so many notches; up and right are positive.</summary>
    void OnPointerScroll(PointerEvent pointer, Vector2 notches);
}

/// <summary>Takes the object along once the pointer has moved a little; the press is no click any more.</summary>
public interface IBeginDrag
{
    void OnBeginDrag(PointerEvent pointer);
}

/// <summary>
/// Hears every move of the pointer from the press to the release, wherever it goes. With <see cref="IBeginDrag"/>
/// on the same object the moves begin with the drag.
/// </summary>
public interface IDrag
{
    void OnDrag(PointerEvent pointer);
}

/// <summary>A dragged object was let go over this one.</summary>
public interface IDrop
{
    void OnDrop(PointerEvent pointer);
}

/// <summary>Heard by the dragged object, also when the drop has switched it off.</summary>
public interface IEndDrag
{
    void OnEndDrag(PointerEvent pointer);
}
