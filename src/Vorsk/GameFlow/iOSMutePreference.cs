/// <summary>Whether to warn the player that the device is muted.</summary>
public static class iOSMutePreference
{
    public const string PlayerPrefKey = "iOSMuteCheck";
    public const bool Default = true;

    public static void SetCheckPreference(bool enable) => Settings.Set(PlayerPrefKey, enable ? 1 : 0);

    public static bool ShouldCheck() => Settings.Has(PlayerPrefKey) ? Settings.GetInt(PlayerPrefKey) == 1 : Default;
}
