/// <summary>Unlocks the words of a lesson and adds them to the reviews when it is passed.</summary>
public sealed class WordLessonWordUnlocker : Component
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;
    [Authored] private JapaneseWordDictionary _dictionary = null!;

    protected override void OnStarted() => LessonsEvents.Instance.OnLessonFinished.Subscribe(end =>
    {
        if (end is not (true, WordLessonData lesson))
            return;

        _wordSavedData.Unlock(_dictionary.WordsOf(lesson), _wordsDueDate);
        _wordSavedData.Save();
        _wordsDueDate.Save();
    }).AddTo(this);
}
