namespace VelmiraKanji.Views;

/// <summary>Keeps the dragged card at the pointer, or beside the focused widget during a keyboard or gamepad drag.</summary>
public sealed class DraggedNoteFollower : Component
{
    private static readonly Vector2 BesideSelection = new(40, 104);

    [Authored] private KanjiNoteReactiveVariable _draggedNote = null!;

    protected override void OnLateUpdate()
    {
        if (_draggedNote.Card is not { } card)
            return;

        if (PointerEvents.Dragged == card)
            Transform.Position = Pointer.Position;
        else if (!Focus.IsByKeys)
            card.Get<KanjiNoteDragHandler>()!.EndDragProcess();
        else
            Transform.Position = (Focus.Selected ?? card).Transform.ToWorld(Focus.Selected?.Get<KanjiNoteDragHandler>() != null ? BesideSelection : Vector2.Zero);
    }
}
