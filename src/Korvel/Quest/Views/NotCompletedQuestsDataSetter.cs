/*
 * Rebuilds the list of running quests each time it is enabled: all rows go back to the pool, the
 * quests are put in order, and a row is taken for each. Changes made while it stays enabled are
 * not picked up.
 */
using Tools;

namespace Quest;

/// <summary>Lists the running quests: the tracked one, then the others in the order of their start.</summary>
public sealed class NotCompletedQuestsDataSetter : Component
{
    [Authored] private QuestSaveDataHolder _saveData = null!;
    [Authored] private SceneObject _noQuestContent = null!;

    private PrefabBasedPoolHandler _poolHandler = null!;

    protected override void OnCreated() => _poolHandler = this.Get<PrefabBasedPoolHandler>()!;

    protected override void OnEnabled()
    {
        _poolHandler.ReleaseActiveElements();
        var quests = _saveData.GetCurrentQuests();
        quests.Reverse();
        var current = _saveData.GetCurrentQuest();
        // If the holder returns A, B, C and B is tracked, the reversed list C, B, A becomes B, C,
        // A. When the tracked quest is not in the list, Remove returns false and the order stays.
        if (quests.Remove(current))
            quests.Insert(0, current);

        _noQuestContent.SetActive(quests.Count == 0);
        for (var i = 0; i < quests.Count; i++)
        {
            var row = _poolHandler.Get();
            row.Get<QuestDataContainer>()!.SetValue(quests[i], forceNotify: true);
            // Set explicitly, so that the order on screen doesn't depend on which row the pool
            // hands out.
            row.SiblingIndex = i;
        }
    }
}
