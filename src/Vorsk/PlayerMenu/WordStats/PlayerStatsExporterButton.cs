/*
 * Builds the review table, hands it to a new e-mail with the player's name and the date in the
 * subject, and falls back to the clipboard if that fails.
 */
using MicroMessage;
using SaveSystem;
using Tools;
using UITools;

/// <summary>Puts the table of all reviews into a new e-mail, or into the clipboard on a device without a mail program.</summary>
public sealed class PlayerStatsExporterButton : BasicButton
{
    private const float MessageSec = 4;

    [Authored] private LearningWordsSaveDataHolder _learningWordSavedData = null!;
    [Authored] private CharacterNameSavedDataHolder _playerNameSavedData = null!;
    [Authored] private JapaneseWordDictionary _japaneseDictionary = null!;
    [Authored] private MicroMessageBlueprint _microMessage = null!;
    [Authored] private GameText _copiedText = new();

    public override void ClickAction() => ExportStats();

    public void ExportStats()
    {
        var table = WordStatsCSVGenerationUtils.GenerateWordStatsCSV(_learningWordSavedData, _japaneseDictionary);
        // The day is taken in UTC but written in the device's format, so it can differ from the
        // local date.
        var subject = $"[Pellucan Stats] Stats of {_playerNameSavedData.CharacterName} - {Time.UtcNow.ToString("d", Culture.Device)}";
        // The callback holds the finished table, so the clipboard gets the same text.
        Utils.SendEmail("", subject, table, onFailure: () => Copy(table));
    }

    private void Copy(string table)
    {
        Utils.CopyText(table);
        MicroMessageManager.Instance.Create(_microMessage).SetText(_copiedText).SetTextColor(DB16ColorPalette.VeryDarkViolet).Show(MessageSec);
    }
}
