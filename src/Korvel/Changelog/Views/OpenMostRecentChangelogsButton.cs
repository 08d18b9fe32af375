/*
 * On a click, sorts the change notes by date and hands them to ChangelogPopupFactory, which also
 * marks everything as seen. Notes of the same date keep their array order, since the sort is
 * stable.
 */
using Popups;
using Tools;
using UITools;

namespace Changelog;

/// <summary>Shows all change notes, the newest first.</summary>
public sealed class OpenMostRecentChangelogsButton : BasicButton
{
    [Authored] private GameText _popupTitle = new();
    [Authored] private ChangelogSavedDataHolder _saveData = null!;
    [Authored] private ChangelogDataArrayHolder _changelogs = null!;
    [Authored] private PopupBlueprint _changelogPopup = null!;

    public override void ClickAction() => ChangelogPopupFactory.DisplayChangelogsPopup(
        _changelogPopup, _popupTitle, _changelogs.Value.OrderByDescending(static note => note.GetDate()), _saveData);
}
