/*
 * Fills a bar with the saved progress of the lesson in the parent container, read again when that
 * lesson changes or when any lesson finishes.
 */
using UITools;

/// <summary>Shows how far the player has got in the lesson.</summary>
public sealed class LessonVisualIndicatorProgressBarView : ProgressBarView
{
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    private LessonReactiveDataContainer _data = null!;

    protected override void OnCreated()
    {
        _data = this.GetAbove<LessonReactiveDataContainer>()!;
        _data.Property.Subscribe(_ => Refresh()).AddTo(this);
        LessonsEvents.Instance.OnLessonFinished.QuietFrames(2).Subscribe(_ => Refresh()).AddTo(this);
    }

    private void Refresh()
    {
        // Without a lesson the bar keeps its last value.
        if (_data.Value is { } lesson)
            SetValue(_lessonSavedData.GetLessonProgress(lesson));
    }
}
