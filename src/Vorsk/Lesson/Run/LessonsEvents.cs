using Tools;

/// <summary>Global events for lessons.</summary>
public sealed class LessonsEvents : LazySingleton<LessonsEvents>
{
    private readonly Subject<(bool Success, LessonData Lesson)> _onLessonFinished = new();
    private readonly Subject<(LessonData Lesson, Exercice? RelatedExercice)> _onIntroScreenDisplayed = new();
    private readonly Subject<Unit> _onExerciceStarted = new(), _onCurrentExerciceJustFinished = new(), _onCurrentExerciceFinished = new();

    /// <summary>Emits once for each run, also when the player leaves early.</summary>
    public Observable<(bool Success, LessonData Lesson)> OnLessonFinished => _onLessonFinished;

    /// <summary>Emits when a page is shown, with the exercise that follows it, or null when the lesson has only pages.</summary>
    public Observable<(LessonData Lesson, Exercice? RelatedExercice)> OnIntroScreenDisplayed => _onIntroScreenDisplayed;

    public Observable<Unit> OnExerciceStarted => _onExerciceStarted;

    public Observable<Unit> OnCurrentExerciceJustFinished => _onCurrentExerciceJustFinished;

    /// <summary>Emits shortly after an exercise is solved, just before the lesson continues.</summary>
    public Observable<Unit> OnCurrentExerciceFinished => _onCurrentExerciceFinished;

    public void LessonFinished(bool success, LessonData lesson) => _onLessonFinished.OnNext((success, lesson));

    public void IntroScreenDisplayed(LessonData lesson, Exercice? relatedExercice) => _onIntroScreenDisplayed.OnNext((lesson, relatedExercice));

    public void StartExercice() => _onExerciceStarted.OnNext(default);

    public void ExerciceJustFinished() => _onCurrentExerciceJustFinished.OnNext(default);

    public void ExerciceFinished() => _onCurrentExerciceFinished.OnNext(default);
}
