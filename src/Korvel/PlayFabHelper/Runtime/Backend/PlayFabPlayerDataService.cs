namespace PlayFabHelper;

/// <summary>Key-value strings that the backend stores for each player, cached for the whole run.</summary>
internal sealed class PlayFabPlayerDataService
{
    private readonly Dictionary<(string PlayerId, string Key), (string? Value, double Time)> _cache = [];

    /// <param name="cacheRefreshSec">How long a cached value is used, in seconds of game time; negative means no expiry.</param>
    public Observable<string?> GetPlayerData(LoginResult login, string playerId, string key, float cacheRefreshSec)
    {
        if (playerId == NoDataLeaderboardEntry.NoPlayerKey)
            return Observable.Return<string?>(null);
        if (_cache.TryGetValue((playerId, key), out var cached) && !string.IsNullOrEmpty(cached.Value)
            && (cacheRefreshSec < 0 || Time.Now - cached.Time < cacheRefreshSec))
            return Observable.Return<string?>(cached.Value);

        return PlayFabClient.Call<GetUserDataResult>("/Client/GetUserData", new { PlayFabId = playerId, Keys = new[] { key } }, login)
            .Select(result => result.Data?.GetValueOrDefault(key)?.Value)
            .Do(value => _cache[(playerId, key)] = (value, Time.Now));
    }

    public Observable<EmptyResult> UpdatePlayerData(LoginResult login, string key, string value, bool isPublic)
    {
        _cache[(login.PlayFabId, key)] = (value, Time.Now);
        return PlayFabClient.Call<EmptyResult>(
            "/Client/UpdateUserData", new { Data = new Dictionary<string, string> { [key] = value }, Permission = isPublic ? "Public" : "Private" }, login);
    }
}
