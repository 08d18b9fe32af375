namespace VelmiraKanji.Views;

/// <summary>Dragging by keyboard or gamepad: the first press picks up the focused card, the second drops it on the focused target.</summary>
public sealed class KanjiNoteKeyHandler : Component, ISubmit, ICancel
{
    [Authored] private KanjiNoteReactiveVariable _draggedNote = null!;

    public bool OnSubmit()
    {
        var card = _draggedNote.Card;
        if (card == null)
            this.Get<KanjiNoteDragHandler>()?.BeginDragProcess();
        else
        {
            foreach (var target in this.GetAll<IDrop>())
                target.OnDrop(new PointerEvent { Position = Transform.Position, Dragged = card });
            card.Get<KanjiNoteDragHandler>()!.EndDragProcess();
        }

        // A hurried second press neither puts the card down again nor picks up the one on which it was dropped.
        if (_draggedNote.Card != card)
            Focus.Renew(Object.Parent!);
        return true;
    }

    public bool OnCancel()
    {
        var card = _draggedNote.Card;
        card?.Get<KanjiNoteDragHandler>()!.EndDragProcess();
        return card != null;
    }
}
