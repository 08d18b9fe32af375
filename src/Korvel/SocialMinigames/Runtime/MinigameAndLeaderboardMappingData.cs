/*
 * Pairs minigames with leaderboards in an authored array, and finds leaderboard keys by going
 * through it.
 */
using Minigames;
using PlayFabHelper;

namespace SocialMinigames;

/// <summary>Which leaderboard belongs to which minigame.</summary>
public sealed class MinigameAndLeaderboardMappingData : DataAsset
{
    [Authored] private MinigameAndLeaderboard[] _data = [];

    public string[] GetMinigameLeaderboardKeys() => Array.ConvertAll(_data, static pair => pair.Leaderboard.Key);

    /// <summary>
    /// The first pair with this minigame wins; a key without a pair gives null.
    /// </summary>
    public string? GetLeaderboardKey(string minigameKey) => Array.Find(_data, pair => pair.Minigame.Key == minigameKey)?.Leaderboard.Key;

    public sealed record MinigameAndLeaderboard(MinigameData Minigame, LeaderboardData Leaderboard);
}
