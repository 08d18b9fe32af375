/*
 * Fills a list with the objectives of the quest provided above it. Each new quest runs Show, which
 * walks the objectives in order, lets IsShown decide on each, and puts the accepted ones into
 * rows. The rows in _rows are kept and reused between quests, so the list only grows.
 */
using Tools;

namespace Quest;

/// <summary>Lists the objectives of the nearest quest that are revealed to the player.</summary>
public sealed class QuestObjectivesDataSetter : Component
{
    [Authored] private QuestSaveDataHolder _saveData = null!;
    [Authored] private Template _objectivePrefab = null!;
    [Authored] private SceneObject _content = null!;

    private readonly List<QuestObjectiveDataContainer> _rows = [];

    protected override void OnStarted() => this.ListenAbove<Quest>().Subscribe(Show).AddTo(this);

    private void Show(Quest? quest)
    {
        Object.SetActive(quest != null);
        if (quest == null)
            return;

        var count = 0;
        var areAllBeforeCompleted = true;
        foreach (var objective in quest.GetObjectives())
        {
            // count moves on only for listed objectives, so the rows have no gaps.
            if (IsShown(objective, areAllBeforeCompleted))
                ShowRow(count++, objective);
            // Updated after the test, so an objective is judged by those before it and not by
            // itself. If A is done, B open and C depends on the previous ones, B is listed and C
            // is not. Hidden objectives count here too.
            areAllBeforeCompleted &= _saveData.IsObjectiveCompleted(objective, quest);
        }

        // Rows left over from a quest with more objectives are switched off, not destroyed.
        for (var i = count; i < _rows.Count; i++)
            _rows[i].Object.SetActive(false);
    }

    /// <summary>An objective that depends on a specific one is listed once that is completed, even if earlier objectives are still open.</summary>
    private bool IsShown(QuestObjective objective, bool areAllBeforeCompleted)
    {
        if (objective.IsHidden)
            return false;

        return objective.DependantObjective is { } other
            ? _saveData.IsObjectiveCompleted(other)
            : areAllBeforeCompleted || !objective.DependsOnPreviousObjectives;
    }

    private void ShowRow(int index, QuestObjective objective)
    {
        // Indexes rise by one from 0, so a missing row is always the next one and a single copy is
        // enough.
        if (index == _rows.Count)
            _rows.Add(_objectivePrefab.Copy(_content).Get<QuestObjectiveDataContainer>()!);

        // A reused row may already hold this objective while its completion has changed;
        // forceNotify makes its views redraw.
        _rows[index].SetValue(objective, forceNotify: true);
        _rows[index].Object.SetActive(true);
    }
}
