/*
 * Holds one authored array of textures for each kind of icon and hands it out through a getter.
 * The getters return the arrays themselves, so a caller that changes an element changes this
 * asset's data too. An array that nobody filled in is empty, not null.
 */
namespace Tools;

/// <summary>The game's icons for each platform, for the packaging tools.</summary>
public sealed class GameIconData : DataAsset
{
    [Authored] private Texture[] _adaptativeAndroidIcons = [];
    [Authored] private Texture[] _legacyAndroidIcons = [];
    [Authored] private Texture[] _iOSMarketingIcons = [];
    [Authored] private Texture[] _iOSApplicationIcons = [];
    [Authored] private Texture[] _iOSNotificationIcons = [];
    [Authored] private Texture[] _iOSSettingsIcons = [];
    [Authored] private Texture[] _iOSSpotlightIcons = [];
    [Authored] private Texture[] _standaloneIcons = [];

    public Texture[] GetAdaptativeAndroidIcons() => _adaptativeAndroidIcons;

    public Texture[] GetLegacyAndroidIcons() => _legacyAndroidIcons;

    /// <summary>
    /// Round icons have no array of their own: they share the legacy set, so changing that set
    /// changes both.
    /// </summary>
    public Texture[] GetRoundAndroidIcons() => _legacyAndroidIcons;

    public Texture[] GetiOSMarketingIcons() => _iOSMarketingIcons;

    public Texture[] GetiOSApplicationIcons() => _iOSApplicationIcons;

    public Texture[] GetiOSNotificationIcons() => _iOSNotificationIcons;

    public Texture[] GetiOSSettingsIcons() => _iOSSettingsIcons;

    public Texture[] GetiOSSpotlightIcons() => _iOSSpotlightIcons;

    public Texture[] GetStandaloneIcons() => _standaloneIcons;
}
