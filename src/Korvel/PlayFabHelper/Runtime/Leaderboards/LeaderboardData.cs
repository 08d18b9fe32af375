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

/// <summary>Rows of story characters, which are ranked among the players.</summary>
public abstract class NPCLeaderboardScores : DataAsset
{
    /// <summary>Returns a new list on every call.</summary>
    public abstract List<ILeaderboardEntry> GetLeaderboardEntries();
}

/// <summary>The leaderboard that the player has selected.</summary>
public sealed class ReactiveLeaderboardVariable : ReactiveVariable<LeaderboardData?>;

public sealed class LeaderboardSettings : DataAsset
{
    [Authored] private int _topResult = 10;

    /// <summary>How many ranks a leaderboard shows.</summary>
    public int TopResult => _topResult;
}
