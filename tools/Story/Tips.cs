/*
 * Turns each tip of the script into one row of the table "tips", below a heading row that fixes
 * the order of the columns.
 */
namespace Tools.Story;

/// <summary>Makes the table of loading-screen tips.</summary>
public sealed class Tips : IStoryKind
{
    public void Write(StoryBook book) =>
        book.AddTable("tips", book.Script.All("tip").Select(tip => Describe(tip, book)).Prepend(["Key", "Tip_en", "Tip_fr", "Prefecture", "Group", "OnlyInPrefecture"]));

    private static string[] Describe(ScriptRecord tip, StoryBook book)
    {
        if (tip.Values is not [var prefecture, var group, .. var where] || tip.Texts.ToList() is not [var text])
            throw tip.Error("A tip has a prefecture, a group and one text.");

        // The cells must keep the order of the headings; the last is TRUE only if exactly "here"
        // follows the group.
        return [tip.Key, book.InsertLines(text.English, tip), book.InsertLines(text.French, tip), prefecture, group, where is ["here"] ? "TRUE" : "FALSE"];
    }
}
