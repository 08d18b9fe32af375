using Minigames;
using Tools;

namespace VelmiraKanji.Views;

/// <summary>Lets the player take the note of its card, which is invisible meanwhile.</summary>
public sealed class KanjiNoteDragHandler : MinigameComponent, IBeginDrag, IEndDrag
{
    [Authored] private KanjiNoteReactiveVariable _draggedKanjiNote = null!;
    [Authored] private CanvasGroup _canvasGroup = null!;

    public bool IsDragging => _draggedKanjiNote.Card == Object;

    public void OnBeginDrag(PointerEvent pointer) => BeginDragProcess();

    public void OnEndDrag(PointerEvent pointer) => EndDragProcess();

    public void BeginDragProcess()
    {
        _draggedKanjiNote.Card?.Get<KanjiNoteDragHandler>()!.EndDragProcess();
        if (!IsPlaying || this.GetModel<IKanjiNote>() is not { } note || note is EmptyNote)
            return;

        _canvasGroup.Alpha = 0;
        _draggedKanjiNote.Card = Object;
        _draggedKanjiNote.SetValue(note);
    }

    public void EndDragProcess()
    {
        if (!IsDragging)
            return;

        _canvasGroup.Alpha = 1;
        _draggedKanjiNote.Card = null;
        _draggedKanjiNote.SetValue(null);
    }

    protected override void OnStateChanged(GameState state) => EndDragProcess();

    protected override void OnDisabled() => EndDragProcess();
}

/// <summary>Dragging for keys and gamepad buttons: the first press takes the selected card, the second drops it on what is selected then.</summary>
public sealed class KanjiNoteKeyHandler : Component, ISubmit, ICancel
{
    [Authored] private KanjiNoteReactiveVariable _draggedNote = null!;

    public void OnSubmit()
    {
        if (_draggedNote.Card is not { } card)
        {
            this.Get<KanjiNoteDragHandler>()?.BeginDragProcess();
            return;
        }

        foreach (var target in this.GetAll<IDrop>())
            target.OnDrop(new PointerEvent { Position = Transform.Position, Dragged = card });
        card.Get<KanjiNoteDragHandler>()!.EndDragProcess();
    }

    public bool OnCancel()
    {
        var card = _draggedNote.Card;
        card?.Get<KanjiNoteDragHandler>()!.EndDragProcess();
        return card != null;
    }
}

/// <summary>Keeps the dragged card at the pointer, or beside the selected widget while keys carry it.</summary>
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
