/*
 * Mirrors the tracked objective and quest into two custom keys of the analytics platform.
 */
using Analytics;

namespace Quest;

/// <summary>Attaches the player's quest progress to error reports.</summary>
public sealed class QuestObjectiveKeySetter : Component
{
    [Authored] private QuestSaveDataHolder _questSavedData = null!;

    protected override void OnCreated()
    {
        // The key is also written when nothing is tracked, so that the previous objective does not
        // linger in it.
        _questSavedData.CurrentObjective
            .Subscribe(static objective => AnalyticsManager.CurrentPlatform.SetCustomKey("Objective", objective?.Key ?? ""))
            .AddTo(this);
        _questSavedData.CurrentQuest
            .Subscribe(static quest => AnalyticsManager.CurrentPlatform.SetCustomKey("Quest", quest?.Key ?? ""))
            .AddTo(this);
    }
}
