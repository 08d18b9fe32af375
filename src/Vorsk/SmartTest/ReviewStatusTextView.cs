/*
 * Rewrites its localized text whenever ToReviewNow emits while it is enabled.
 */
using Localization;
using TextTools;
using Tools;

/// <summary>Shows how many words wait today.</summary>
public sealed class ReviewStatusTextView : BasicText
{
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;

    protected override void OnEnabled() => _wordsDueDate.ToReviewNow.Subscribe(now => Show(now.Waiting)).AddToEnabled(this);

    private void Show(int waiting)
    {
        // The empty word list is tested first, since it too has zero words waiting and would
        // otherwise read as nothing due.
        var key = _wordsDueDate.Count == 0 ? "Review/NoWords" : waiting switch { 0 => "Review/NothingDue", 1 => "Review/OneWaits", _ => "Review/Waiting" };
        SetText(new LocalizedString(key).Replace("#VALUE", waiting.ToCultureString()));
    }
}
