/// <summary>What a completed word lesson gives.</summary>
internal static class LessonRewards
{
    public static IEnumerable<DictionaryEntry> WordsOf(this JapaneseWordDictionary dictionary, LessonData lesson) =>
        lesson is WordLessonData wordLesson ? dictionary.GetWordsFromLesson(wordLesson) ?? [] : [];

    /// <summary>Discovers the words and adds them to the reviews, without saving.</summary>
    public static void Unlock(this WordsSavedDataHolder discovered, IEnumerable<DictionaryEntry> words, LearningWordsSaveDataHolder reviews)
    {
        foreach (var word in words)
        {
            discovered.UnlockWord(word.Key, save: false);
            reviews.AddNewWord(word.Key, save: false);
        }
    }
}
