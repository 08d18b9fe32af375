using SaveSystem;

namespace PlayFabHelper;

public sealed class SerializablePlayFabLeaderboardSavedData
{
    public SerializablePlayFabLeaderboardData[]? E = [];
}

public sealed class SerializablePlayFabLeaderboardData
{
    public string K = "";
    public int S;
    public bool D;

    public override string ToString() => JsonFileHelper.Serialize(this, useEngineSerialization: false);
}

/// <summary>The player's best score of each leaderboard, and which of them still have to be sent.</summary>
public sealed class PlayFabLeaderboardSaveDataHolder : JsonBasedSaveData<SerializablePlayFabLeaderboardSavedData>
{
    private readonly Dictionary<string, int> _scores = [];
    private readonly HashSet<string> _dirtyLeaderboards = [];

    public bool HasScores => _scores.Count > 0;

    public bool HasScore(LeaderboardData leaderboard) => _scores.ContainsKey(leaderboard.Key);

    public int GetScore(LeaderboardData leaderboard) => _scores.GetValueOrDefault(leaderboard.Key);

    /// <summary>True until the score is known to have arrived.</summary>
    public bool IsScoreDirty(LeaderboardData leaderboard) => _dirtyLeaderboards.Contains(leaderboard.Key);

    /// <summary>Keeps the score unless there is a better one. An equal score has to be sent again.</summary>
    public void UpdateScore(LeaderboardData leaderboard, int score)
    {
        if (_scores.TryGetValue(leaderboard.Key, out var best) && score < best)
            return;

        _scores[leaderboard.Key] = score;
        MarkLeaderboardScoreAsDirty(leaderboard, isDirty: true);
    }

    public void MarkLeaderboardScoreAsDirty(LeaderboardData leaderboard, bool isDirty)
    {
        if (isDirty)
            _dirtyLeaderboards.Add(leaderboard.Key);
        else
            _dirtyLeaderboards.Remove(leaderboard.Key);
        Save();
    }

    /// <summary>
    /// Sends a score and emits whether the backend accepted it. The best score is marked as sent only if this one is at least as
    /// high. Emits nothing once the slot is unloaded.
    /// </summary>
    public Observable<bool> Send(LeaderboardData leaderboard, int score)
    {
        PlayFabManager.Instance.MarkLeaderboardDirty(leaderboard.Key);
        return PlayFabManager.Instance.SendLeaderboardScore(leaderboard, score).TakeUntil(OnDataUnload).Select(result =>
        {
            if (result == null)
                return false;

            if (score >= GetScore(leaderboard))
                MarkLeaderboardScoreAsDirty(leaderboard, isDirty: false);
            PlayFabManager.Instance.MarkLeaderboardDirty(leaderboard.Key);
            return true;
        });
    }

    protected override void ClearContent()
    {
        _scores.Clear();
        _dirtyLeaderboards.Clear();
    }

    protected override void Load(SerializablePlayFabLeaderboardSavedData data)
    {
        foreach (var entry in data.E ?? [])
        {
            _scores[entry.K] = entry.S;
            if (entry.D)
                _dirtyLeaderboards.Add(entry.K);
        }
    }

    protected override SerializablePlayFabLeaderboardSavedData ToSerializableData() => new()
    {
        E = [.. _scores.Select(score => new SerializablePlayFabLeaderboardData { K = score.Key, S = score.Value, D = _dirtyLeaderboards.Contains(score.Key) })],
    };
}
