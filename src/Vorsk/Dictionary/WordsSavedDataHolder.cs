using SaveSystem;

/// <summary>The words that the player has discovered. They follow from the completed lessons, so it has no file.</summary>
public sealed class WordsSavedDataHolder : BasicSaveData
{
    [Authored] private JapaneseWordDictionary _wordDictionary = null!;
    [Authored] private LessonDataList _lessonsList = null!;
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    private readonly HashSet<string> _wordKeys = [];
    private readonly Subject<string> _onWordUnlocked = new();

    /// <summary>The key of each word that is discovered while the player plays.</summary>
    public Observable<string> OnWordUnlocked => _onWordUnlocked;

    public int WordCount => _wordKeys.Count;

    public override int LoadPriority => 0;

    public bool IsDiscovered(string key) => _wordKeys.Contains(key);

    public void UnlockWord(string key, bool save)
    {
        if (!_wordKeys.Add(key))
            return;

        _onWordUnlocked.OnNext(key);
        if (save)
            Save();
    }

    public override void LoadDefaultData() => ClearContent();

    public override bool SaveFileExists(string saveFolder) => true;

    public override string ReadSaveFileContent(string saveFolder) => "";

    public override bool CanDisplaySavefeedback() => false;

    protected override void ClearContent() => _wordKeys.Clear();

    protected override void SaveProcess(string saveFolder) { }

    protected override void LoadProcess(string saveFolder)
    {
        foreach (var key in _lessonSavedData.ReadData(saveFolder)?.C ?? [])
            if (_lessonsList.GetLesson(key) is WordLessonData lesson)
                foreach (var word in _wordDictionary.GetWordsFromLesson(lesson) ?? [])
                    _wordKeys.Add(word.Key);
    }
}
