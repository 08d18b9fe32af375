/*
 * Keeps each ranking under its leaderboard key, row count and start position, together with the
 * time it was stored. Expired entries are removed only when they are asked for.
 */
namespace PlayFabHelper;

/// <summary>Caches fetched rankings for a number of seconds of unscaled time.</summary>
public sealed class LeaderboardResultsCacheHandler(float cacheDuration)
{
    private readonly Dictionary<(string Key, int Results, int Position), LeaderboardCachedResult> _cache = [];

    public LeaderboardCachedResult? GetCachedResult(string key, int results, int position)
    {
        // The limit is inclusive: with a duration of 120, an entry aged 120 seconds is still
        // returned.
        if (_cache.TryGetValue((key, results, position), out var cached) && Time.UnscaledAtPhysicsStep - cached.Time <= cacheDuration)
            return cached;

        _cache.Remove((key, results, position));
        return null;
    }

    public void CacheValue(string key, int results, int position, GetLeaderboardResult result) =>
        _cache[(key, results, position)] = new(Time.UnscaledAtPhysicsStep, result);

    public void SetDirty(string key)
    {
        // The matching keys are copied first, so the dictionary isn't changed while it is being
        // enumerated.
        foreach (var entry in _cache.Keys.Where(entry => entry.Key == key).ToArray())
            _cache.Remove(entry);
    }

    public void SetDirty() => _cache.Clear();
}

public sealed record LeaderboardCachedResult(double Time, GetLeaderboardResult Result);
