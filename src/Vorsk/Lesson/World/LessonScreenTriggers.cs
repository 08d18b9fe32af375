using Tools;

// Triggers for events of the lesson screen, used by tutorials for example.

/// <summary>Fires on each of its <see cref="Moments"/>. Does not subscribe if triggering would have no effect at the start.</summary>
public abstract class LessonScreenTrigger : BaseTrigger
{
    protected abstract Observable<Unit> Moments { get; }

    protected override void OnStarted()
    {
        if (!HasNoEffect())
            Moments.Subscribe(_ => Trigger()).AddTo(this);
    }
}

/// <summary>Fires at each page before an exercise of the lesson.</summary>
public sealed class TriggerOnWordLessonStarted : LessonScreenTrigger
{
    [Authored] private WordLessonData _lesson = null!;

    protected override Observable<Unit> Moments =>
        LessonsEvents.Instance.OnIntroScreenDisplayed.Where(page => page.Lesson == _lesson).AsUnitObservable();
}

/// <summary>Fires at each page of a word of the lesson, but not at its explanation.</summary>
public sealed class TriggerOnWordPageShown : LessonScreenTrigger
{
    [Authored] private WordLessonData _lesson = null!;

    protected override Observable<Unit> Moments => LessonManager.Instance.Get<LessonDataContainer>() is { } run
        ? run.CurrentLessonState.Where(state => state == LessonState.WordLessonPage && run.LessonData == _lesson).AsUnitObservable()
        : Observable.Empty<Unit>();
}

/// <summary>Fires at the page of one word.</summary>
public sealed class TriggerOnWordLessonElementStarted : LessonScreenTrigger
{
    [Authored] private string _wordKey = null!;

    protected override Observable<Unit> Moments => LessonsEvents.Instance.OnIntroScreenDisplayed
        .DelayFrames(1)
        .Where(page => page.RelatedExercice?.Topic is DictionaryEntry entry && entry.Key == _wordKey)
        .AsUnitObservable();
}

public sealed class TriggerOnWordLessonExerciceStarted : LessonScreenTrigger
{
    protected override Observable<Unit> Moments => LessonsEvents.Instance.OnExerciceStarted.DelayFrames(1);
}

public sealed class TriggerOnWordLessonExerciceFinished : LessonScreenTrigger
{
    protected override Observable<Unit> Moments => LessonsEvents.Instance.OnCurrentExerciceFinished.DelayFrames(1);
}
