/*
 * Three independent views that follow the tracked quest through a QuestSaveDataHolder. One passes
 * the quest to a QuestDataContainer for its child views, one types the current objective, and one
 * shows the quest's icon. Each subscribes in OnStarted and ties the subscription to itself with
 * AddTo.
 */
using TextTools;
using Tools;
using UITools;

namespace Quest;

// Views of the tracked quest, shown in the world. Their texts update when the language changes.

/// <summary>Provides the tracked quest to its child views, and hides its content while there is none.</summary>
public sealed class CurrentQuestDataSetter : WidgetWithContent
{
    [Authored] private QuestSaveDataHolder _questSaveData = null!;

    protected override void OnStarted()
    {
        var container = this.Get<QuestDataContainer>()!;
        // The language takes part only as a signal: its value is dropped, but a change emits the
        // quest again. Several changes within a frame lead to one update.
        _questSaveData.CurrentQuest
            .CombineLatest(LanguageOptions.Instance.Language.Property, static (quest, _) => quest)
            .OncePerFrame()
            .Subscribe(_ =>
            {
                // The quest is read from the holder here, not taken from the stream. After a
                // language change it is the same quest as before, so forceNotify is needed for the
                // children to refresh their texts.
                container.SetValue(_questSaveData.GetCurrentQuest(), forceNotify: true);
                Show(container.Value != null);
            })
            .AddTo(this);
    }
}

/// <summary>Types the current objective once it has stopped changing. While hidden, it defers the typing.</summary>
public sealed class CurrentObjectiveDisplayView : Component
{
    /// <summary>
    /// The number of frames without a change that QuietFrames waits for, so that passing objectives
    /// are not typed.
    /// </summary>
    private const int SettlingFrames = 2;

    [Authored] private QuestSaveDataHolder _questSaveData = null!;
    [Authored] private Label _currentObjectiveText = null!;
    [Authored] private TextTyper _objectiveTyper = null!;

    private bool _isDisplayPending;

    protected override void OnStarted() => _questSaveData.CurrentObjective
        .CombineLatest(LanguageOptions.Instance.Language.Property, static (objective, _) => objective)
        .QuietFrames(SettlingFrames)
        .Subscribe(DisplayOrWait)
        .AddTo(this);

    protected override void OnEnabled()
    {
        if (!_isDisplayPending)
            return;

        // Cleared before typing, so that the next enabling doesn't type the same text again
        // without a new change.
        _isDisplayPending = false;
        Display(_questSaveData.CurrentObjective.Value);
    }

    /// <summary>
    /// The objective itself is not stored while hidden; the flag is enough, because OnEnabled reads
    /// the current one.
    /// </summary>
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

public sealed class CurrentQuestIconView : BasicImage
{
    [Authored] private QuestSaveDataHolder _questSaveData = null!;
    [Authored] private QuestIcons _icons = null!;

    /// <summary>
    /// With no tracked quest the sprite is left as it was, since null never reaches SetSprite.
    /// </summary>
    protected override void OnStarted() => _questSaveData.CurrentQuest
        .Where(static quest => quest != null)
        .OncePerFrame()
        .Subscribe(quest => SetSprite(_icons.GetQuestIcon(_questSaveData.GetQuestData(quest))))
        .AddTo(this);
}
