/*
 * Joins the change notes that aren't hidden into one text, in the order given, and shows it in a
 * popup.
 */
using Popups;
using TextTools;
using Tools;

namespace Changelog;

/// <summary>Shows change notes in a popup.</summary>
public static class ChangelogPopupFactory
{
    public static void DisplayChangelogsPopup(PopupBlueprint blueprint, GameText title, IEnumerable<ChangelogData> notes, ChangelogSavedDataHolder savedData)
    {
        // Clears the whole unseen set, including keys of notes that are hidden or not in the list
        // passed in, so the badge drops to 0.
        savedData.MarkAllSeen();
        PopupManager.Instance.Create(blueprint).SetTitle(title).SetDescription(GetChangelogsText(notes)).Show();
    }

    public static string GetChangelogsText(IEnumerable<ChangelogData> notes) => string.Concat(notes.Where(static note => !note.Hide).Select(GetText));

    private static string GetText(ChangelogData note)
    {
        var version = note.VersionString.Left().Bold().Alpha(1);
        var date = note.GetDate().ToString("d", Culture.Device).Left().Size(0.9f).Alpha(0.7f).Italic();
        return $"{version}\n{date}\n{note.ContentText}\n\n\n";
    }
}
