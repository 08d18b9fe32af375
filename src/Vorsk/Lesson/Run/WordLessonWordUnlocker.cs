/// <summary>Unlocks the words of a lesson and adds them to the reviews when it is passed.</summary>
public sealed class WordLessonWordUnlocker : Component
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;
    [Authored] private JapaneseWordDictionary _dictionary = null!;

    protected override void OnStarted() => LessonsEvents.Instance.OnLessonFinished.Subscribe(end =>
    {
        if (end is (true, WordLessonData lesson))
            UnlockWordsOf(lesson);
    }).AddTo(this);

    private void UnlockWordsOf(WordLessonData lesson)
    {
        foreach (var word in _dictionary.GetWordsFromLesson(lesson) ?? [])
        {
            _wordSavedData.UnlockWord(word.Key, save: false);
            _wordsDueDate.AddNewWord(word.Key, save: false);
        }

        _wordSavedData.Save();
        _wordsDueDate.Save();
    }
}
