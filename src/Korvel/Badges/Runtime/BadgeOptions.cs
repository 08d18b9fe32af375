/*
 * Keeps one on/off option for each badge key, created on first request and then reused, so that
 * whoever reads a key's visibility sees what others set for it.
 */
using Tools;

namespace Badges;

/// <summary>Which badges the player wants to see: one option for each badge key.</summary>
public sealed class BadgeOptions : LazySingleton<BadgeOptions>
{
    private readonly Dictionary<string, BoolOption> _badgeOptions = [];

    /// <summary>
    /// The key "Mail" gives the option "NotifBadge_Mail".
    /// </summary>
    public static string GetBadgeOptionKey(string key) => "NotifBadge_" + key;

    public ReadOnlyReactiveValue<bool> GetBadgeVisibility(string key) => GetOption(key).Property;

    public void SetBadgeVisibility(string key, bool isVisible) => GetOption(key).Value = isVisible;

    private BoolOption GetOption(string key)
    {
        if (!_badgeOptions.TryGetValue(key, out var option))
            _badgeOptions[key] = option = new BoolOption(GetBadgeOptionKey(key), true);
        return option;
    }
}
