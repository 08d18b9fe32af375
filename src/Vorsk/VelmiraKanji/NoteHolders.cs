using Tools;

namespace VelmiraKanji;

/// <summary>The note that is being dragged; null when there is none.</summary>
public sealed class KanjiNoteReactiveVariable : ReactiveVariable<IKanjiNote?>
{
    /// <summary>The card from which it was taken.</summary>
    public SceneObject? Card { get; set; }
}

/// <summary>The notes that were dealt for the current step.</summary>
public sealed class KanjiNotesDataContainer : ReactivePropertyDataContainer<IKanjiNote[]?>;

/// <summary>Makes the dragged note the model of the card that follows the pointer.</summary>
public sealed class DraggedNoteDataSetter : Component
{
    [Authored] private ModelContainer _container = null!;
    [Authored] private KanjiNoteReactiveVariable _draggedNote = null!;

    protected override void OnStarted() => _draggedNote.Property.Subscribe(note => _container.SetValue(note)).AddTo(this);
}

/// <summary>Turns its object into the bin.</summary>
public sealed class GarbageModelSetter : Component
{
    protected override void OnCreated() => this.Get<ModelContainer>()!.SetValue(new Garbage());
}
