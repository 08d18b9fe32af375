/*
 * Checks two views of the quest progress: the journal, a list with one row for each running quest,
 * and the widget that types the current objective. Both scenes are written here as text and bound
 * to the "Progress" asset of the base class. The tests change the progress through Start, Do and
 * FollowQuest, let frames pass and read the labels, ticks and stars of the scene objects. The base
 * quests supply a hidden step and one that waits for another quest.
 */
namespace Tests.QuestTests;

/// <summary>What the player reads of quests.</summary>
public sealed class QuestScreens : QuestTest
{
    /// <summary>
    /// One line of a quest's list, put into the row of the journal below. The names after # must
    /// match the objects here, and Listed looks for "Text" and "Check" as well.
    /// </summary>
    private const string Objective = """
        { "name": "Objective", "rect": {}, "CanvasGroup": {}, "QuestObjectiveDataContainer": {},
          "ObjectiveCompletedStyleView": { "saveData": "Progress", "checkObject": "#Check", "opacityGroup": "#Objective", "descriptionText": "#Text" },
          "children": [ { "name": "Text", "rect": {}, "Label": {}, "ObjectiveDescriptionView": {} }, { "name": "Check", "rect": {} } ] }
        """;

    /// <summary>The objectives that a list tells of; those that are ticked off in brackets.</summary>
    private static string Listed(SceneObject row) => string.Join(' ', row.Child("Objectives")!.Children
        .Where(static objective => objective.ActiveSelf)
        .Select(static objective => (objective.Child("Text")!.Get<Label>()!.Text.Trim(), objective.Child("Check")!.ActiveSelf))
        .Select(static objective => objective.ActiveSelf ? $"({objective.Item1})" : objective.Item1));

    /// <summary>
    /// The doubled dollar sign keeps single braces as plain JSON, so only the double braces around
    /// Objective insert something.
    /// </summary>
    private Scene OpenJournal() => OpenScene($$"""
        { "name": "Journal", "rect": {}, "Canvas": {}, "PrefabBasedPoolHandler": { "container": "#List", "prefab":
            { "name": "Row", "rect": {}, "QuestDataContainer": {},
              "children": [
                { "name": "Title", "rect": {}, "Label": {}, "QuestTitleView": {} },
                { "name": "Follow", "rect": {}, "Button": {}, "FollowQuestButton": { "saveData": "Progress" } },
                { "name": "Mark", "rect": {}, "CurrentQuestRelatedDisplayer": { "savedData": "Progress", "content": "#Star" }, "children": [ { "name": "Star", "rect": {} } ] },
                { "name": "Objectives", "rect": {}, "QuestObjectivesDataSetter": { "saveData": "Progress", "content": "#Objectives", "objectivePrefab": {{Objective}} } }
              ] } },
          "NotCompletedQuestsDataSetter": { "saveData": "Progress", "noQuestContent": "#Nothing" },
          "children": [ { "name": "List", "rect": {} }, { "name": "Nothing", "rect": {} } ] }
        """);

    [Fact]
    public void The_journal_begins_with_the_followed_quest_and_lists_what_may_be_known()
    {
        var journal = OpenJournal().Roots[0];
        Assert.True(journal.Child("Nothing")!.ActiveSelf);

        Start("lantern");
        Do("lantern", "ask");
        Start("cat");
        Start("stone");
        Progress.FollowQuest(Quest("cat"));
        // Switching the journal off and on makes it fill its list anew from the progress made
        // since it was opened.
        journal.SetActive(false);
        journal.SetActive(true);
        Frames(2);
        var rows = journal.Child("List")!.Children;
        Assert.False(journal.Child("Nothing")!.ActiveSelf);
        // The base class puts a colour tag around quest titles, which is removed here to compare
        // the bare words.
        Assert.Equal(
            ["The cat", "The lantern", "The stone"],
            rows.Where(static row => row.ActiveSelf).Select(static row => row.Child("Title")!.Get<Label>()!.Text.Replace("<color=red>", "").Replace("</color>", "")));
        // Feed is listed because ask is done, ask stands in brackets as ticked off, and the
        // lantern's hidden step is left out.
        Assert.Equal(["Please feed Please stroke", "(Please ask) Please buy", "Please lift"], rows.Take(3).Select(Listed));
        Assert.Equal([true, false, false], rows.Take(3).Select(static row => row.Child("Mark/Star")!.ActiveSelf));

        rows[1].Child("Follow")!.Get<Button>()!.Click();
        // The star moves at once, but the rows keep their places: the lantern is still second
        // although it is now followed.
        Assert.Equal(("lantern: buy", false, true), (Followed, rows[0].Child("Mark/Star")!.ActiveSelf, rows[1].Child("Mark/Star")!.ActiveSelf));
    }

    [Fact]
    public void The_next_objective_is_typed_once_it_has_settled_and_can_be_seen()
    {
        var widget = OpenScene("""
            { "name": "Widget", "rect": {}, "Canvas": {}, "Label": { "text": "old" }, "TextTyper": {},
              "CurrentObjectiveDisplayView": { "questSaveData": "Progress", "currentObjectiveText": "#Widget", "objectiveTyper": "#Widget" } }
            """).Roots[0];
        var typed = new List<string>();
        widget.Get<TextTools.TextTyper>()!.OnStartTyping.Subscribe(typed.Add);
        Frames(5);
        // With no quest followed, the widget clears the text it came with.
        Assert.Equal("", widget.Get<Label>()!.Text);

        // Three changes follow without a frame between them. Only the last objective is typed;
        // ask, which was current for a moment, never is.
        Do("cat", "stroke");
        Start("lantern");
        Do("lantern", "ask");
        Seconds(2);
        Assert.Equal(["Please buy "], typed);

        // While the widget is off, the lantern reaches its hidden step and the cat is followed
        // instead. Switched on again, it types feed once and does not repeat buy.
        widget.SetActive(false);
        Do("lantern", "buy");
        Progress.FollowQuest(Quest("cat"));
        Frames(5);
        widget.SetActive(true);
        Frames(5);
        Assert.Equal(["Please buy ", "Please feed "], typed);
    }
}
