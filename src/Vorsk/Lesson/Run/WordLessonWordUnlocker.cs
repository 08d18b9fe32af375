using Audio;
using Japanese;

/// <summary>The player knows the words of a lesson once it is passed, and begins to review them.</summary>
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
