/*
 * Saves a score, sends it through the save data holder and shows a toast with the outcome. The
 * holder clears the unsent mark itself, so this component only reacts to the result. Loading the
 * slot sends a marked score again by the same path.
 */
using MicroMessage;
using Tools;

namespace PlayFabHelper;

/// <summary>Submits scores to one leaderboard. Unsent scores are retried whenever the slot loads.</summary>
public sealed class LeaderboardUpdater : Component
{
    private const float ToastSec = 2;

    [Authored] private LeaderboardData _leaderboard = null!;
    [Authored] private PlayFabLeaderboardSaveDataHolder _leaderboardSavedData = null!;
    [Authored] private bool _checkRefreshOnStart = true;
    [Authored] private MicroMessageBlueprint? _microMessage;
    [Authored] private bool _showSuccessMessage = true;
    [Authored] private GameText _successMessage = new();
    [Authored] private bool _showErrorMessage = true;
    /// <summary>"#ERROR" is replaced by the name of the backend's error, or else by <see cref="_unknownError"/>.</summary>
    [Authored] private GameText _errorMessage = new();
    [Authored] private GameText _unknownError = new();
    [Authored] private Color _successColor = Color.Lime;
    [Authored] private Color _errorColor = Color.Red;

    public void SendScoreToLeaderboard(int score)
    {
        // Saving comes first because Send compares the score with the saved best. With a best of
        // 500, a score of 300 is still sent, but the 500 keeps its mark.
        _leaderboardSavedData.UpdateScore(_leaderboard, score);
        if (_leaderboard.IsScoreHighEnough(score))
            _leaderboardSavedData.Send(_leaderboard, score).Where(static isSent => isSent).OnOutcome(_ => OnSent(), OnFailed).AddTo(this);
    }

    public void OnLeaderboardSaveDataLoaded()
    {
        // The saved best equals itself, so UpdateScore accepts it and it is sent again. One below
        // the minimum stays marked and unsent.
        if (_leaderboardSavedData.IsScoreDirty(_leaderboard))
            SendScoreToLeaderboard(_leaderboardSavedData.GetScore(_leaderboard));
    }

    protected override void OnStarted()
    {
        if (_checkRefreshOnStart)
            _leaderboardSavedData.OnDataLoaded.Subscribe(_ => OnLeaderboardSaveDataLoaded()).AddTo(this);
    }

    private void OnSent()
    {
        if (_showSuccessMessage)
            _microMessage?.Show(_successMessage, _successColor, ToastSec);
    }

    private void OnFailed(Exception failure)
    {
        // The backend's error name is escaped so that it can't act as markup in the toast.
        var reason = failure is PlayFabCustomError refusal ? RichText.Literal(refusal.PlayFabError.Name) : _unknownError;
        if (_showErrorMessage)
            _microMessage?.Show(_errorMessage.Replace("#ERROR", reason), _errorColor, ToastSec);
    }
}
