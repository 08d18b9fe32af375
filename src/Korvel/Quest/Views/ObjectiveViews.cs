using TextTools;
using Tools;

namespace Quest;

/// <summary>Lists the objectives of the nearest quest that are revealed to the player.</summary>
public sealed class QuestObjectivesDataSetter : Component
{
    [Authored] private QuestSaveDataHolder _saveData = null!;
    [Authored] private Template _objectivePrefab = null!;
    [Authored] private SceneObject _content = null!;

    private readonly List<QuestObjectiveDataContainer> _rows = [];

    protected override void OnStarted() => this.GetAbove<QuestDataContainer>()!.Property.Subscribe(Show).AddTo(this);

    private void Show(Quest? quest)
    {
        Object.SetActive(quest != null);
        if (quest == null)
            return;

        var count = 0;
        var areAllBeforeCompleted = true;
        foreach (var objective in quest.GetObjectives())
        {
            if (IsShown(objective, areAllBeforeCompleted))
                ShowRow(count++, objective);
            areAllBeforeCompleted &= _saveData.IsObjectiveCompleted(objective, quest);
        }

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
        if (index == _rows.Count)
            _rows.Add(_objectivePrefab.Copy(_content).Get<QuestObjectiveDataContainer>()!);

        _rows[index].SetValue(objective, forceNotify: true);
        _rows[index].Object.SetActive(true);
    }
}

public sealed class ObjectiveDescriptionView : BasicText
{
    protected override void OnStarted() => this.GetAbove<QuestObjectiveDataContainer>()!.Property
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
        _questData = this.GetAbove<QuestDataContainer>()!;
        this.GetAbove<QuestObjectiveDataContainer>()!.Property.Subscribe(Show).AddTo(this);
    }

    private void Show(QuestObjective? objective)
    {
        if (objective == null || _questData.Value is not { } quest)
            return;

        var isCompleted = _saveData.IsObjectiveCompleted(objective, quest);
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
        _questData = this.GetAbove<QuestDataContainer>()!;
        this.GetAbove<QuestObjectiveDataContainer>()!.Property.Subscribe(Show).AddTo(this);
    }

    private void Show(QuestObjective? objective)
    {
        var hint = objective != null && IsNeeded(objective) ? objective.ObjectiveHint : null;
        _content.SetActive(hint != null);
        if (hint != null)
            _text.Text = hint;
    }

    private bool IsNeeded(QuestObjective objective) =>
        _questData.Value is { } quest && !_saveData.IsObjectiveCompleted(objective, quest)
        && (objective.HintRelatedObjective is not { } related || _saveData.IsObjectiveCompleted(related));
}
