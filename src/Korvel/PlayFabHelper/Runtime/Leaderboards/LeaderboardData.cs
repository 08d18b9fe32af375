using Tools;

namespace PlayFabHelper;

/// <summary>One ranking of players by a score.</summary>
public sealed class LeaderboardData : DataAsset
{
    [Authored] private GameText _title = new();
    [Authored] private Sprite? _image;

    /// <summary>The names of the backend statistic; players and developers have separate ones.</summary>
    [Authored] private string _key = null!;
    [Authored] private string _devKey = null!;
    [Authored] private int _minScore;
    [Authored] private Optional<NPCLeaderboardScores> _npcScores;

    public string Key => Utils.IsDev() ? _devKey : _key;

    public Sprite? Image => _image;

    /// <summary>The smallest score that is sent.</summary>
    public int MinScore => _minScore;

    public string GetTitle() => Utils.IsDev() ? $"{_title} (DEV)" : _title;

    public bool IsScoreHighEnough(int score) => score >= _minScore;

    public List<ILeaderboardEntry> GetNPCScores() => _npcScores.Enabled ? _npcScores.Value.GetLeaderboardEntries() : [];
}
