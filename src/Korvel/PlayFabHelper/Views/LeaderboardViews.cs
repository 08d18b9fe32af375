using Tools;
using UITools;

namespace PlayFabHelper;

// Small views of the leaderboard screen, and what selects its leaderboard.

/// <summary>Selects its leaderboard when it starts.</summary>
public sealed class LeaderboardDataSetter : Component
{
    [Authored] private LeaderboardData _leaderboard = null!;
    [Authored] private ReactiveLeaderboardVariable _variable = null!;

    protected override void OnStarted() => _variable.SetValue(_leaderboard);
}

public sealed class SelectLeaderboardButton : BasicButton
{
    [Authored] private LeaderboardData _leaderboard = null!;
    [Authored] private ReactiveLeaderboardVariable _variable = null!;
    [Authored] private SceneObject? _selectedMark;

    public override void ClickAction() => _variable.SetValue(_leaderboard);

    protected override void OnEnabled() => _variable.Property.Subscribe(selected => _selectedMark?.SetActive(selected == _leaderboard)).AddToEnabled(this);
}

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
        _leaderboard = model;
        _recyclingView.RowCount = model?.Length ?? 0;
        _noItemContent.SetActive(_recyclingView.RowCount == 0);
    }).AddToEnabled(this);
}

/// <summary>Shows its object with the player's row while that is not among the top rows.</summary>
public sealed class LeaderboardPlayerRelatedElementDisplayer : Component
{
    [Authored] private ModelContainer _dataContainer = null!;

    protected override void OnStarted() => this.ListenClosestModel<LeaderboardModel>().Subscribe(model =>
    {
        _dataContainer.SetValue(model?.Player);
        Object.SetActive(model?.Player != null);
    }).AddTo(this);
}
