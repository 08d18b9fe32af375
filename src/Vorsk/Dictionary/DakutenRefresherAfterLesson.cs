/// <summary>Extends the known kana when a lesson has taught new ones or the marks ゛ and ゜.</summary>
public sealed class DakutenRefresherAfterLesson : Component
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private LessonsSavedDataHolder _lessons = null!;
    [Authored] private Lazy<LessonData>? _dakutenLesson;

    public void Refresh() => _wordSavedData.RefreshDakutenInKanaListIfNeeded();

    protected override void OnStarted() => _lessons.LessonCompletedObservable
        .Where(lesson => lesson is WordLessonData || lesson == _dakutenLesson?.Value)
        .OncePerFrame()
        .Subscribe(_ => Refresh())
        .AddTo(this);
}
