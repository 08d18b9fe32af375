using Badges;

/// <summary>Keeps a badge at the number of review tests that it takes to clear today's words.</summary>
public sealed class SmartTestBadgeDataHandler : Component
{
    private const float RefreshDelaySeconds = 600;

    [Authored] private SimpleBadgeData _badgeData = null!;
    [Authored] private LearningWordsSaveDataHolder _savedWordData = null!;
    [Authored] private SRSData _srsData = null!;

    public void RefreshValue()
    {
        // The date may have changed during play.
        _savedWordData.RefreshWordsToReviewTodayIfNeeded();
        var limit = Math.Max(1, GameOptions.Instance.TestQuestionNumber.Value);
        _badgeData.SetValue((int)MathF.Ceiling((float)_savedWordData.GetWordsToReviewTodayTotalCount() / limit), forceNotify: false);
    }

    protected override void OnEnabled() => Observable
        .Merge(
            _savedWordData.OnDueDateChanged.QuietFrames(1).AsUnitObservable(),
            _savedWordData.InitDone,
            GameOptions.Instance.TestQuestionNumber.Property.AsUnitObservable(),
            Observable.Interval(TimeSpan.FromSeconds(RefreshDelaySeconds / _srsData.Multiplier)),
            App.FocusChanged.Where(static hasFocus => hasFocus).AsUnitObservable())
        .Subscribe(_ => RefreshValue())
        .AddToEnabled(this);
}
