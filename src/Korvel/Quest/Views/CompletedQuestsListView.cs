/*
 * Refills a recycling list with the completed quests whenever the view is enabled; rows get their
 * quest by index from the _quests list through FillRow.
 */
namespace Quest;

/// <summary>Lists the completed quests, the latest first.</summary>
public sealed class CompletedQuestsListView : Component
{
    [Authored] private RecyclingList _recyclingList = null!;
    [Authored] private QuestSaveDataHolder _saveData = null!;
    [Authored] private SceneObject _noQuestContent = null!;

    private List<Quest?> _quests = [];

    /// <summary>
    /// An index outside the list gives the row null instead of throwing.
    /// </summary>
    protected override void OnCreated() =>
        _recyclingList.FillRow = (row, index) => row.Get<QuestDataContainer>()!.SetValue(_quests.ElementAtOrDefault(index));

    protected override void OnEnabled()
    {
        _recyclingList.Clear();
        // Replaced before RowCount is set, because FillRow reads it.
        _quests = _saveData.GetCompletedQuests();
        _recyclingList.RowCount = _quests.Count;
        _noQuestContent.SetActive(_quests.Count == 0);
    }
}
