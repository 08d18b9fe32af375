using Minigames;
using Tools;

namespace VelmiraKanji.Views;

/// <summary>Base of the moves on a card; a wrong move costs a life.</summary>
public abstract class KanjiNoteMove : MinigameComponent
{
    [Authored] private GameLife _gameLife = null!;

    protected ModelContainer Data => this.GetAbove<ModelContainer>()!;

    public void Fail()
    {
        this.GetBelow<UITools.ImageFlash>()?.Trigger();
        _gameLife.LooseOne();
        VelmiraKanjiEvents.Instance.NotifyFail();
        _events.NotifyFail();
    }

    protected void Succeed(IKanjiNote note)
    {
        VelmiraKanjiEvents.Instance.NotifySuccess(note, Transform.Position);
        _events.NotifySuccess();
    }
}

/// <summary>
/// Handles a dropped note: it moves to an empty slot, stacks on a note of its word, or is discarded in the bin if it is an intruder.
/// </summary>
public sealed class KanjiNoteDropHandler : KanjiNoteMove, IDrop
{
    public void OnDrop(PointerEvent pointer)
    {
        if (pointer.Dragged?.Get<KanjiNoteDragHandler>() is not { IsDragging: true } dragged || dragged.Object == Object)
            return;

        var source = dragged.GetAbove<ModelContainer>()!;
        var (note, target) = (source.GetValue<IKanjiNote>()!, Data.GetValue<IKanjiNote>()!);
        if (target is not EmptyNote && !note.IsMatching(target))
        {
            Fail();
            return;
        }

        source.SetValue(new EmptyNote());
        if (target is not Garbage)
            Data.SetValue(target is EmptyNote ? note : new StackedKanjiNote([target, note]));
        if (target is not EmptyNote)
            Succeed(note);
    }
}

/// <summary>Throws the note of its card into the bin without dragging.</summary>
public sealed class KanjiNoteGarbageThrower : KanjiNoteMove, ITriggerable
{
    public void Trigger(SceneObject? source = null)
    {
        if (!IsPlaying || Data.GetValue<IKanjiNote>() is not { } note || note is EmptyNote)
            return;

        if (note.IsIntruder())
            ThrowToGarbage(note);
        else
            Fail();
    }

    public void ThrowToGarbage(IKanjiNote note)
    {
        Data.SetValue(new EmptyNote());
        Succeed(note);
    }
}
