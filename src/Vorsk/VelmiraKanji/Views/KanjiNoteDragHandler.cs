/*
 * Keeps the card's visibility in step with the drag state that the cards share, the dragged card
 * and its note: a drag starts through BeginDragProcess and ends, by pointer, game state or
 * disabling, through EndDragProcess.
 */
using Minigames;
using Tools;

namespace VelmiraKanji.Views;

/// <summary>Starts dragging the note of its card, and hides the card during the drag.</summary>
public sealed class KanjiNoteDragHandler : MinigameComponent, IBeginDrag, IEndDrag
{
    [Authored] private KanjiNoteReactiveVariable _draggedKanjiNote = null!;
    [Authored] private CanvasGroup _canvasGroup = null!;

    public bool IsDragging => _draggedKanjiNote.Card == Object;

    public void OnBeginDrag(PointerEvent pointer) => BeginDragProcess();

    public void OnEndDrag(PointerEvent pointer) => EndDragProcess();

    public void BeginDragProcess()
    {
        // A drag still open, even of this card, ends first, so that its card is visible again
        // before another one is hidden.
        _draggedKanjiNote.Card?.Get<KanjiNoteDragHandler>()!.EndDragProcess();
        if (!IsPlaying || this.GetModel<IKanjiNote>() is not { } note || note is EmptyNote)
            return;

        _canvasGroup.Alpha = 0;
        _draggedKanjiNote.Card = Object;
        _draggedKanjiNote.SetValue(note);
    }

    public void EndDragProcess()
    {
        // Only the dragged card may clear the shared state, so disabling another card leaves the
        // drag alone.
        if (!IsDragging)
            return;

        _canvasGroup.Alpha = 1;
        _draggedKanjiNote.Card = null;
        _draggedKanjiNote.SetValue(null);
    }

    /// <summary>After the game, keys go on at its result.</summary>
    protected override void OnStateChanged(GameState state)
    {
        EndDragProcess();
        this.Get<Selectable>()!.Interactable = state != GameState.GameOver;
    }

    protected override void OnDisabled() => EndDragProcess();
}
