namespace SaveSystem;

/// <summary>The paths of the save folders.</summary>
public static class SaveFolders
{
    public static string GetDefaultSaveFolder() => Files.DataFolder + "/Save";

    public static string GetUserRootSaveFolder() => Files.DataFolder + "/UserSave";

    /// <summary>The slots of one user, for devices that several people share.</summary>
    public static string GetUserRelatedSaveFolder(string userId) => $"{GetUserRootSaveFolder()}/{userId}";
}
