using Tools;

/// <summary>The word of one place of the flash-card exercise.</summary>
public sealed class AssociationExerciceWordElementDataContainer : Component
{
    private readonly ReactiveValue<DictionaryEntry?> _word = new();

    public ReadOnlyReactiveValue<DictionaryEntry?> Word => _word;

    /// <summary>Also announced when the word is the same as before.</summary>
    public void SetWord(DictionaryEntry? entry) => _word.SetValue(entry, forceNotify: true);
}

/// <summary>The card of one place of the flash-card exercise.</summary>
public sealed class AssociationExerciceFlashCardElementDataContainer : Component
{
    private readonly ReactiveValue<AssociationExerciceFlashCardElement?> _flashCard = new();

    /// <summary>Its place among the cards of the exercise.</summary>
    public int Index { get; private set; }

    public ReadOnlyReactiveValue<AssociationExerciceFlashCardElement?> FlashCard => _flashCard;

    /// <summary>Also announced when the card is the same as before.</summary>
    public void SetFlashCard(AssociationExerciceFlashCardElement? flashCard, int index)
    {
        Index = index;
        _flashCard.SetValue(flashCard, forceNotify: true);
    }
}

/// <summary>A word that the player has put on a card.</summary>
/// <param name="IsFlashCardSelectedLast">The player chose the word first.</param>
public readonly record struct AssociationExerciceResponse(
    bool IsCorrect, AssociationExerciceFlashCardAssociableElement FlashCardElement, AssociationExerciceWordAssociableElement WordElement,
    bool IsFlashCardSelectedLast);
