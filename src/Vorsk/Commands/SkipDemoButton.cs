/*
 * A click only opens a confirmation popup; the skip itself runs from its confirm action. It reuses
 * UnlockUntilCommand to complete what comes before a given location, then starts the next quest
 * and loads the scene through the ISceneLoader on the same object.
 */
using DevConsole;
using Popups;
using Quest;
using SceneTools;
using Tools;
using UITools;

/// <summary>Skips the opening of the story after confirmation, for players who know it.</summary>
public sealed class SkipDemoButton : BasicButton
{
    [Authored] private UnlockUntilCommand _command = null!;
    [Authored] private LocationData _afterDemoLocation = null!;
    [Authored] private Quest.Quest _busStationQuest = null!;
    [Authored] private QuestSaveDataHolder _questSavedData = null!;
    [Authored] private LearningWordsSaveDataHolder _learningWordSavedData = null!;
    [Authored] private PopupBlueprint _popup = null!;
    [Authored] private GameText _question = new();
    [Authored] private GameText _yes = new();
    [Authored] private GameText _no = new();

    public override void ClickAction() => PopupManager.Instance.Create(_popup)
        .SetDescription(_question)
        .SetCancelButtonText(_no)
        .SetConfirmationButtonText(_yes)
        .SetConfirmAction(SkipOpening)
        .SetIsRisky()
        .Show();

    private void SkipOpening()
    {
        // The command must not teleport, because the scene is loaded at the end of this method. If
        // it reports anything but OK, no quest is started and the player stays in place.
        if (_command.Process([_afterDemoLocation.Key, UnlockUntilCommand.NoTeleportArg, UnlockUntilCommand.NoOptionalArg]) != ErrorCodes.OK)
            return;

        _questSavedData.StartQuest(_busStationQuest, autoSwitchToQuest: true);

        // The skipped words count as learnt today, but are no reason to rest.
        _learningWordSavedData.MarkAdvicePopupAsShown();
        // Loading comes last, so the quest is already started when the new scene opens.
        this.Get<ISceneLoader>()!.LoadScene();
    }
}
