using Localization;
using TextTools;
using Tools;

/// <summary>Counts down to the moment when the next word will wait, or tells how many are due beyond those of today. Empty while words wait.</summary>
public sealed class NextReviewTimeTextView : BasicText
{
    private const string LocalizationKey = "Screen/Book/NextReviewIn";

    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;

    public static string GetText(TimeSpan span) =>
        span < TimeSpan.Zero ? "" : new LocalizedString(LocalizationKey).Replace("#VALUE", span.ToLocalizedString());

    public static string GetText(int moreDue) => moreDue == 0 ? ""
        : new LocalizedString(moreDue == 1 ? "Review/OneMoreDue" : "Review/MoreDue").Replace("#VALUE", moreDue.ToCultureString());

    protected override void OnEnabled() => _wordsDueDate.ToReviewNow
        .Select(static now => now.Next is { } next ? CountDown(next) : Observable.Return(now.Waiting > 0 ? "" : GetText(now.MoreDue)))
        .Switch()
        .Subscribe(SetText)
        .AddToEnabled(this);

    /// <summary>Goes by the calendar, because game time stands still while the computer sleeps.</summary>
    private static Observable<string> CountDown(DateTime due)
    {
        var duration = due - Time.UtcNow;
        var step = duration.TotalMinutes <= 60 ? TimeSpan.FromSeconds(1) : duration.TotalHours <= 24 ? TimeSpan.FromMinutes(1) : TimeSpan.FromHours(1);
        return Observable.Interval(TimeSpan.FromSeconds(1), Time.UnscaledClock)
            .Select(_ => duration - Math.Round((duration - (due - Time.UtcNow)) / step) * step)
            .Prepend(duration)
            .DistinctUntilChanged()
            .TakeWhile(static left => left >= TimeSpan.Zero)
            .Select(GetText);
    }
}
