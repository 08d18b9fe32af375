/// <summary>Chooses today's words again when the player returns to the game on another day.</summary>
public sealed class DailyReviewRefresher : Component
{
    [Authored] private LearningWordsSaveDataHolder _learningWordsSavedData = null!;

    protected override void OnStarted() => App.FocusChanged
        .Where(static hasFocus => hasFocus)
        .Subscribe(_ => _learningWordsSavedData.RefreshWordsToReviewTodayIfNeeded())
        .AddTo(this);
}
