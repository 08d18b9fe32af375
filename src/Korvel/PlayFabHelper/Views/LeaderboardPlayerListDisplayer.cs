/*
 * Each new model resets the list, and FillRow then reads the row at an index from the model kept
 * in _leaderboard.
 */
using Tools;

namespace PlayFabHelper;

/// <summary>Lists the top rows of the nearest <see cref="LeaderboardModel"/>.</summary>
public sealed class LeaderboardPlayerListDisplayer : Component
{
    [Authored] private SceneObject _noItemContent = null!;
    [Authored] private RecyclingList _recyclingView = null!;

    private LeaderboardModel? _leaderboard;

    protected override void OnCreated() => _recyclingView.FillRow = (row, index) => row.Get<ModelContainer>()!.SetValue(_leaderboard?.TopPlayers[index]);

    protected override void OnEnabled() => this.ListenClosestModel<LeaderboardModel>().Subscribe(model =>
    {
        _recyclingView.Clear();
        // Set before the row count, so rows filled from then on read the new model.
        _leaderboard = model;
        _recyclingView.RowCount = model?.Length ?? 0;
        _noItemContent.SetActive(_recyclingView.RowCount == 0);
    }).AddToEnabled(this);
}
