using Localization;
using Tools;

/// <summary>The player puts each word of a group on its card.</summary>
public sealed class FlashCardAssociationExercice(DictionaryEntry[] entries, DictionaryEntry topic, AlsoRightChoices alsoRight)
    : Exercice(topic, isSkipable: false)
{
    private readonly AssociationExerciceFlashCardElement[] _flashCards = Array.ConvertAll(entries, entry =>
        new AssociationExerciceFlashCardElement(entry, Array.Exists(entries, other => alsoRight.FitsPictureOf(entry, other)) ? null : entry.Image));

    public DictionaryEntry[] Entries { get; } = entries;

    public override string Description => new LocalizedString("Exercice/AssociateFlashCard/Description").GetText();

    public AssociationExerciceFlashCardElement GetFlashCard(int index) => _flashCards[index];

    public bool IsStarted() => Array.Exists(_flashCards, static card => card.IsAssociationDone);

    public bool AssociateElementWithFlashCard(DictionaryEntry element, int flashCardIndex) =>
        AssociateElementWithFlashCard(element, GetFlashCard(flashCardIndex));

    /// <summary>False when the word belongs to another card.</summary>
    public bool AssociateElementWithFlashCard(DictionaryEntry element, AssociationExerciceFlashCardElement flashCard)
    {
        if (element != flashCard.Entry)
            return false;

        flashCard.IsAssociationDone = true;
        if (Array.TrueForAll(_flashCards, static card => card.IsAssociationDone))
            Finish(notify: true);
        return true;
    }

    /// <summary>Shuffles the cards, never into the order of the words. They are not reshuffled once the player has begun.</summary>
    public override void Prepare()
    {
        if (IsStarted())
            return;

        do
            _flashCards.Shuffle();
        while (Entries.Length > 1 && _flashCards.Select(static card => card.Entry).SequenceEqual(Entries));
    }

    public override void AutoFinish()
    {
        foreach (var card in _flashCards)
            if (!card.IsAssociationDone)
                AssociateElementWithFlashCard(card.Entry, card);
    }
}

/// <summary>A card, and whether its word has been matched to it.</summary>
public sealed class AssociationExerciceFlashCardElement(DictionaryEntry entry, Sprite? image)
{
    public DictionaryEntry Entry { get; } = entry;

    /// <summary>Null if the card shows the meaning, because there is no picture or it fits another word of the exercise as well.</summary>
    public Sprite? Image { get; } = image;

    public bool IsAssociationDone { get; set; }

    public void Reset() => IsAssociationDone = false;
}
