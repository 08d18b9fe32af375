/// <summary>Holds the word of one slot of the flash-card exercise.</summary>
public sealed class AssociationExerciceWordElementDataContainer : Component
{
    private readonly ReactiveValue<DictionaryEntry?> _word = new();

    public ReadOnlyReactiveValue<DictionaryEntry?> Word => _word;

    /// <summary>Notifies even when the word is unchanged.</summary>
    public void SetWord(DictionaryEntry? entry) => _word.SetValue(entry, forceNotify: true);
}

/// <summary>Holds the card of one slot of the flash-card exercise.</summary>
public sealed class AssociationExerciceFlashCardElementDataContainer : Component
{
    private readonly ReactiveValue<AssociationExerciceFlashCardElement?> _flashCard = new();

    /// <summary>The card's index in the exercise.</summary>
    public int Index { get; private set; }

    public ReadOnlyReactiveValue<AssociationExerciceFlashCardElement?> FlashCard => _flashCard;

    /// <summary>Notifies even when the card is unchanged.</summary>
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
