using SaveSystem;
using Tools;

namespace Stores;

// This build has no client of the desktop store. These types keep scenes and assets that are shared with such a build valid.

public static class SteamworksConstants
{
    public const string DisableDefineSymbol = "DISABLESTEAMWORKS";
    public const string SteamAppIdFilePath = "Assets/../steam_appid.txt";
}

public static class SteamworkUtils
{
    public static bool IsSteamworkEnabled() => false;
}

public sealed class SteamAppIdData : DataAsset
{
    [Authored] private uint _appId;

    public uint AppId => _appId;
}

/// <summary>The store's name for a language of the game.</summary>
public sealed class SteamLanguage : DataAsset
{
    [Authored] private string _steamLanguageKey = "";
    [Authored] private Language _language = null!;

    public string Key => _steamLanguageKey;

    public Language GameLanguage => _language;
}

public sealed class SteamLanguageList : StaticDataHolder<SteamLanguage[]>;

public sealed class SteamManager : LazySingleton<SteamManager>
{
    private readonly ReactiveValue<bool> _initialized = new();

    public ReadOnlyReactiveValue<bool> Initialized => _initialized;

    public string SteamUserId64Bits { get; private set; } = "";

    public void SetInitialized(string steamUserId64Bits)
    {
        SteamUserId64Bits = steamUserId64Bits;
        _initialized.Value = true;
    }
}

public sealed class SteamInitializer : Component
{
    [Authored] private SteamAppIdData? _appId;
    [Authored] private bool _preventApplicationQuitEditor;

    public static bool Initialized => false;
}

/// <summary>Loads the last slot at once, since there is no store client to wait for.</summary>
public sealed class GameLoaderAfterSteamInit : Component
{
    protected override void OnStarted() => SaveManager.Instance.Load();
}

public sealed class SteamOnlyObject : Component
{
    protected override void OnCreated() => Object.DestroyNow();
}

public sealed class GamePauserOnSteamOverlayOpened : Component;

public sealed class SteamAchievementPlatformInitializer : Component;
