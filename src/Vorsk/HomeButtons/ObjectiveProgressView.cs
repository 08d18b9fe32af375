using Quest;

/// <summary>Keeps the count of a task up to date on the panel of quests: it changes while people talk or learn, when the panel is away.</summary>
public sealed class ObjectiveProgressView : Component
{
    [Authored] private QuestSaveDataHolder _quests = null!;

    protected override void OnEnabled()
    {
        if (_quests.CurrentObjective.Value is QuestObjectiveByStep objective && this.Get<Label>() is { Text.Length: > 0 } label)
            label.Text = objective.GetDescription();
    }
}
