using SaveSystem;

/// <summary>The lessons that the player has completed in the slot, and how far they got in others.</summary>
public sealed class LessonsSavedDataHolder : JsonBasedSaveData<SerializableLessonsSavedData>
{
    [Authored] private Lazy<LessonDataList> _gameLessons = null!;

    private readonly HashSet<string> _completedLessons = [];
    private readonly Dictionary<string, LessonSavedData> _runningLessons = [];
    private readonly Subject<LessonData> _lessonCompleted = new();

    public Observable<LessonData> LessonCompletedObservable => _lessonCompleted;

    public bool IsLessonFinished(LessonData lesson) => IsLessonFinished(lesson.Key);

    public bool IsLessonFinished(string key) => _completedLessons.Contains(key);

    /// <summary>Also true when it is finished.</summary>
    public bool IsLessonStarted(LessonData lesson) => IsLessonStarted(lesson.Key);

    public bool IsLessonStarted(string key) => _runningLessons.ContainsKey(key) || IsLessonFinished(key);

    /// <summary>From 0 to 1.</summary>
    public float GetLessonProgress(LessonData lesson) =>
        IsLessonFinished(lesson) ? 1
        : GetNotCompletedLesson(lesson.Key) is not { } running ? 0
        : running.Total == 0 ? 1
        : (float)running.NStepFinished / running.Total;

    public LessonSavedData? GetNotCompletedLesson(string key) => _runningLessons.GetValueOrDefault(key);

    /// <summary>Most recently completed first; null entries are lessons that the game no longer has.</summary>
    public LessonData?[] GetLessonsFinished() => [.. _completedLessons.Select(_gameLessons.Value.GetLesson).Reverse()];

    public void CompleteLesson(LessonData lesson, bool save)
    {
        if (IsLessonFinished(lesson))
            return;

        _runningLessons.Remove(lesson.Key);
        _completedLessons.Add(lesson.Key);
        _lessonCompleted.OnNext(lesson);
        if (save)
            Save();
    }

    /// <summary>Marks the lesson as completed, or stores the progress of its last run. A completed lesson stays completed.</summary>
    public void SaveLessonProgress(LessonData lesson, ExerciceSequence sequence)
    {
        if (IsLessonFinished(lesson))
            return;

        if (sequence.IsFinished())
        {
            CompleteLesson(lesson, save: true);
            return;
        }

        _runningLessons[lesson.Key] = new LessonSavedData(lesson.Key, sequence.GetFinishedCount(), sequence.Count);
        // A lesson that was only opened is no progress: it waits for the next save.
        if (sequence.GetFinishedCount() > 0)
            Save();
    }

    protected override void ClearContent()
    {
        _completedLessons.Clear();
        _runningLessons.Clear();
    }

    protected override void Load(SerializableLessonsSavedData data)
    {
        foreach (var running in data.R ?? [])
            _runningLessons[running.K] = LessonSavedData.FromSerializedData(running);
        _completedLessons.UnionWith(data.C ?? []);
    }

    protected override SerializableLessonsSavedData ToSerializableData() => new()
    {
        C = [.. _completedLessons],
        R = [.. _runningLessons.Values.Select(running => running.ToSerializable())],
    };
}

/// <summary>How many exercises of an unfinished lesson are done.</summary>
public sealed record LessonSavedData(string Key, int NStepFinished, int Total)
{
    public static LessonSavedData FromSerializedData(SerializableRunningLessonData data) => new(data.K, data.N, data.T);

    public SerializableRunningLessonData ToSerializable() => new() { K = Key, N = NStepFinished, T = Total };
}

/// <summary>The completed lessons in order, and those that were left before their end.</summary>
public sealed class SerializableLessonsSavedData
{
    public string[]? C;
    public SerializableRunningLessonData[]? R;
}

/// <summary>A lesson's key, its number of finished exercises and its total.</summary>
public sealed class SerializableRunningLessonData
{
    public string K = "";
    public int N;
    public int T;
}
