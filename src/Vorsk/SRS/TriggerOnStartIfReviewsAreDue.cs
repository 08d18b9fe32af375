using Tools;

/// <summary>Fires when the scene begins and a word is due for review.</summary>
public sealed class TriggerOnStartIfReviewsAreDue : BaseTrigger
{
    [Authored] private LearningWordsSaveDataHolder _reviews = null!;

    protected override void OnStarted()
    {
        if (_reviews.ToReviewNow.Value.IsAnyDue)
            Trigger();
    }
}
