namespace PlayFabHelper;

/// <summary>The backend's limits for user names and passwords.</summary>
public static class PlayFabConstants
{
    public const int MinUsernameLength = 3, MaxUsernameLength = 20, MinPasswordLength = 6, MaxPasswordLength = 100;
}
