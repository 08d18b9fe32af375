using Audio;
using Japanese;

/// <summary>Remembers how far the player got when a lesson ends.</summary>
public sealed class LessonSaver : Component
{
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    protected override void OnStarted()
    {
        var data = this.Get<LessonDataContainer>()!;
        LessonsEvents.Instance.OnLessonFinished
            .Select(end => (end.Lesson, Exercices: data.ExerciceSequence!))
            .DelayFrames(2)
            .Subscribe(end => _lessonSavedData.SaveLessonProgress(end.Lesson, end.Exercices))
            .AddTo(this);
    }
}

/// <summary>Remembers how far the player got when the game ends in the middle of a lesson.</summary>
public sealed class BrokenOffLessonSaver : Component
{
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    protected override void OnDisabled()
    {
        var data = this.Get<LessonDataContainer>()!;
        if (data is { CurrentLessonState.Value: not LessonState.NotStarted, ExerciceSequence: { } exercices } && !exercices.IsFinished())
            _lessonSavedData.SaveLessonProgress(data.LessonData, exercices);
    }
}

/// <summary>Goes on with an unfinished lesson where the player left it.</summary>
public sealed class LessonExerciceAutoSkipper : Component
{
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    protected override void OnStarted()
    {
        var data = this.GetAbove<LessonDataContainer>()!;
        data.ExerciceSequenceProperty.Subscribe(sequence =>
        {
            if (sequence != null && _lessonSavedData.GetNotCompletedLesson(data.LessonData.Key) is { } saved)
                sequence.FinishNFirst(saved.NStepFinished);
        }).AddTo(this);
    }
}

/// <summary>Plays the music of the lesson as long as it lasts.</summary>
public sealed class LessonMusicPlayer : Component
{
    protected override void OnCreated()
    {
        var data = this.GetAbove<LessonDataContainer>()!;
        data.CurrentLessonState
            .Where(static state => state == LessonState.Started)
            .Subscribe(_ => GameMusicPlayer.Instance?.PlayMusic(data.LessonData.Music, forceAddToStack: false))
            .AddTo(this);
        LessonsEvents.Instance.OnLessonFinished.Subscribe(_ => StopMusicOf(data.LessonData)).AddTo(this);
    }

    private static void StopMusicOf(LessonData lesson)
    {
        if (lesson.Music != null && GameMusicPlayer.Instance is { } player && player.GetCurrentMusic() == lesson.Music)
            player.StopCurrentMusic();
    }
}

/// <summary>Knows the kana that the player meets first with the current word; none when there is no word.</summary>
public sealed class LessonNewKanaDataContainer : Component
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;

    private readonly ReactiveValue<List<Kana>?> _newKanaProperty = new();

    public ReadOnlyReactiveValue<List<Kana>?> NewKanaProperty => _newKanaProperty;

    protected override void OnStarted() => this.GetAbove<LessonDataContainer>()!.CurrentTopic
        .Subscribe(topic => _newKanaProperty.Value = GetNewKanaFromCurrentEntry(topic))
        .AddTo(this);

    private List<Kana>? GetNewKanaFromCurrentEntry(ILessonTopic? topic) => topic is DictionaryEntry entry
        ? [.. entry.GetUniqueKanaList().Where(kana => !_wordSavedData.IsKanaUnlocked(kana)).Select(Kana.FromString)]
        : null;
}

/// <summary>Tells the views beside it about the current word.</summary>
public sealed class LessonTopicDictionaryEntrySetter : Component
{
    protected override void OnStarted()
    {
        var container = this.Get<DictionaryEntryDataContainer>()!;
        this.GetAbove<LessonDataContainer>()!.CurrentTopic.Subscribe(topic => container.SetValue(topic as DictionaryEntry)).AddTo(this);
    }
}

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

/// <summary>The player knows the forms of a lesson once it is passed.</summary>
public sealed class ConjugationLessonFormUnlocker : Component
{
    [Authored] private ConjugationSaveDataHolder _savedData = null!;

    protected override void OnStarted() => LessonsEvents.Instance.OnLessonFinished.Subscribe(end =>
    {
        if (end is (true, ConjugationLessonData lesson))
            foreach (var form in lesson.Forms)
                _savedData.Unlock(form, save: true);
    }).AddTo(this);
}
