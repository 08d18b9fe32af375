using Tools;

namespace PlayFabHelper;

/// <summary>
/// Provides the selected leaderboard's model to its child views: first a placeholder, then the top rows merged with the story
/// characters, and last the player's own row. If the backend doesn't respond, the saved best score is used.
/// </summary>
public sealed class LeaderboardModelSetterFromReactiveVariable : Component
{
    [Authored] private LeaderboardSettings _settings = null!;
    [Authored] private ReactiveLeaderboardVariable _variable = null!;
    [Authored] private GameText _loadingText = new();
    [Authored] private PlayFabDisplayNameSaveDataHolder _playerName = null!;
    [Authored] private PlayFabLeaderboardSaveDataHolder _leaderboardSavedData = null!;
    /// <summary>Shown when the top rows were requested but did not arrive.</summary>
    [Authored] private SceneObject? _unreachableNotice;

    private ModelContainer _data = null!;

    protected override void OnCreated() => _data = this.Get<ModelContainer>()!;

    protected override void OnEnabled() => _variable.Property
        .WhereNotNull()
        .Select(Build)
        .Switch()
        .Subscribe(model => _data.SetValue(model))
        .AddToEnabled(this);

    private static PlayerLeaderboardEntry? FindPlayer(PlayerLeaderboardEntry[]? rows) => rows?.FirstOrDefault(static row => row.PlayFabId == PlayFabManager.Instance.PlayerId);

    /// <summary>The rows of a response, or null after a failure.</summary>
    private static Observable<PlayerLeaderboardEntry[]?> RowsOf(Observable<GetLeaderboardResult?> request) =>
        request.Select(static result => result?.Leaderboard).Recover(static (Exception _) => Observable.Return<PlayerLeaderboardEntry[]?>(null));

    private Observable<LeaderboardModel> Build(LeaderboardData leaderboard)
    {
        var placeholder = new LeaderboardModel(leaderboard.GetTitle(), leaderboard.Key, leaderboard.Image, [new NoDataLeaderboardEntry(_loadingText)]);
        _unreachableNotice?.SetActive(false);
        return RowsOf(SendUnsentScore(leaderboard).ContinueWith(_ => PlayFabManager.Instance.GetLeaderboard(leaderboard.Key, _settings.TopResult, 0)))
            .ContinueWith(rows =>
            {
                _unreachableNotice?.SetActive(rows == null && PlayFabManager.Instance.IsEnabled);
                var model = placeholder with { TopPlayers = GenerateModel(leaderboard, rows) };
                return model.TopPlayers.Any(static row => row.IsPlayer)
                    ? Observable.Return(model)
                    : FindPlayerRow(leaderboard, rows).Select(player => model with { Player = player }).Prepend(model);
            })
            .Prepend(placeholder);
    }

    private Observable<bool> SendUnsentScore(LeaderboardData leaderboard)
    {
        var best = _leaderboardSavedData.GetScore(leaderboard);
        return _leaderboardSavedData.IsScoreDirty(leaderboard) && leaderboard.IsScoreHighEnough(best) ? _leaderboardSavedData.Send(leaderboard, best) : Observable.Return(false);
    }

    private List<ILeaderboardEntry> GenerateModel(LeaderboardData leaderboard, PlayerLeaderboardEntry[]? rows)
    {
        var characters = leaderboard.GetNPCScores();
        var own = FindPlayer(rows);
        if (own != null)
            MarkNameIfOutdated(own);
        List<ILeaderboardEntry> players =
            rows != null ? [.. rows.Select(row => LeaderboardPlayerModel.From(row, row == own ? _playerName.DisplayName : null))]
            // A player without a score is left out, or ranking among the characters would give them a rank.
            : characters.Count == 0 || _leaderboardSavedData.HasScore(leaderboard) ? [LocalRow(leaderboard)]
            : [];
        return characters.Count == 0 ? players : ReorderListAndRanks(players.Concat(characters));
    }

    /// <summary>A row with the highest possible score uses up no rank.</summary>
    private List<ILeaderboardEntry> ReorderListAndRanks(IEnumerable<ILeaderboardEntry> rows)
    {
        var ranked = new List<ILeaderboardEntry>();
        var rank = 1;
        foreach (var row in rows.OrderByDescending(static row => row.Score))
        {
            ranked.Add(row.CopyWithNewRank(rank));
            if (row.Score != int.MaxValue && ++rank > _settings.TopResult)
                break;
        }

        return ranked;
    }

    private Observable<ILeaderboardEntry> FindPlayerRow(LeaderboardData leaderboard, PlayerLeaderboardEntry[]? topRows)
    {
        if (FindPlayer(topRows) is { } cutAway)
            return Observable.Return(RankedRow(leaderboard, cutAway));
        if (!leaderboard.IsScoreHighEnough(_leaderboardSavedData.GetScore(leaderboard)))
            return Observable.Return(LocalRow(leaderboard));

        return RowsOf(PlayFabManager.Instance.GetLeaderboardAroundPlayer(leaderboard.Key, 1))
            .Select(rows => rows is [var own, ..] && !IsUnranked(own) ? RankedRow(leaderboard, own) : LocalRow(leaderboard));

        // The backend returns position 0 for a player without a score. A real first place would be among the top rows.
        bool IsUnranked(PlayerLeaderboardEntry row) => row.Position == 0 && (topRows != null || row.StatValue == 0);
    }

    private void MarkNameIfOutdated(PlayerLeaderboardEntry row)
    {
        // A name with asterisks differs because the profanity filter has masked it.
        if (string.IsNullOrEmpty(row.DisplayName) || (row.DisplayName != _playerName.DisplayName && !row.DisplayName.Contains('*', StringComparison.Ordinal)))
            _playerName.MarkAsDirty(isDirty: true, save: true);
    }

    private ILeaderboardEntry RankedRow(LeaderboardData leaderboard, PlayerLeaderboardEntry row)
    {
        MarkNameIfOutdated(row);
        return LeaderboardPlayerModel.From(row, _playerName.DisplayName, row.Position + 1 + leaderboard.GetNPCScores().Count(character => character.Score > row.StatValue));
    }

    private ILeaderboardEntry LocalRow(LeaderboardData leaderboard) =>
        new LeaderboardPlayerModel(LeaderboardPlayerModel.LocalPlayerKey, _leaderboardSavedData.GetScore(leaderboard), -1, LeaderboardPlayerModel.Shown(_playerName.DisplayName));
}
