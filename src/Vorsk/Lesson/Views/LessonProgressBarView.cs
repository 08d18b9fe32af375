/*
 * Keeps the bar at the share of finished exercises, recounted when the sequence changes or an
 * exercise has just finished.
 */
using UITools;

/// <summary>Shows how many exercises of the lesson are done.</summary>
public sealed class LessonProgressBarView : ProgressBarView
{
    private LessonDataContainer _data = null!;

    protected override void OnCreated() => _data = this.GetAbove<LessonDataContainer>()!;

    protected override void OnStarted()
    {
        _data.ExerciceSequenceProperty.Subscribe(_ => Refresh()).AddTo(this);
        LessonsEvents.Instance.OnCurrentExerciceJustFinished.Subscribe(_ => Refresh()).AddTo(this);
    }

    /// <summary>
    /// Three of twelve give 0.25. The cast avoids integer division.
    /// </summary>
    private void Refresh() => SetValue(_data.ExerciceSequence is { Count: > 0 } sequence ? (float)sequence.GetFinishedCount() / sequence.Count : 0);
}
