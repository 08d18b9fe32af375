/*
 * Holds the game's id for each store and passes it to _hosts, which builds and opens the address.
 * The current platform is Google Play here: both methods for the current app or platform end in
 * OpenGooglePlayPage.
 */
namespace Stores;

/// <summary>The game's identifiers in the stores, and the addresses of its pages there.</summary>
public sealed class GameAppData : DataAsset
{
    [Authored] private string _bundleId = "";
    [Authored] private string _appleStoreId = "";
    [Authored] private string _steamId = "";
    [Authored] private string _itchioCompanyName = "";
    [Authored] private string _itchioAppId = "";
    [Authored] private GameApplicationUrlUtils _hosts = null!;

    public string GetBundleId() => _bundleId;

    public string GetSteamId() => _steamId;

    public string GetAppleStoreId() => _appleStoreId;

    /// <summary>
    /// Both are needed, as the company name becomes the subdomain and the app id the path.
    /// </summary>
    public bool HasItchioPage() => _itchioCompanyName.Length > 0 && _itchioAppId.Length > 0;

    /// <summary>
    /// Tests the id that OpenCurrentPlatformStorePage uses, so the two must change together if the
    /// platform does.
    /// </summary>
    public bool HasStorePageInCurrentPlatform() => _bundleId.Length > 0;

    public void OpenSteamPage() => _hosts.OpenSteamworkPage(_steamId);

    public void OpenGooglePlayPage() => _hosts.OpenGooglePlayGameUrl(_bundleId, localUrl: false);

    public void OpenAppleStorePage() => _hosts.OpenAppleStoreUrl(_appleStoreId);

    public void OpenItchioStorePage() => _hosts.OpenItchioPage(_itchioCompanyName, _itchioAppId);

    public void OpenItchioRatingPage() => _hosts.OpenItchioRatingPage(_itchioCompanyName, _itchioAppId);

    public void OpenCurrentPlatformStorePage() => OpenGooglePlayPage();

    public void OpenCurrentAppRatingPage() => OpenCurrentPlatformStorePage();
}
