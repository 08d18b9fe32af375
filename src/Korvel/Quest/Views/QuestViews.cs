/*
 * Small views and a button placed below the object that provides a quest. The text and image views
 * listen for that quest and redraw when it changes; text views differ only in the string that
 * GetText picks. CurrentQuestRelatedDisplayer compares it with the tracked quest, and
 * FollowQuestButton asks the holder to track it.
 */
using TextTools;
using Tools;
using UITools;

namespace Quest;

// Views that each show one property of the nearest quest.

public abstract class QuestTextView : BasicText
{
    /// <summary>
    /// The quest is sent again after a language change, so GetText is called anew. A missing quest
    /// clears the text, and GetText never receives null.
    /// </summary>
    protected override void OnStarted() => this.ListenAbove<Quest>()
        .AgainInNewLanguage()
        .Subscribe(quest => SetText(quest == null ? "" : GetText(quest)))
        .AddTo(this);

    protected abstract string GetText(Quest quest);
}

public sealed class QuestTitleView : QuestTextView
{
    protected override string GetText(Quest quest) => quest.Title;
}

public sealed class QuestDescriptionView : QuestTextView
{
    protected override string GetText(Quest quest) => quest.Description;
}

public sealed class QuestMainOrOptionalImageView : BasicImage
{
    [Authored] private QuestIcons _icons = null!;

    /// <summary>
    /// A missing quest is filtered out, so the last icon stays.
    /// </summary>
    protected override void OnStarted() => this.ListenAbove<Quest>()
        .Where(static quest => quest != null)
        .Subscribe(quest => SetSprite(_icons.GetQuestIcon(quest)))
        .AddTo(this);
}

/// <summary>Marks the tracked quest.</summary>
public sealed class CurrentQuestRelatedDisplayer : WidgetWithContent
{
    [Authored] private QuestSaveDataHolder _savedData = null!;

    /// <summary>
    /// Compares again when either the tracked quest or the quest above changes. While one of them
    /// is missing nothing is emitted, and the marker keeps its last state.
    /// </summary>
    protected override void OnStarted() => _savedData.CurrentQuest
        .CombineLatest(this.ListenAbove<Quest>(), static (current, quest) => (Current: current, Quest: quest))
        .Where(static pair => pair is { Current: not null, Quest: not null })
        .Subscribe(pair => Show(pair.Current!.Equals(pair.Quest!)))
        .AddTo(this);
}

public sealed class FollowQuestButton : BasicButton
{
    [Authored] private QuestSaveDataHolder _saveData = null!;

    public override void ClickAction()
    {
        // Read at the click, so it is the quest shown at that moment; without one nothing happens.
        if (this.GetAbove<QuestDataContainer>()!.Value is { } quest)
            _saveData.FollowQuest(quest);
    }
}
