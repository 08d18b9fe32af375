using Tools;

namespace Quest;

/// <summary>One task of a quest. It is only data; other components mark it as completed.</summary>
public class QuestObjective : DataAsset
{
    [Authored] private string _key = null!;
    [Authored] private GameText _description = new();
    /// <summary>Offered only once all objectives before it are done.</summary>
    [Authored] private bool _dependsOnPreviousObjectives = true;
    /// <summary>Offered only once this other objective is done.</summary>
    [Authored] private Optional<QuestObjective> _dependsOnObjective;
    /// <summary>Required for the quest, but never shown to the player.</summary>
    [Authored] private bool _hiddenObjective;
    [Authored] private Optional<GameText> _objectiveHint;
    /// <summary>The hint shows only once this objective is done.</summary>
    [Authored] private Optional<QuestObjective> _hintRelatedObjective;

    public string Key => _key;

    public GameText GetBaseDescription => _description;

    public bool DependsOnPreviousObjectives => _dependsOnPreviousObjectives;

    public QuestObjective? DependantObjective => _dependsOnObjective.Enabled ? _dependsOnObjective.Value : null;

    public bool IsHidden => _hiddenObjective;

    public GameText? ObjectiveHint => _objectiveHint.Enabled ? _objectiveHint.Value : null;

    public QuestObjective? HintRelatedObjective => _hintRelatedObjective.Enabled ? _hintRelatedObjective.Value : null;

    public override string ToString() => _key;

    public virtual string GetDescription() => $"{_description} {GetDescriptionSuffix()}";

    protected virtual string GetDescriptionSuffix() => "";
}

/// <summary>An objective with several steps, whose progress is shown in its description.</summary>
public abstract class QuestObjectiveByStep : QuestObjective
{
    [Authored] private bool _addProgressSuffix = true;

    protected abstract (int Current, int Total) GetCurrentProgress();

    protected override string GetDescriptionSuffix()
    {
        if (!_addProgressSuffix)
            return "";

        var (current, total) = GetCurrentProgress();
        return $"({current}/{total})";
    }
}
