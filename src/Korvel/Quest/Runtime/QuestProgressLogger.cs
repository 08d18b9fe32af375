/*
 * Logs an analytics event whenever the holder announces a completed objective, joining both keys
 * with an underscore, as in "intro_door".
 */
using Analytics;

namespace Quest;

/// <summary>Reports each completed objective.</summary>
public sealed class QuestProgressLogger : Component
{
    [Authored] private QuestSaveDataHolder _questSavedData = null!;

    protected override void OnCreated() => _questSavedData.OnObjectiveCompleted
        .Subscribe(static completed => AnalyticsManager.CurrentPlatform.LogEvent("QuestObjective", $"{completed.Quest.Key}_{completed.Objective.Key}"))
        .AddTo(this);
}
