/// <summary>Fills the word list above it with the words that are under review, whenever it appears.</summary>
public sealed class ReviewedWordListDataSetter : Component
{
    [Authored] private LearningWordsSaveDataHolder _learningWords = null!;
    [Authored] private JapaneseWordDictionary _dictionary = null!;

    protected override void OnEnabled() => this.GetAbove<WordListDataContainer>()!
        .SetWordList([.. _learningWords.GetAll().Select(word => _dictionary.Get(word.Key)).OfType<DictionaryEntry>()]);
}
