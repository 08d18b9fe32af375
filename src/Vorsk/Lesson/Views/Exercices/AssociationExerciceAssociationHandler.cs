using UITools;

/// <summary>Matches the selected word with the selected card, and publishes whether they belong together.</summary>
public sealed class AssociationExerciceAssociationHandler : Component
{
    [Authored] private AssociationExerciceFlashCardAssociableElement[] _flashCardElements = [];
    [Authored] private AssociationExerciceWordAssociableElement[] _wordElements = [];

    private readonly Subject<AssociationExerciceResponse> _onAssociationDone = new();
    private LessonDataContainer _data = null!;
    private bool _isUntouched;

    public Observable<AssociationExerciceResponse> OnAssociationDone => _onAssociationDone;

    public FlashCardAssociationExercice? CurrentExercice => _data.CurrentExercice.Value as FlashCardAssociationExercice;

    protected override void OnCreated()
    {
        _data = this.GetAbove<LessonDataContainer>()!;
        foreach (var card in _flashCardElements)
            card.OnSelected.DelayFrames(1).Subscribe(_ => Associate(Array.Find(_wordElements, static word => word.IsSelected), card, isFlashCardLast: true)).AddTo(this);
        foreach (var word in _wordElements)
            word.OnSelected.DelayFrames(1).Subscribe(_ => Associate(word, Array.Find(_flashCardElements, static card => card.IsSelected), isFlashCardLast: false)).AddTo(this);
        foreach (var element in _wordElements.Concat<Component>(_flashCardElements))
            element.Get<ReactiveSelectableButton>()!.IsSelected.Skip(1).Subscribe(_ => _isUntouched = false).AddTo(this);
        _data.CurrentExercice.DelayFrames(1).Subscribe(_ => _isUntouched = true).AddTo(this);
    }

    /// <summary>
    /// Keys begin at a word, unless something is chosen. After a click nothing is highlighted, so the first press of the confirm key must not
    /// find a word marked as first: it would take it unseen.
    /// </summary>
    protected override void OnUpdate()
    {
        var isChoosing = Array.Exists(_wordElements, static word => word.IsSelected) || Array.Exists(_flashCardElements, static card => card.IsSelected);
        foreach (var word in _wordElements)
            word.Get<Button>()!.KeyReach = _isUntouched || Focus.IsByKeys && !isChoosing ? KeyReach.First : KeyReach.Full;
    }

    private void Associate(AssociationExerciceWordAssociableElement? word, AssociationExerciceFlashCardAssociableElement? card, bool isFlashCardLast)
    {
        if (word?.Word is { } entry && card != null && CurrentExercice is { } exercice)
            _onAssociationDone.OnNext(new(exercice.AssociateElementWithFlashCard(entry, card.FlashCardIndex), card, word, isFlashCardLast));
        else if (Focus.IsByKeys)
            Focus.Select(FindNearest(word != null ? _flashCardElements : _wordElements, (Component?)word ?? card!)?.Object);
    }

    /// <summary>After a word, keys go on at the nearest card, and after a card at the nearest word. A second press on the chosen one would take the choice back.</summary>
    private static Component? FindNearest(IEnumerable<AssociationExerciceAssociableElement> others, Component chosen) => others
        .Where(static other => other.Get<Selectable>() is { IsInteractable: true })
        .MinBy(other => Vector2.Distance(other.Transform.Position, chosen.Transform.Position));
}
