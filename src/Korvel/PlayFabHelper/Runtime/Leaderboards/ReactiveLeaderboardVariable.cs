using Tools;

namespace PlayFabHelper;

/// <summary>The leaderboard that the player has selected.</summary>
public sealed class ReactiveLeaderboardVariable : ReactiveVariable<LeaderboardData?>;
