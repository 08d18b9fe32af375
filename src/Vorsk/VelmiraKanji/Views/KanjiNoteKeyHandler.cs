namespace VelmiraKanji.Views;

/// <summary>Dragging by keyboard or gamepad: the first press picks up the focused card, the second drops it on the focused target.</summary>
public sealed class KanjiNoteKeyHandler : Component, ISubmit, ICancel
{
    [Authored] private KanjiNoteReactiveVariable _draggedNote = null!;

    public bool OnSubmit()
    {
        if (_draggedNote.Card is not { } card)
        {
            this.Get<KanjiNoteDragHandler>()?.BeginDragProcess();
            // A hurried second press doesn't put the card down again.
            if (_draggedNote.Card != null)
                Focus.Renew(Object.Parent!);
            return true;
        }

        foreach (var target in this.GetAll<IDrop>())
            target.OnDrop(new PointerEvent { Position = Transform.Position, Dragged = card });
        card.Get<KanjiNoteDragHandler>()!.EndDragProcess();
        return true;
    }

    public bool OnCancel()
    {
        var card = _draggedNote.Card;
        card?.Get<KanjiNoteDragHandler>()!.EndDragProcess();
        return card != null;
    }
}
