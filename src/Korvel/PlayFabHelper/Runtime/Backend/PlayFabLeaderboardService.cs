/*
 * Reads rankings from the backend and sends scores to it. GetLeaderboard answers from the cache
 * when it can and otherwise fetches and stores the rows, while rows around the player are fetched
 * on each call. Sending a score leaves the cache alone, so a caller that wants fresh rows has to
 * call MarkAsDirty.
 */
namespace PlayFabHelper;

/// <summary>Sends scores and fetches rankings. Top rows are cached for two minutes.</summary>
internal sealed class PlayFabLeaderboardService
{
    private readonly LeaderboardResultsCacheHandler _cache = new(120);

    public Subject<EmptyResult> OnLeaderboardUpdateSuccess { get; } = new();

    public Subject<PlayFabError> OnLeaderboardUpdatedError { get; } = new();

    public static Observable<GetLeaderboardResult> GetLeaderboardAroundPlayer(LoginResult login, string key, int maxResults) =>
        Fetch(login, "/Client/GetLeaderboardAroundPlayer", key, maxResults, startPosition: null);

    /// <summary>
    /// The cache is read when this method is called, not on subscription. Page size and start are
    /// part of the cache key, so top 10 and top 20 are stored separately; a failed fetch stores
    /// nothing.
    /// </summary>
    public Observable<GetLeaderboardResult> GetLeaderboard(LoginResult login, string key, int maxResults, int startPosition) =>
        _cache.GetCachedResult(key, maxResults, startPosition) is { } cached
            ? Observable.Return(cached.Result)
            : Fetch(login, "/Client/GetLeaderboard", key, maxResults, startPosition).Do(result => _cache.CacheValue(key, maxResults, startPosition, result));

    public Observable<EmptyResult> SendLeaderboardScore(LoginResult login, LeaderboardData leaderboard, int score) => PlayFabClient
        .Call<EmptyResult>("/Client/UpdatePlayerStatistics", new { Statistics = new[] { new { StatisticName = leaderboard.Key, Value = score } } }, login)
        .Do(OnLeaderboardUpdateSuccess.OnNext, onCompleted: result =>
        {
            // Only an error answered by the backend is published here; other failures reach just
            // the subscriber of the returned stream.
            if (result.Exception is PlayFabCustomError failure)
                OnLeaderboardUpdatedError.OnNext(failure.PlayFabError);
        });

    public void MarkAsDirty(string key) => _cache.SetDirty(key);

    public void MarkAsDirty() => _cache.SetDirty();

    /// <summary>
    /// Null rows are dropped before counting, so [a, null, b] with a maximum of 2 gives a and b. A
    /// missing list stays null.
    /// </summary>
    private static Observable<GetLeaderboardResult> Fetch(LoginResult login, string path, string key, int maxResults, int? startPosition) => PlayFabClient
        .Call<GetLeaderboardResult>(path, new { StatisticName = key, StartPosition = startPosition, MaxResultsCount = maxResults }, login)
        .Select(result => new GetLeaderboardResult(result.Leaderboard?.Where(static row => row != null).Take(maxResults).ToArray()));
}
