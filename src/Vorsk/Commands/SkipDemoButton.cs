using Quest;
using SceneTools;
using UITools;

/// <summary>Skips the opening of the story, for players who know it.</summary>
public sealed class SkipDemoButton : BasicButton
{
    [Authored] private UnlockUntilCommand _command = null!;
    [Authored] private LocationData _afterDemoLocation = null!;
    [Authored] private Quest.Quest _busStationQuest = null!;
    [Authored] private QuestSaveDataHolder _questSavedData = null!;
    [Authored] private LearningWordsSaveDataHolder _learningWordSavedData = null!;

    public override void ClickAction()
    {
        _command.Process([_afterDemoLocation.Key, UnlockUntilCommand.NoTeleportArg, UnlockUntilCommand.NoOptionalArg]);
        _questSavedData.StartQuest(_busStationQuest, autoSwitchToQuest: true);

        // The skipped words count as learnt today, but are no reason to rest.
        _learningWordSavedData.MarkAdvicePopupAsShown();
        this.Get<ISceneLoader>()!.LoadScene();
    }
}
