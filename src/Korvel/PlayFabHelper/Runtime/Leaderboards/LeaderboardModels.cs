using Localization;
using MVVM;
using Tools;

namespace PlayFabHelper;

// The models of the leaderboard screen.

/// <param name="Player">The player's row, when it is not among the top rows.</param>
public sealed record LeaderboardModel(string Title, string Key, Sprite? Image, IReadOnlyList<ILeaderboardEntry> TopPlayers, ILeaderboardEntry? Player = null)
    : ITitle, IKey, IImage
{
    public int Length => TopPlayers.Count;
}

/// <summary>One row of a ranking.</summary>
public interface ILeaderboardEntry : IKey, IName, IRank, IScore, IRankText, IScoreText
{
    ILeaderboardEntry CopyWithNewRank(int rank);

    bool IsPlayer { get; }
}

/// <param name="Key">The backend's player id, or <see cref="LocalPlayerKey"/>.</param>
/// <param name="Rank">0 or less for a player without a rank.</param>
public sealed record LeaderboardPlayerModel(string Key, int Score, int Rank, string Name) : ILeaderboardEntry, IDisplayBackground
{
    public const string NoRankKey = "Leaderboard/NoRank", LocalPlayerKey = "player", DefaultName = "田中さん";

    public bool IsPlayer => Key == LocalPlayerKey || Key == PlayFabManager.Instance.PlayerId;

    public bool DisplayBackground => IsPlayer;

    public string RankText => Rank <= 0 ? new LocalizedString(NoRankKey) : FormattableString.Invariant($"#{Rank}");

    public string ScoreText => Score < 0 ? new LocalizedString(NoRankKey) : Score.ToCultureString();

    public static LeaderboardPlayerModel From(PlayerLeaderboardEntry row, string? name = null, int? rank = null) =>
        new(row.PlayFabId, row.StatValue, rank ?? row.Position + 1, Shown(name ?? row.DisplayName));

    /// <summary>Makes a name safe to display: truncated, on one line, with markup escaped.</summary>
    public static string Shown(string? name) => string.IsNullOrEmpty(name)
        ? DefaultName
        : RichText.Literal(name[..Math.Min(name.Length, PlayFabDisplayNameService.MaxCharacters)].ReplaceLineEndings(" "));

    public ILeaderboardEntry CopyWithNewRank(int rank) => this with { Rank = rank };
}

/// <summary>A placeholder row, such as the one shown while loading.</summary>
public sealed record NoDataLeaderboardEntry(string Name, string ScoreText = "", string RankText = "") : ILeaderboardEntry
{
    public const string NoPlayerKey = "-1";

    public string Key => NoPlayerKey;

    public bool IsPlayer => false;

    public int Rank => 0;

    public int Score => 0;

    public ILeaderboardEntry CopyWithNewRank(int rank) => this;
}
