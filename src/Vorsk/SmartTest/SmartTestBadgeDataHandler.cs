using Badges;

/// <summary>Keeps one badge at the number of review tests that it takes to clear today's words, and another at the number of words.</summary>
public sealed class SmartTestBadgeDataHandler : Component
{
    private const float RefreshDelaySeconds = 600;

    [Authored] private SimpleBadgeData _badgeData = null!;
    [Authored] private SimpleBadgeData _wordBadgeData = null!;
    [Authored] private LearningWordsSaveDataHolder _savedWordData = null!;
    [Authored] private SRSData _srsData = null!;

    public void RefreshValue()
    {
        // The date may have changed during play.
        _savedWordData.RefreshWordsToReviewTodayIfNeeded();
        var (count, limit) = (_savedWordData.GetWordsToReviewTodayTotalCount(), Math.Max(1, GameOptions.Instance.TestQuestionNumber.Value));
        _badgeData.SetValue((int)MathF.Ceiling((float)count / limit), forceNotify: false);
        _wordBadgeData.SetValue(count, forceNotify: false);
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
