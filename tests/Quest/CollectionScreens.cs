/*
 * Opens the screens of quests, items and medals with the game's own content instead of small test
 * files. Both tests load the street scene, add the progress and journey templates, and then change
 * the saved quests directly to reach the state they need. One checks by calculation that the
 * journal scrolls to the open objective; the other goes through the screens and saves pictures to
 * be judged by eye.
 */
using Inventory;
using Quest;
using UIFlow;

namespace Tests.QuestTests;

/// <summary>The screens of what the player collects, with the quests and things of the game itself.</summary>
public sealed class CollectionScreens : GameTest
{
    private static QuestSaveDataHolder Quests => Assets.Load<QuestSaveDataHolder>("Saves/Quests");

    /// <summary>
    /// Closes whatever is open first, so that the picture shows this screen alone, and waits a
    /// second for it to settle.
    /// </summary>
    private static void Open(string screen)
    {
        Assets.Load<UIScreen>("Screens/" + screen).CloseAllThenOpen();
        Seconds(1);
        SavePicture("collection, " + screen);
    }

    [Fact]
    public void A_long_quest_opens_at_what_is_to_be_done()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Street");
        Scenes.Add(Assets.Load<Template>("Managers/Progress").Copy());
        Scenes.Add(Assets.Load<Template>("Templates/Game/Journey").Copy());
        Frames(3);
        Quests.CompleteQuest(Assets.Load<QuestArrayDataHolder>("Story/Quests").Value[0], save: false);
        var quest = Assets.Load<Quest.Quest>("Story/Quests/hyogo");
        Quests.StartQuest(quest, true);
        // The first 14 objectives are done, which makes index 14, the fifteenth, the next one. The
        // quest must therefore have at least 15.
        foreach (var objective in quest.GetObjectives().Take(14))
            Quests.CompleteObjective(quest, objective, true);

        Assets.Load<UIScreen>("Screens/Quests").CloseAllThenOpen();
        Seconds(1);

        var list = Scenes.Find<OpenObjectiveScroller>()!;
        var window = list.GetBelow<ScrollView>()!.Window;
        var row = (RectTransform)list.GetAllBelow<QuestObjectiveDataContainer>().Single(row => row.Value == quest.GetObjectives()[14]).Transform;
        // Both corners of the row are taken through world coordinates into those of the scroll
        // window. Only their height is compared, with one unit of tolerance, so the row must be
        // visible from bottom to top.
        Assert.All([row.Area.Min, row.Area.Max], corner => Assert.InRange(window.FromWorld(row.ToWorld(corner)).Y, window.Area.Bottom - 1, window.Area.Top + 1));
    }

    [PictureFact]
    public void Can_be_looked_at()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Street");
        Scenes.Add(Assets.Load<Template>("Managers/Progress").Copy());
        Scenes.Add(Assets.Load<Template>("Templates/Game/Journey").Copy());
        var all = Assets.Load<QuestArrayDataHolder>("Story/Quests");
        Frames(3);
        Quests.StartQuest(all.Value[0], true);
        Seconds(1);
        SavePicture("quest, started");
        Quests.CompleteQuest(all.Value[0], save: false);
        Quests.StartQuest(all.Value[1], true);
        Quests.CompleteObjective(all.Value[1], all.Value[1].GetObjectives()[0], true);
        // Started without being followed, so the widget stays with the quest before it.
        Quests.StartQuest(all.Value[3], false);
        Seconds(5);
        SavePicture("quest, widget");

        Open("Quests");
        Scenes.Find<NotCompletedQuestsDataSetter>()!.Object.SetActive(false);
        // The two lists are swapped by hand. The search includes inactive objects, because the
        // list of completed quests may be switched off until this line.
        Scenes.Find<CompletedQuestsListView>(includeInactive: true)!.Object.SetActive(true);
        Seconds(0.5);
        SavePicture("collection, Quests done");

        Assets.Load<UIScreen>("Screens/Quests").Close();
        Seconds(4);
        // Each item is added up to its stack limit, which fills the bag for the picture without
        // writing the save.
        foreach (var item in Assets.Load<ItemCatalog>("Story/Items").Value)
            Assets.Load<InventorySaveDataHolder>("Saves/Items").AddItem(item, item.StackLimit, dontSave: true);
        Seconds(1.2);
        SavePicture("collection, found");
        Open("Bag");
        // The item is chosen before its screen opens, since the screen is given no item of its
        // own.
        Assets.Load<ItemDataReactiveVariable>("Items/Shown").SetValue(Assets.Load<ItemData>("Story/Items/peach"));
        Open("Item");
        Assets.Load<Achievements.AchievementSaveDataHolder>("Saves/Achievements").Unlock("flightToJapan", save: false);
        Open("Medals");
    }
}
