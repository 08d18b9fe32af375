/// <summary>Lets words join today's list when they fall due, and begins a new list after midnight.</summary>
public sealed class DailyReviewRefresher : Component
{
    private static readonly TimeSpan Period = TimeSpan.FromSeconds(1);

    [Authored] private LearningWordsSaveDataHolder _learningWordsSavedData = null!;

    protected override void OnStarted() => Observable
        .Merge(
            Observable.Interval(Period, Time.UnscaledClock),
            App.FocusChanged.Where(static hasFocus => hasFocus).AsUnitObservable(),
            GameOptions.Instance.NumberOfReviewPerDay.Property.AsUnitObservable())
        .Subscribe(_ => _learningWordsSavedData.RefreshWordsToReviewTodayIfNeeded())
        .AddTo(this);
}
