using Tools;

// Components that change a scene once a lesson is passed.

/// <summary>Shows an object only after the lesson, or only before it.</summary>
public sealed class ObjectSpawnerRelativeToLessonCompletion : Component
{
    [Authored] private SceneObject _object = null!;
    [Authored] private bool _isActiveAfterCompletion;
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;
    [Authored] private LessonData _lessonData = null!;

    public bool ShouldBeActive(bool isCompleted) => isCompleted == _isActiveAfterCompletion;

    public void Refresh(bool isCompleted) => _object.SetActive(ShouldBeActive(isCompleted));

    protected override void OnStarted()
    {
        var isCompleted = _lessonSavedData.IsLessonFinished(_lessonData);
        if (!isCompleted)
            LessonsEvents.Instance.WhenPassed(_lessonData).Take(1).Subscribe(_ => Refresh(isCompleted: true)).AddTo(this);
        Refresh(isCompleted);
    }
}

/// <summary>Shows one object before the lesson and another one after it.</summary>
public sealed class ObjectSwitcherAccordingToLessonCompletion : Component
{
    [Authored] private SceneObject _notCompletedObject = null!;
    [Authored] private SceneObject _completedObject = null!;
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;
    [Authored] private LessonData _lessonData = null!;

    public void Switch(bool isCompleted)
    {
        _completedObject.SetActive(isCompleted);
        _notCompletedObject.SetActive(!isCompleted);
    }

    protected override void OnCreated()
    {
        var isCompleted = _lessonSavedData.IsLessonFinished(_lessonData);
        if (!isCompleted)
            LessonsEvents.Instance.OnLessonFinished
                .QuietFrames(2)
                .Where(end => end.Success && end.Lesson == _lessonData)
                .Subscribe(_ => Switch(isCompleted: true))
                .AddTo(this);
        Switch(isCompleted);
    }
}

/// <summary>Fires when the player passes a lesson.</summary>
public sealed class TriggerAfterLessonCompleted : BaseTrigger
{
    [Authored] private LessonData _lesson = null!;
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    /// <summary>Fires at once when the lesson was passed before.</summary>
    [Authored] private bool _triggerOnStartIfCompleted;

    /// <summary>When true, passing the lesson again does not fire.</summary>
    [Authored] private bool _triggerOnlyFirstTimeLessonIsFinished = true;
    [Authored] private bool _dontListenToLessonCompletion;

    protected override void OnStarted()
    {
        if (_lessonSavedData.IsLessonFinished(_lesson))
        {
            if (_triggerOnStartIfCompleted)
                Trigger();
            if (_triggerOnStartIfCompleted || _triggerOnlyFirstTimeLessonIsFinished)
                return;
        }

        if (_dontListenToLessonCompletion)
            return;

        // A lesson with its own scene is completed while this scene is inactive, and raises no lesson-finished event.
        var passed = _lesson is SceneRelatedLessonData
            ? _lessonSavedData.LessonCompletedObservable.Where(lesson => lesson == _lesson).Select(_ => Observable.EveryUpdate().Where(_ => IsElligibleToTrigger())).Switch()
            : LessonsEvents.Instance.WhenPassed(_lesson);
        passed.Take(1).Subscribe(_ => Trigger()).AddTo(this);
    }
}
