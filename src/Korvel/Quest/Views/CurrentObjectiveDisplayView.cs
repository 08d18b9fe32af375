/*
 * Types the description of the tracked quest's current objective into a label. Changes of
 * objective or language pass through one settled stream to DisplayOrWait, which types at once or
 * sets _isDisplayPending, and OnEnabled then makes up for what was missed.
 */
using TextTools;
using Tools;

namespace Quest;

/// <summary>Types the current objective once it has stopped changing. While hidden, it defers the typing.</summary>
public sealed class CurrentObjectiveDisplayView : Component
{
    private const int SettlingFrames = 2;

    [Authored] private QuestSaveDataHolder _questSaveData = null!;
    [Authored] private Label _currentObjectiveText = null!;
    [Authored] private TextTyper _objectiveTyper = null!;

    private bool _isDisplayPending;

    /// <summary>
    /// A language change emits the same objective again, so its description is fetched and typed
    /// anew.
    /// </summary>
    protected override void OnStarted() => _questSaveData.CurrentObjective
        .CombineLatest(LanguageOptions.Instance.Language.Property, static (objective, _) => objective)
        .QuietFrames(SettlingFrames)
        .Subscribe(DisplayOrWait)
        .AddTo(this);

    protected override void OnEnabled()
    {
        if (!_isDisplayPending)
            return;

        _isDisplayPending = false;
        // Takes the present value, since the objective may have changed again after the display
        // was put off.
        Display(_questSaveData.CurrentObjective.Value);
    }

    private void DisplayOrWait(QuestObjective? objective)
    {
        if (Object.ActiveInHierarchy)
            Display(objective);
        else
            _isDisplayPending = true;
    }

    private void Display(QuestObjective? objective)
    {
        _currentObjectiveText.Text = objective?.GetDescription() ?? "";
        _objectiveTyper.TypeCurrentText();
    }
}
