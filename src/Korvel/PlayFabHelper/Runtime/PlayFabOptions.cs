using Tools;

namespace PlayFabHelper;

/// <summary>Whether the player allows online features.</summary>
public sealed class PlayFabOptions : LazySingleton<PlayFabOptions>
{
    public readonly BoolOption PlayFabIsEnabled = new("playfabServiceEnabled", true);
}
