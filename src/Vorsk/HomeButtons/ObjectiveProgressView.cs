using Quest;

/// <summary>Refreshes the objective's progress count when the quest panel reappears, since it changes during dialogues and lessons.</summary>
public sealed class ObjectiveProgressView : Component
{
    [Authored] private QuestSaveDataHolder _quests = null!;

    protected override void OnEnabled()
    {
        if (_quests.CurrentObjective.Value is QuestObjectiveByStep objective && this.Get<Label>() is { Text.Length: > 0 } label)
            label.Text = objective.GetDescription();
    }
}
