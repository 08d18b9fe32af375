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
        .Select(static now => now.Next is { } next ? CountDown(next - Time.UtcNow) : Observable.Return(now.Waiting > 0 ? "" : GetText(now.MoreDue)))
        .Switch()
        .Subscribe(SetText)
        .AddToEnabled(this);

    private static Observable<string> CountDown(TimeSpan duration)
    {
        var step = duration.TotalMinutes <= 60 ? TimeSpan.FromSeconds(1) : duration.TotalHours <= 24 ? TimeSpan.FromMinutes(1) : TimeSpan.FromHours(1);
        return Observable.Interval(step)
            .Select((_, index) => duration - (index + 1) * step)
            .Prepend(duration)
            .TakeWhile(static left => left >= TimeSpan.Zero)
            .Select(GetText);
    }
}
