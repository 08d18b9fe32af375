/*
 * Shows a short message when a quest starts or is completed. The subclasses subscribe to the
 * matching event of the QuestSaveDataHolder and pass the quest and a text to Announce, which
 * builds the toast from the look authored on the base. Only events after the subscription count,
 * not the quests already saved.
 */
using MicroMessage;
using TextTools;
using Tools;

namespace Quest;

/// <summary>Base of the views that show a toast for a quest event.</summary>
public abstract class QuestFeedbackView : Component
{
    private const float DurationSec = 3;

    [Authored] private MicroMessageBlueprint _microMessage = null!;
    [Authored] protected QuestSaveDataHolder _savedData = null!;
    [Authored] private GameSound? _featureUnlockedSound;
    [Authored] private Color _color;
    [Authored] private QuestIcons _icons = null!;

    /// <summary>
    /// Titles may carry their own markup, which is removed so that _color applies to the whole
    /// text.
    /// </summary>
    protected void Announce(Quest quest, string text) => MicroMessageManager.Instance.Create(_microMessage)
        .SetText(text.RemoveAllStyles().RemoveAllColors())
        .SetTextColor(_color)
        .SetSound(_featureUnlockedSound)
        .SetImage(_icons.GetQuestIcon(quest))
        .Show(DurationSec);
}

public sealed class NewQuestFeedbackView : QuestFeedbackView
{
    protected override void OnStarted() => _savedData.OnQuestStarted.Subscribe(quest => Announce(quest, quest.Title)).AddTo(this);
}

public sealed class QuestCompletedFeedbackView : QuestFeedbackView
{
    [Authored] private GameText _feedbackMessage = new();

    /// <summary>
    /// The text is put together when the event arrives: the authored message, then the title on a
    /// new line.
    /// </summary>
    protected override void OnStarted() =>
        _savedData.OnQuestCompleted.Subscribe(quest => Announce(quest, $"{_feedbackMessage}<br>{quest.Title}")).AddTo(this);
}
