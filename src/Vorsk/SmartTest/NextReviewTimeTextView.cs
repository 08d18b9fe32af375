using Localization;
using TextTools;

/// <summary>Counts down to the moment when the next word is due; empty while a word is due already.</summary>
public sealed class NextReviewTimeTextView : BasicText
{
    private const string LocalizationKey = "Screen/Book/NextReviewIn";

    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;

    public TimeSpan GetNextReviewDuration() => _wordsDueDate.GetClosestReviewDeadline();

    public static string GetText(TimeSpan span) =>
        span < TimeSpan.Zero ? "" : new LocalizedString(LocalizationKey).Replace("#VALUE", span.ToLocalizedString());

    protected override void OnEnabled()
    {
        var duration = GetNextReviewDuration();
        SetText(GetText(duration));
        if (duration < TimeSpan.Zero)
            return;

        var step = duration.TotalMinutes <= 60 ? TimeSpan.FromSeconds(1) : duration.TotalHours <= 24 ? TimeSpan.FromMinutes(1) : TimeSpan.FromHours(1);
        Observable.Interval(step)
            .Select((_, index) => duration - (index + 1) * step)
            .TakeWhile(static left => left >= TimeSpan.Zero)
            .Subscribe(left => SetText(GetText(left)))
            .AddToEnabled(this);
    }
}
