/// <summary>Lays out the words and cards of a flash-card exercise.</summary>
public sealed class FlashCardAssociationExercicePanelView : LessonExercicePanelView<FlashCardAssociationExercice>
{
    /// <summary>
    /// Slots are paired by index with _flashCardData. The slot count is taken from this array, so
    /// the card array must be at least as long, or Init would index past its end.
    /// </summary>
    [Authored] private AssociationExerciceWordElementDataContainer[] _wordElementsData = [];
    [Authored] private AssociationExerciceFlashCardElementDataContainer[] _flashCardData = [];

    private AssociationExerciceWordElementView[] _wordElementViews = [];
    private AssociationExerciceFlashCardElementView[] _flashCardViews = [];
    private int _nElements;

    protected override void OnCreated()
    {
        // The views sit beside their data containers and keep the same order, so one index serves
        // the container and the view of a slot. They and the count are set before base.OnCreated;
        // an Init that ran earlier would see a count of 0 and fill nothing.
        _wordElementViews = Array.ConvertAll(_wordElementsData, static data => data.Get<AssociationExerciceWordElementView>()!);
        _flashCardViews = Array.ConvertAll(_flashCardData, static data => data.Get<AssociationExerciceFlashCardElementView>()!);
        _nElements = _wordElementsData.Length;
        base.OnCreated();
    }

    protected override void Init(FlashCardAssociationExercice exercice)
    {
        // Runs over the slots, not the entries: with 6 slots and 4 entries, slots 0 to 3 are
        // filled and 4 and 5 are hidden. Entries beyond the last slot are not shown.
        for (var i = 0; i < _nElements; i++)
        {
            var isUsed = i < exercice.Entries.Length;
            if (isUsed)
            {
                // The containers must be filled before Show is called below, because the views
                // read their word or card from them at that moment and do not listen for later
                // changes.
                _wordElementsData[i].SetWord(exercice.Entries[i]);
                _flashCardData[i].SetFlashCard(exercice.GetFlashCard(i), i);
            }

            _wordElementViews[i].Show(isUsed);
            _flashCardViews[i].Show(isUsed);
        }
    }
}

/// <summary>Shows a word as it is written.</summary>
public sealed class AssociationExerciceWordElementView : Component
{
    [Authored] private Label _text = null!;

    public void Show(bool show)
    {
        Object.SetActive(show);
        // A hidden slot, or one without a word, keeps its former text.
        if (show && this.Get<AssociationExerciceWordElementDataContainer>()!.Word.Value is { } entry)
            _text.Text = entry.Word.Word;
    }
}

/// <summary>Shows a card's picture, or its word's meaning if it has no picture.</summary>
public sealed class AssociationExerciceFlashCardElementView : Component
{
    [Authored] private Image _image = null!;
    [Authored] private Label _text = null!;

    public void Show(bool show)
    {
        Object.SetActive(show);
        if (!show || this.Get<AssociationExerciceFlashCardElementDataContainer>()!.FlashCard.Value is not { } card)
            return;

        _image.Sprite = card.Image;
        // Picture and text exclude each other: exactly one of the two objects is active once a
        // card is shown.
        _image.Object.SetActive(card.Image != null);
        _text.Object.SetActive(card.Image == null);
        _text.Text = card.Entry.GetMeaning(withNotes: false, withKeyWords: false, skipOneMoreLineForPronunciationWarning: true);
    }
}
