using Tools;

/// <summary>Starts a lesson, by default only until the player has completed it.</summary>
public sealed class LessonStarter : Component, ITriggerable
{
    [Authored] private LessonData _minigameData = null!;
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;
    [Authored] private bool _alsoIfCompleted;

    public LessonData GetLessonData() => _minigameData;

    public bool IsLessonFinished() => _lessonSavedData.IsLessonFinished(_minigameData);

    public bool IsLessonStarted() => _lessonSavedData.IsLessonStarted(_minigameData);

    /// <summary>Starts the lesson even if it is completed.</summary>
    public void StartLesson() => LessonManager.Instance.StartLesson(_minigameData);

    public void Trigger(SceneObject? source = null)
    {
        if (!HasNoEffect())
            StartLesson();
    }

    public bool HasNoEffect() => !_alsoIfCompleted && IsLessonFinished();
}
