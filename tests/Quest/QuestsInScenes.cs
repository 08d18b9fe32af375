/*
 * Checks how objects in a scene react to quest progress: triggers that wait for objectives or
 * quests, objects that are shown, hidden or swapped, and triggerables that move a quest on. The
 * tests build a small scene from JSON, where "#Name" points to another object of it, change the
 * progress, let game time pass and compare what is active, or the journal, with one string.
 * Progress made before OpenScene counts as old when the scene starts, so the order of Do and
 * OpenScene matters.
 */
using Tools;

namespace Tests.QuestTests;

/// <summary>Scenes react to what the player does in quests.</summary>
public sealed class QuestsInScenes : QuestTest
{
    private static bool IsShown(Scene scene, string name) => scene.Roots.First(root => root.Name == name).ActiveSelf;

    /// <summary>
    /// Makes two objects: the trigger with an ObjectEnabler, and an inactive partner called name +
    /// "Done". A trigger has fired when its partner is active, which is what Fired looks for.
    /// </summary>
    private static string Trigger(string name, string type, string fields) => $$"""
        { "name": "{{name}}", "{{type}}": { {{fields}} }, "ObjectEnabler": { "gameObject": "#{{name}}Done" } }, { "name": "{{name}}Done", "active": false }
        """;

    [Fact]
    public void Triggers_wait_for_objectives_and_quests()
    {
        // Done before the scene opens, so Late stays silent, while Before fires through
        // triggerOnStartIfCompleted.
        Do("lantern", "ask");
        var scene = OpenScene(
            Trigger("Late", "TriggerAfterObjectiveCompletion", """ "questSavedData": "Progress", "quest": "lantern", "objective": "ask" """)
            + "," + Trigger("Before", "TriggerAfterObjectiveCompletion", """ "questSavedData": "Progress", "quest": "lantern", "objective": "ask", "triggerOnStartIfCompleted": true """)
            + "," + Trigger("Buy", "TriggerAfterObjectiveCompletion", """ "questSavedData": "Progress", "quest": "lantern", "objective": "buy", "triggerDelaySec": 2 """)
            + "," + Trigger("Both", "TriggerAfterObjectivesCompletion", """ "questSavedData": "Progress", "objectives": [{ "quest": "lantern", "objective": "buy" }, { "quest": "cat", "objective": "stroke" }], "triggerDelaySec": 1 """)
            + "," + Trigger("Quest", "TriggerAfterQuestCompletion", """ "savedData": "Progress", "quest": "lantern" """)
            + "," + Trigger("Open", "TriggerOnStartIfObjectiveNotCompleted", """ "questSavedData": "Progress", "quest": "lantern", "objective": "buy" """));
        Frames();
        Assert.Equal("Before Open", Fired());

        Do("lantern", "buy");
        Do("lantern", "light");
        // Buy waits 2 s after "buy", so it is still missing at 1.9 s. "stroke" then starts the 1 s
        // of Both: 0.5 s later Buy is due (2.4 s) and Both is not, and after 1.1 s Both is due
        // too.
        Seconds(1.9);
        Assert.Equal("Before Quest Open", Fired());
        Do("cat", "stroke");
        Seconds(0.5);
        Assert.Equal("Before Buy Quest Open", Fired());
        Seconds(0.6);
        Assert.Equal("Before Buy Both Quest Open", Fired());

        // Cuts the four letters of "Done" off. The names come in the order of the scene, not in
        // the order of firing.
        string Fired() => string.Join(' ', scene.Roots.Where(static root => root.Name.EndsWith("Done", StringComparison.Ordinal) && root.ActiveSelf).Select(static root => root.Name[..^4]));
    }

    [Fact]
    public void Things_show_and_hide_after_the_first_completed_objective_of_their_list()
    {
        // The first completed entry in list order decides, not the latest one done. With nothing
        // done Smoke follows the default and shows, "ask" hides it, and "buy" shows it again
        // because it stands before "ask".
        var scene = OpenScene("""
            { "name": "Keeper",
              "ObjectSpawnerRelativeToObjectiveCompletion": { "questData": "Progress", "objectToSpawn": "#Smoke", "objectives": [
                { "objective": "buy", "showOnCompleted": true }, { "objective": "ask", "showOnCompleted": false } ], "defaultShowStatus": true },
              "ObjectSpawnerRelativeToQuestCompletion": { "questData": "Progress", "objectToSpawn": "#Party", "quests": [{ "quest": "lantern", "showOnCompleted": true }] },
              "ObjectSwitcherAccordingToObjectiveCompletion": { "questSavedData": "Progress", "objective": "buy", "notCompletedObject": "#Dark", "completedObject": "#Light" } },
            { "name": "Smoke" }, { "name": "Party" }, { "name": "Dark" }, { "name": "Light" }
            """);
        Assert.Equal("Smoke Dark", Shown());
        Do("lantern", "ask");
        Assert.Equal("Dark", Shown());
        Do("lantern", "buy");
        Assert.Equal("Smoke Light", Shown());
        Do("lantern", "light");
        Assert.Equal("Smoke Party Light", Shown());

        string Shown() => string.Join(' ', ((string[])["Smoke", "Party", "Dark", "Light"]).Where(name => IsShown(scene, name)));
    }

    [Fact]
    public void Triggerables_start_and_complete_and_know_when_they_have_no_effect()
    {
        var scene = OpenScene("""
            { "name": "Start", "QuestStarter": { "questSaveData": "Progress", "quest": "lantern" } },
            { "name": "One", "ObjectiveCompleter": { "questSave": "Progress", "quest": "lantern", "objective": "buy" } },
            { "name": "Two", "ObjectivesCompleter": { "questSave": "Progress", "quest": "lantern", "objectives": ["ask", "buy"] } },
            { "name": "All", "QuestCompleter": { "questSave": "Progress", "quest": "lantern" } }
            """);
        foreach (var root in scene.Roots)
        {
            var triggerable = root.Get<ITriggerable>()!;
            // Holds for all four because each root leaves work for the next: One does just "buy",
            // Two still has "ask" to do, and All still has "light".
            Assert.False(triggerable.HasNoEffect());
            triggerable.Trigger();
            triggerable.Trigger();
            // A QuestStarter still reports an effect after its quest has started, unlike the three
            // completers.
            Assert.Equal(root.Name != "Start", triggerable.HasNoEffect());
        }

        Assert.Equal("start lantern, save, did buy, save, did ask, save, end lantern, did light, save, save", TakeJournal());
    }
}
