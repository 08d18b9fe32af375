/*
 * Buttons that open a quest's description in a popup or a tooltip. The base class handles the
 * click, finds the nearest quest above and calls Open, which each subclass implements with its own
 * manager. Both build their text with the shared Describe and differ in the blueprint and in how
 * objective lines are formatted.
 */
using System.Text;
using Popups;
using TextTools;
using Tooltips;
using UITools;

namespace Quest;

/// <summary>Shows the description of the nearest quest when clicked.</summary>
public abstract class QuestDescriptionOpener : BasicButton
{
    public sealed override void ClickAction()
    {
        // The quest is looked up at each click, so a reused row opens the one it shows now. With
        // no quest the click does nothing.
        if (this.GetAbove<QuestDataContainer>()!.Value is { } quest)
            Open(quest);
    }

    protected abstract void Open(Quest quest);

    /// <summary>The description and, optionally, all objectives that are not hidden, one per line.</summary>
    protected static string Describe(Quest quest, bool withObjectives, Func<string, string>? formatObjective = null)
    {
        // The line break is added even when no objectives follow.
        var text = new StringBuilder().Append(quest.Description).Append('\n');
        if (!withObjectives)
            return text.ToString();

        // Objectives with an empty description are skipped too, so no bare dash appears. Completed
        // and open ones are listed alike.
        foreach (var objective in quest.GetObjectives())
            if (!objective.IsHidden && objective.GetBaseDescription.ToString() is { Length: > 0 } description)
            {
                var line = $"  - {description}";
                // The formatter receives the line with its indent and dash but without the line
                // break; with no formatter the line is added as it is.
                text.Append(formatObjective?.Invoke(line) ?? line).Append('\n');
            }

        return text.ToString();
    }
}

public sealed class QuestDescriptionPopupOpener : QuestDescriptionOpener
{
    [Authored] private PopupBlueprint _popup = null!;
    [Authored] private bool _displayObjectiveList;

    protected override void Open(Quest quest) => PopupManager.Instance.Create(_popup)
        .SetTitle(quest.Title)
        .SetDescription(Describe(quest, _displayObjectiveList))
        .Show();
}

public sealed class QuestDescriptionTooltipOpener : QuestDescriptionOpener
{
    private const float ObjectiveSize = 0.8f;

    [Authored] private TooltipBlueprint _tooltip = null!;
    [Authored] private bool _displayObjectiveList = true;

    /// <summary>
    /// Only the objective lines go through Size; the description above them keeps its size.
    /// </summary>
    protected override void Open(Quest quest) => TooltipManager.Instance.Create(_tooltip)
        .SetTitle(quest.Title)
        .SetText(Describe(quest, _displayObjectiveList, static line => line.Size(ObjectiveSize)))
        .Show();
}
