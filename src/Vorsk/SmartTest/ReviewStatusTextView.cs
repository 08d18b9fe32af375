using Localization;
using TextTools;
using Tools;

/// <summary>Shows how many words are due today, and updates when the first one falls due while it is visible.</summary>
public sealed class ReviewStatusTextView : BasicText
{
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;

    protected override void OnEnabled()
    {
        Refresh();
        if (_wordsDueDate.GetClosestReviewDeadline() is { Ticks: >= 0 } left)
            After.Seconds(left.TotalSeconds + 1).Subscribe(_ => Refresh()).AddToEnabled(this);
    }

    private void Refresh()
    {
        _wordsDueDate.RefreshWordsToReviewTodayIfNeeded();
        var waiting = _wordsDueDate.GetWordsToReviewTodayTotalCount();
        var key = _wordsDueDate.Count == 0 ? "Review/NoWords" : waiting switch { 0 => "Review/NothingDue", 1 => "Review/OneWaits", _ => "Review/Waiting" };
        SetText(new LocalizedString(key).Replace("#VALUE", waiting.ToCultureString()));
    }
}
