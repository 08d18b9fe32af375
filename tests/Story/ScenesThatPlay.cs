using ActionSequence;
using Dialogue;
using Inventory;
using NPCGift;
using Quest;
using RPG2D;

namespace Tests.StoryTests;

/// <summary>What the player does has the effects that the script names.</summary>
public sealed class ScenesThatPlay : GameTest
{
    private static QuestSaveDataHolder Progress => Assets.Load<QuestSaveDataHolder>("Saves/Quests");

    [Fact]
    public void A_gift_is_answered_and_ends_its_objective()
    {
        Scenes.OpenOnTopNow("Scenes/takamatsu_square");
        Frames(2);
        var quest = Assets.Load<global::Quest.Quest>("Story/Quests/torbekLuggage");
        Assets.Load<NPCGiftSaveData>("Saves/Gifts").GiveGift(new NPCItemGift(Assets.Load<NPCData>("Story/People/torbek"), Assets.Load<ItemData>("Story/Items/brownBag")), 1);
        Assert.True(Progress.IsObjectiveCompleted(quest.GetObjective("torbekLuggage.giveBag")!, quest));
        Assert.Same(Assets.Load<DialogueNodeData>("Story/Nodes/torbek/bag"), Assets.Load<ReactiveDialogueNodeDataHolder>("Dialogue/CurrentNode").Value);
    }

    [Theory]
    [InlineData("bridgeRace", false)]
    [InlineData("windSteals", false)]
    [InlineData("catHill", true)]
    public void A_sequence_can_be_skipped_only_if_the_story_loses_nothing(string sequence, bool canBeSkipped) =>
        Assert.Contains($"\"allowSkip\": {(canBeSkipped ? "true" : "false")}", File.ReadAllText($"{Assets.Root}/Story/Sequences/{sequence}.json"), StringComparison.Ordinal);

    [Fact]
    public void Torbek_is_in_one_place_at_a_time()
    {
        string[] places = ["hinase_harbour", "oki_pasture", "kobe_harbour", "kobe_club", "ise_river"];
        foreach (var (task, place) in new[]
                 {
                     ("buddhistSchool.learnSchool", "hinase_harbour"), ("shimane.followVoice", "oki_pasture"), ("hyogo.p6g6", ""), ("hyogo.askOfficer", "kobe_harbour"),
                     ("hyogo.findTorbek", "kobe_club"), ("nara.p7g1", "hinase_harbour"), ("mie.findBell", "ise_river"),
                 })
        {
            var quest = Assets.Load<global::Quest.Quest>("Story/Quests/" + task.Split('.')[0]);
            Progress.CompleteObjective(quest, quest.GetObjective(task)!, autoSwitchToQuest: false);
            Assert.Equal((task, place), (task, string.Join(", ", places.Where(IsTorbekIn))));
        }
    }

    [Fact]
    public void In_the_plane_the_way_down_begins_after_the_water_and_leads_to_Japan()
    {
        Scenes.OpenOnTopNow("Scenes/plane_cabin");
        Seconds(0.5);
        var quest = Assets.Load<global::Quest.Quest>("Story/Quests/planeToJapan");
        Progress.CompleteObjective(quest, quest.GetObjective("planeToJapan.askWater")!, autoSwitchToQuest: true);
        Frames(2);
        var descent = Assert.Single(ActionSequenceEvents.Instance.CurrentActionSequences);
        Assert.Equal(("descent", false), (descent.Tag, descent.AllowSkip));

        Seconds(30);
        Assert.True(Progress.IsObjectiveCompleted(quest.GetObjective("planeToJapan.landInJapan")!, quest));
        Assert.Equal("Scenes/CutScene", Scenes.Active.Path);
    }

    private static bool IsTorbekIn(string place)
    {
        Scenes.Load("Scenes/" + place);
        Frames(3);
        Assert.Equal("Scenes/" + place, Scenes.Active.Path);
        return Scenes.FindAll<NPCInteractable>().Any(static somebody => somebody.NpcData?.Key == "torbek");
    }
}
