/*
 * Fills a status label and a button from the words waiting today. Refresh does this once on
 * enabling; after that a check each second calls it again only if the display shows zero and a
 * word has fallen due. A count above zero is therefore not updated by the timer.
 */
using Localization;
using Tools;

/// <summary>Tells how many words wait to be reviewed today, and shows the button that fits.</summary>
public sealed class ReviewStatusView : Component
{
    private const float RefreshSec = 1;

    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;
    [Authored] private Label _status = null!;
    [Authored] private Button _button = null!;
    [Authored] private Label _buttonLabel = null!;

    /// <summary>
    /// Null until the first Refresh, which keeps the timer's filter false.
    /// </summary>
    private (bool HasWords, int Waiting)? _shown;

    protected override void OnEnabled()
    {
        _shown = null;
        Refresh();
        Observable.Interval(TimeSpan.FromSeconds(RefreshSec))
            .Where(_ => _shown?.Waiting == 0 && _wordsDueDate.IsAnyWordDue())
            .Subscribe(_ => Refresh())
            .AddToEnabled(this);
    }

    private void Refresh()
    {
        // Must come before the counting, so that the count is taken from today's list as renewed.
        _wordsDueDate.RefreshWordsToReviewTodayIfNeeded();
        var (hasWords, waiting) = (_wordsDueDate.Count > 0, _wordsDueDate.GetWordsToReviewTodayTotalCount());
        _shown = (hasWords, waiting);
        var key = !hasWords ? "Review/NoWords" : waiting == 0 ? "Review/NothingDue" : waiting == 1 ? "Review/OneWaits" : "Review/Waiting";
        _status.Text = new LocalizedString(key).Replace("#VALUE", waiting.ToCultureString());
        // With words but none waiting, the button offers practice; without any words it is
        // disabled.
        _buttonLabel.Text = new LocalizedString(hasWords && waiting == 0 ? "Review/Practise" : "Review/Start");
        _button.Interactable = hasWords;
    }
}
