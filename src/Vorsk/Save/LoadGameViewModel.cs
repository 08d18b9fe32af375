/*
 * Builds the data of one saved-game row without loading that slot: From asks each holder to read
 * its value out of the given folder and formats the results as display text. The record implements
 * one small interface for each displayed value, so a view in the row can depend on a single one.
 * The folder path travels along, which lets the row's buttons act on the right slot.
 */
using CharacterSkins;
using Localization;
using MVVM;
using PlayFabHelper;
using SaveSystem;
using Tools;

/// <summary>The folder of the slot that a row shows.</summary>
public interface ISaveDirectoryPath
{
    string SaveDirectoryPath { get; }
}

public interface IDisplayCloudIndicator
{
    bool DisplayCloudIndicator { get; }
}

/// <summary>One row of the list of saved games, read from that slot's own files.</summary>
public sealed record LoadGameViewModel(
    string Name,
    string ScoreText,
    CharacterSkin Character2DSkin,
    string DurationText,
    string DateText,
    bool DisplayBackground,
    bool DisplayDeleteButton,
    bool DisplayCloudIndicator,
    string Email,
    string SaveDirectoryPath)
    : IName, IScoreText, ICharacter2DSkin, IDurationText, IDateText, IDisplayBackground, IDisplayDeleteButton, IDisplayCloudIndicator, IEmail, ISaveDirectoryPath
{
    /// <param name="saveCount">The number of slots. Neither the only slot nor the loaded one can be deleted.</param>
    public static LoadGameViewModel From(
        string saveDirectory,
        CharacterNameSavedDataHolder playerSavedData,
        BattleSavedDataHolder battleSavedData,
        GameDurationSavedDataHolder gameDurationSavedData,
        SkinSavedDataHolder skinSavedData,
        PlayFabCredentialSaveDataHolder credentialSavedData,
        int saveCount)
    {
        // With three slots, the loaded one yields false and the other two true; a lone slot yields
        // false even when it isn't loaded. The paths are compared as plain strings, so both must
        // be spelled alike.
        var canBeDeleted = saveCount > 1 && playerSavedData.GetCurrentSaveDirectory() != saveDirectory;
        // Without cloud saves the credentials are not read at all: the indicator stays off and the
        // email is empty.
        var hasCloud = Utils.IsCloudSaveImplemented();
        return new LoadGameViewModel(
            RichText.Literal(playerSavedData.ReadName(saveDirectory, "??")!),
            $"{battleSavedData.ReadTotalScore(saveDirectory)} {TextTools.SpriteUtils.GetSprite("Star")}",
            skinSavedData.ReadSkin(saveDirectory),
            gameDurationSavedData.ReadDuration(saveDirectory).ToLocalizedString(),
            FileUtils.GetMostRecentFileTime(saveDirectory).ToLocalizedString("d"),
            DisplayBackground: canBeDeleted,
            DisplayDeleteButton: canBeDeleted,
            hasCloud && credentialSavedData.ReadIsAccountLinked(saveDirectory),
            hasCloud ? RichText.Literal(Utils.PartiallyHideEmail(credentialSavedData.ReadEmail(saveDirectory)) ?? "") : "",
            saveDirectory);
    }
}
