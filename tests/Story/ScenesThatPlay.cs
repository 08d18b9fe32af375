/*
 * Plays scenes and saved progress to check that what the player does moves quests, sequences and
 * characters. Tests of where somebody stands complete objectives first and look for the character
 * afterwards, because a scene is filled from the progress made so far. IsIn loads the scene anew
 * before it looks, while IsHere looks only at the scene that is open, and that difference is
 * itself tested. Tasks are written as quest.objective, so that one string names both the quest
 * asset and the objective in it.
 */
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
        // Same compares references, so the holder must contain the very object that the asset
        // store returns for this path.
        Assert.Same(Assets.Load<DialogueNodeData>("Story/Nodes/torbek/bag"), Assets.Load<ReactiveDialogueNodeDataHolder>("Dialogue/CurrentNode").Value);
    }

    /// <summary>
    /// Reads the raw JSON and compares text, so the spelling and the single space after the colon
    /// count. A sequence without the field fails for both values.
    /// </summary>
    [Theory]
    [InlineData("bridgeRace", false)]
    [InlineData("windSteals", false)]
    [InlineData("catHill", true)]
    public void A_sequence_can_be_skipped_only_if_the_story_loses_nothing(string sequence, bool canBeSkipped) =>
        Assert.Contains($"\"allowSkip\": {(canBeSkipped ? "true" : "false")}", File.ReadAllText($"{Assets.Root}/Story/Sequences/{sequence}.json"), StringComparison.Ordinal);

    /// <summary>A step is a task and where somebody is once it is done; nothing stands for nowhere.</summary>
    [Theory]
    [InlineData(
        "torbek", "buddhistSchool.learnSchool hinase_harbour", "shimane.followVoice oki_pasture", "hyogo.p6g6 ", "hyogo.askOfficer kobe_harbour",
        "hyogo.findTorbek kobe_club", "nara.p7g1 hinase_harbour", "mie.findBell ise_river")]
    [InlineData(
        "hanamura", "noodleDebt.payBill kotohira_theatre", "kagawaStamp.watchPlay kotohira_steps", "kagawaStamp.climbSteps kotohira_theatre",
        "kagawaStamp.sayNo harbour_pier", "kagawaStamp.tellYesterday kotohira_theatre", "lostVowel.tellHanamura kotohira_theatre")]
    [InlineData(
        "onishi", "kagawaStamp.sayNo noodleHouse_shop", "kagawaStamp.tellYesterday harbour_pier", "kagawaStamp.beatOnishi harbour_pier",
        "craneGarden.learnDirections noodleHouse_shop")]
    [InlineData(
        "nomura", "hyogo.party deerPark_lawn", "nara.greetDeer templeStay_garden", "nara.readCalendar yoshino_slopes", "nara.askBlossom templeStay_garden",
        "nara.sweep yoshino_slopes")]
    public void Everybody_is_in_one_place_at_a_time(string somebody, params string[] steps)
    {
        // A step that ends in a space, such as "hyogo.p6g6 ", splits into the task and an empty
        // place. The space must stay, or index 1 would not exist; the empty place is then dropped
        // from the search.
        string[] places = [.. steps.Select(static step => step.Split(' ')[1]).Where(static place => place.Length > 0).Distinct()];
        foreach (var step in steps)
        {
            // Progress adds up from step to step, so the steps must stand in the order of the
            // story.
            Complete(step.Split(' ')[0]);
            // Builds the step again from what is found. Somebody in two places gives "task a, b"
            // and somebody in none gives "task ", so one comparison covers missing and doubled
            // characters.
            Assert.Equal(step, $"{step.Split(' ')[0]} {string.Join(", ", places.Where(place => IsIn(place, somebody)))}");
        }
    }

    [Theory]
    [InlineData("harbour_pier", "hanamura", "kagawaStamp.sayNo", "kagawaStamp.tellYesterday")]
    [InlineData("deerPark_lawn", "nomura", "hyogo.party", "nara.greetDeer")]
    public void Who_has_a_last_line_leaves_with_the_player(string place, string somebody, string before, string task)
    {
        Complete(before);
        Assert.True(IsIn(place, somebody));
        Complete(task);
        Frames(3);
        // Must come before IsIn: the scene that was open during the task still shows the
        // character, and only loading it again takes them away.
        Assert.True(IsHere(somebody));
        Assert.False(IsIn(place, somebody));
    }

    [Fact]
    public void In_the_plane_the_way_down_begins_after_the_water_and_leads_to_Japan()
    {
        Scenes.OpenOnTopNow("Scenes/plane_cabin");
        Seconds(0.5);
        var quest = Assets.Load<global::Quest.Quest>("Story/Quests/planeToJapan");
        Progress.CompleteObjective(quest, quest.GetObjective("planeToJapan.askWater")!, autoSwitchToQuest: true);
        Frames(2);
        // Single also fails if no sequence or a second one is running.
        var descent = Assert.Single(ActionSequenceEvents.Instance.CurrentActionSequences);
        Assert.Equal(("descent", false), (descent.Tag, descent.AllowSkip));

        // Long enough for the descent to run out, which completes the landing and opens the next
        // scene without any key.
        Seconds(30);
        Assert.True(Progress.IsObjectiveCompleted(quest.GetObjective("planeToJapan.landInJapan")!, quest));
        Assert.Equal("Scenes/CutScene", Scenes.Active.Path);
    }

    private static void Complete(string task)
    {
        // For "kagawaStamp.sayNo" this loads the quest "kagawaStamp"; the objective is then looked
        // up by the whole string, not by the part after the dot.
        var quest = Assets.Load<global::Quest.Quest>("Story/Quests/" + task.Split('.')[0]);
        Progress.CompleteObjective(quest, quest.GetObjective(task)!, autoSwitchToQuest: false);
    }

    /// <summary>
    /// Leaves the loaded scene open, so a later IsHere looks at this place. The check of the path
    /// keeps a scene that sends the player elsewhere from counting as an empty one.
    /// </summary>
    private static bool IsIn(string place, string somebody)
    {
        Scenes.Load("Scenes/" + place);
        Frames(3);
        Assert.Equal("Scenes/" + place, Scenes.Active.Path);
        return IsHere(somebody);
    }

    /// <summary>
    /// An interactable without data about a person counts as nobody.
    /// </summary>
    private static bool IsHere(string somebody) => Scenes.FindAll<NPCInteractable>().Any(one => one.NpcData?.Key == somebody);
}
