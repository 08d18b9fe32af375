/*
 * Views for a single objective row. Each listens for the QuestObjective provided above it and
 * redraws when one arrives. The style and hint views also need the quest, which they read from the
 * QuestDataContainer above, and ask the QuestSaveDataHolder whether the objective is completed in
 * it. They don't listen to the holder, so a completion shows only after the objective is sent
 * again.
 */
using TextTools;
using Tools;

namespace Quest;

public sealed class ObjectiveDescriptionView : BasicText
{
    protected override void OnStarted() => this.ListenAbove<QuestObjective>()
        .Subscribe(objective => SetText(objective?.GetDescription() ?? ""))
        .AddTo(this);
}

/// <summary>Ticks off an objective that is done.</summary>
public sealed class ObjectiveCompletedStyleView : Component
{
    [Authored] private float _completedOpacity = 0.75f;
    [Authored] private SceneObject _checkObject = null!;
    [Authored] private CanvasGroup _opacityGroup = null!;
    [Authored] private Label _descriptionText = null!;
    [Authored] private QuestSaveDataHolder _saveData = null!;

    private QuestDataContainer _questData = null!;

    protected override void OnStarted()
    {
        // Must be set before subscribing, because Show reads it and may run as soon as the
        // subscription exists.
        _questData = this.GetAbove<QuestDataContainer>()!;
        this.ListenAbove<QuestObjective>().Subscribe(Show).AddTo(this);
    }

    private void Show(QuestObjective? objective)
    {
        // Without an objective or a quest the completion can't be looked up, so the row keeps its
        // present look.
        if (objective == null || _questData.Value is not { } quest)
            return;

        var isCompleted = _saveData.IsObjectiveCompleted(objective, quest);
        // Both states are written in full, because a row may show a completed objective first and
        // an open one later.
        _opacityGroup.Alpha = isCompleted ? _completedOpacity : 1;
        _descriptionText.FontStyle = isCompleted ? FontStyle.Strikethrough : FontStyle.Normal;
        _checkObject.SetActive(isCompleted);
    }
}

/// <summary>Shows the hint of an open objective, once the hint is unlocked.</summary>
public sealed class ObjectiveHintView : Component
{
    [Authored] private SceneObject _content = null!;
    [Authored] private Label _text = null!;
    [Authored] private QuestSaveDataHolder _saveData = null!;

    private QuestDataContainer _questData = null!;

    protected override void OnStarted()
    {
        // Fetched before subscribing, since IsNeeded reads it on the first objective.
        _questData = this.GetAbove<QuestDataContainer>()!;
        this.ListenAbove<QuestObjective>().Subscribe(Show).AddTo(this);
    }

    private void Show(QuestObjective? objective)
    {
        // Null stands for nothing to show, whether the objective is missing, its hint is not
        // needed or it has no hint; the content is then hidden and the old text left in place.
        var hint = objective != null && IsNeeded(objective) ? objective.ObjectiveHint : null;
        _content.SetActive(hint != null);
        if (hint != null)
            _text.Text = hint;
    }

    /// <summary>
    /// Needs a quest and an objective still open in it. A related objective, if set, must be
    /// completed first, and is looked up without naming a quest; if none is set, the hint is
    /// available at once.
    /// </summary>
    private bool IsNeeded(QuestObjective objective) =>
        _questData.Value is { } quest && !_saveData.IsObjectiveCompleted(objective, quest)
        && (objective.HintRelatedObjective is not { } related || _saveData.IsObjectiveCompleted(related));
}
