using Badges;

/// <summary>Keeps one badge at the number of review tests that it takes to clear today's words, and another at the number of words.</summary>
public sealed class SmartTestBadgeDataHandler : Component
{
    [Authored] private SimpleBadgeData _badgeData = null!;
    [Authored] private SimpleBadgeData _wordBadgeData = null!;
    [Authored] private LearningWordsSaveDataHolder _savedWordData = null!;

    public void RefreshValue()
    {
        var (count, limit) = (_savedWordData.ToReviewNow.Value.Waiting, Math.Max(1, GameOptions.Instance.TestQuestionNumber.Value));
        _badgeData.SetValue((int)MathF.Ceiling((float)count / limit), forceNotify: false);
        _wordBadgeData.SetValue(count, forceNotify: false);
    }

    protected override void OnStarted() => Observable
        .Merge(_savedWordData.ToReviewNow.AsUnitObservable(), GameOptions.Instance.TestQuestionNumber.Property.AsUnitObservable())
        .Subscribe(_ => RefreshValue())
        .AddTo(this);
}
