/*
 * Plays the real quests without walking or talking: the tests load the saves and add the templates
 * that react to them, then complete objectives, set the node on which a dialogue ended, or
 * announce finished lessons. What comes of it is read from the quest widget, the inventory or the
 * saved progress. EnterWorld has to run first, and again after Restart, since it loads the saves
 * from the slot folder and puts the listening objects into the world.
 */
using Dialogue;
using Inventory;
using Quest;
using TextTools;

namespace Tests.QuestTests;

/// <summary>The quests as the writers wrote them, moved on by what people say.</summary>
public sealed class QuestsOfTheStory : GameTest
{
    private static QuestSaveDataHolder Progress => Assets.Load<QuestSaveDataHolder>("Saves/Quests");

    private static string Slot => Path.Combine(Files.DataFolder, "slot");

    /// <summary>What the player reads in the corner of the world.</summary>
    private static string Widget
    {
        // Reading this moves the game on by 3 s, so that the widget can catch up with the last
        // change. The title sits beside the view under the same parent, and the objective is cut
        // at its first '<' to drop markup and what follows.
        get
        {
            Seconds(3);
            var widget = Scenes.Find<CurrentObjectiveDisplayView>()!.Object;
            return $"{widget.Parent!.Child("Title")!.Get<Label>()!.Text}: {widget.Get<TextTyper>()!.TextProperty.Value.Split('<')[0].Trim()}";
        }
    }

    /// <summary>
    /// Stands in for a whole dialogue by setting its last node. forceNotify tells the listeners
    /// even if the same node was set before.
    /// </summary>
    private static void EndDialogueOn(string node) =>
        Assets.Load<ReactiveDialogueNodeDataHolder>("Dialogue/EndNode").SetValue(Assets.Load<DialogueNodeData>("Story/Nodes/" + node), forceNotify: true);

    private static void EnterWorld()
    {
        // The saves are loaded before the templates are added, so the new objects find the
        // progress in place when they start. On the first call the folder is empty and the story
        // begins at its first objective.
        Directory.CreateDirectory(Slot);
        Progress.Load(Slot);
        Assets.Load<InventorySaveDataHolder>("Saves/Items").Load(Slot);
        foreach (var template in (string[])["Managers/Localization", "Templates/Game/Journey", "Story/Deeds"])
            Scenes.Add(Assets.Load<Template>(template).Copy());
        Frames();
    }

    [Fact]
    public void Go_on_where_the_player_left_them()
    {
        EnterWorld();
        Assert.Equal("Row 14: Learn your first words with Pombel", Widget);
        Do("learnHello");
        EndDialogueOn("rival/noa");
        Assert.Equal("Row 14: Ask Pombel for more words", Widget);

        Restart();
        // Loads the same slot folder as before the restart, so the objective can only come from
        // what was saved.
        EnterWorld();
        Assert.Equal("Row 14: Ask Pombel for more words", Widget);
        Do("learnSeat");
        EndDialogueOn("steward/water");
        Do("landInJapan");
        Assert.Equal("The bag took the lift: Learn to point at things with Torbek", Widget);
        EndDialogueOn("belt/take");
        Assert.Equal("Torbek's bag", Assets.Load<InventorySaveDataHolder>("Saves/Items").GetItems()[^1].ItemData.Name.ToString());

        static void Do(string objective)
        {
            var quest = Assets.Load<global::Quest.Quest>("Story/Quests/planeToJapan");
            Progress.CompleteObjective(quest, quest.GetObjective("planeToJapan." + objective)!, autoSwitchToQuest: true);
        }
    }

    [Fact]
    public void A_prefecture_is_known_once_the_last_of_its_lessons_is_passed_in_any_order()
    {
        EnterWorld();
        var lessons = Assets.Load<LessonsSavedDataHolder>("Saves/Lessons");
        lessons.Load(Slot);
        var quest = Assets.Load<global::Quest.Quest>("Story/Quests/kagawaStamp");
        var known = quest.GetObjective("kagawaStamp.learnKagawa")!;
        Progress.StartQuest(quest, autoSwitchToQuest: true);

        // Nine of the ten groups, out of order and without 7. The objective has to stay open until
        // the tenth is passed, whichever that is.
        foreach (var group in (int[])[3, 1, 2, 10, 9, 4, 5, 6, 8])
            Pass(group);
        Assert.False(Progress.IsObjectiveCompleted(known));

        Pass(7);
        Assert.True(Progress.IsObjectiveCompleted(known));

        void Pass(int group)
        {
            var lesson = Assets.Load<LessonData>($"Lessons/p1g{group}");
            // Recorded first and announced second, so a listener that looks up the saved lessons
            // finds this one counted.
            lessons.CompleteLesson(lesson, save: false);
            LessonsEvents.Instance.LessonFinished(success: true, lesson);
            Seconds(1);
        }
    }
}
