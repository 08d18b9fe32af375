/*
 * Turns authored pairs of character and score into leaderboard rows, with the name wrapped in a
 * text style and the skin taken from the character.
 */
using CharacterSkins;
using PlayFabHelper;
using RPG2D;
using TextTools;
using Tools;

namespace SocialMinigames;

/// <summary>The fixed scores of story characters on one leaderboard.</summary>
public sealed class NPCBasedLeaderboardResult : NPCLeaderboardScores
{
    [Authored] private Lazy<NPCAndScore[]> _scores = null!;
    [Authored] private string _npcNameTextStyle = "NPC";

    /// <summary>
    /// Builds new rows at each call. They start at rank -1 and get a real one from CopyWithNewRank,
    /// which returns a changed copy and leaves the row as it is.
    /// </summary>
    public override List<ILeaderboardEntry> GetLeaderboardEntries() =>
        [.. _scores.Value.Select(row => new NPCLeaderboardEntryModel(row.Score, Rank: -1, $"{row.NPC.Name}".WithStyle(_npcNameTextStyle), row.NPC.GetSkin()))];

    public sealed record NPCAndScore(NPCData NPC, int Score);
}

/// <summary>The row of a story character.</summary>
public sealed record NPCLeaderboardEntryModel(int Score, int Rank, string Name, CharacterSkin Character2DSkin) : ILeaderboardEntry, ICharacter2DSkin
{
    public bool IsPlayer => false;

    public string RankText => FormattableString.Invariant($"#{Rank}");

    public string ScoreText => Score.ToCultureString();

    /// <summary>
    /// The same for each character row, so it cannot tell two of them apart.
    /// </summary>
    public string Key => "NPC";

    public ILeaderboardEntry CopyWithNewRank(int rank) => this with { Rank = rank };
}
