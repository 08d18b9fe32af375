namespace Stores;

/// <summary>The hosts of the stores; opens the page of a game in each.</summary>
public sealed record GameApplicationUrlUtils(string SteamHost, string GooglePlayHost, string AppleStoreHost, string ItchioDomain)
{
    public void OpenSteamworkPage(string appSteamId) => Links.Open($"https://{SteamHost}/app/{appSteamId}");

    /// <param name="appBundleId">The id of the Android application.</param>
    /// <param name="localUrl">True for the store's application, false for the browser.</param>
    public void OpenGooglePlayGameUrl(string appBundleId, bool localUrl) =>
        Links.Open(localUrl ? $"market://details?id={appBundleId}" : $"https://{GooglePlayHost}/store/apps/details?id={appBundleId}");

    public void OpenAppleStoreUrl(string appId) => Links.Open($"https://{AppleStoreHost}/app/{appId}");

    public void OpenItchioPage(string companyName, string gameId) => Links.Open(ItchioPage(companyName, gameId));

    public void OpenItchioRatingPage(string companyName, string gameId) => Links.Open(ItchioPage(companyName, gameId) + "/rate?source=game");

    private string ItchioPage(string companyName, string gameId) => $"https://{companyName}.{ItchioDomain}/{gameId}";
}
