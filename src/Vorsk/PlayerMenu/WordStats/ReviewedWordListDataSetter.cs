/// <summary>Fills the parent word list with the words under review each time it is enabled.</summary>
public sealed class ReviewedWordListDataSetter : Component
{
    [Authored] private LearningWordsSaveDataHolder _learningWords = null!;
    [Authored] private JapaneseWordDictionary _dictionary = null!;

    protected override void OnEnabled() => this.GetAbove<WordListDataContainer>()!
        .SetWordList([.. _learningWords.GetAll().Select(word => _dictionary.Get(word.Key)).OfType<DictionaryEntry>()]);
}
