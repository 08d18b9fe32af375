/*
 * Gives an item from the bag during a dialogue, by mouse and by keys, and checks who got it, what
 * is said next and what the quest counts. The constructor prepares the situation for every test:
 * the tutorial off, the square opened, two peaches in the bag and a conversation with Mio under
 * way. Finished gifts are collected in _gifts, and Spoken tells which dialogue node is current.
 */
using Dialogue;
using Inventory;
using NPCGift;
using RPG2D;
using Tutorial;

namespace Tests.NPCGiftTests;

/// <summary>The player opens the bag while somebody speaks, and gives that person something.</summary>
public sealed class GivingWhileTalking : GameTest
{
    private static NPCData Mio => Assets.Load<NPCData>("Samples/Mio");

    private readonly List<NPCGiftDoneEventData> _gifts = [];

    public GivingWhileTalking()
    {
        TutorialOptions.Instance.Enable.Value = false;
        Scenes.OpenOnTopNow("Scenes/takamatsu_square");
        var bag = Assets.Load<InventorySaveDataHolder>("Saves/Items");
        bag.AddItem(Assets.Load<ItemData>("Story/Items/peach"), 2, dontSave: true);
        // Subscribed before the dialogue starts, so that no gift is missed. The calls to Single
        // rely on there being exactly one.
        Assets.Load<NPCGiftSaveData>("Saves/Gifts").OnGiftDone.Subscribe(_gifts.Add);
        Seconds(5);
        NPCDialogueManager.Instance.StartDialogueWithNPC(Assets.Load<DialogueNodeData>("Samples/Dialogue/Welcome"), Mio);
        Seconds(1.5);
    }

    [Fact]
    public void What_nobody_waits_for_stays_in_the_bag()
    {
        Press("Giving/Offer/Bag");
        Press("Give");
        Assert.Equal((Mio, false), (_gifts.Single().Gift.NPC, _gifts[0].Accepted));
        // The peaches were added last, so they are the last entry, and a count of 2 means that the
        // refused one was not taken.
        Assert.Equal(2, Assets.Load<InventorySaveDataHolder>("Saves/Items").GetItems()[^1].Count);
        Assert.Same(Assets.Load<DialogueNodeData>("Story/Nodes/refuse/friend"), Spoken);
    }

    [Fact]
    public void By_keys_the_chosen_thing_leads_to_the_giving()
    {
        Tap(Key.Down);
        Tap(Key.B);
        Read();
        Tap(Key.Enter);
        Frames(3);
        Tap(Key.Enter);
        // Opening the bag and choosing the thing by keys must not give it yet. That takes the two
        // further presses below, each after the text has been read.
        Assert.Empty(_gifts);

        for (var presses = 0; presses < 2; presses++)
        {
            Read();
            Tap(Key.Enter);
        }

        // The item's id is a path, and its last part is the item's own name.
        Assert.Equal("peach", _gifts.Single().Gift.Item.Id.Split('/')[^1]);
    }

    [Fact]
    public void Whoever_waited_for_the_gift_says_so_and_the_quest_counts_it()
    {
        // Puts somebody who waits for a peach into the scene. The frame lets that object become
        // active before the gift is made.
        Assets.Load<Template>("Samples/MioLikesPeaches").Copy();
        Frames();
        Press("Giving/Offer/Bag");
        Press("Give");
        Assert.True(_gifts.Single().Accepted);
        Assert.Same(Assets.Load<DialogueNodeData>("Samples/Dialogue/Udon"), Spoken);
        Assert.EndsWith("(1/2)", Assets.Load<NPCGiftRelatedQuestObjective>("Samples/TwoPeaches").GetDescription());
    }

    [PictureFact]
    public void Can_be_looked_at()
    {
        // The dialogue begun by the constructor is ended and the quests are set back, so that the
        // first picture shows the square without either.
        NPCDialogueManager.Instance.StopDialogue();
        Assets.Load<Quest.QuestSaveDataHolder>("Saves/Quests").LoadDefaultData();
        Seconds(3);
        SavePicture("gift, before");
        NPCDialogueManager.Instance.StartDialogueWithNPC(Assets.Load<DialogueNodeData>("Samples/Dialogue/Welcome"), Mio);
        Seconds(3);
        SavePicture("gift, talking");
        Press("Giving/Offer/Bag");
        SavePicture("gift, bag");
    }

    private static DialogueNodeData? Spoken => Assets.Load<ReactiveDialogueNodeDataHolder>("Dialogue/CurrentNode").Value;

    /// <summary>Clicks on a widget where it is seen.</summary>
    private static void Press(string path)
    {
        // The slash in front makes the path match whole names, so "Give" does not find a button
        // whose name merely ends that way. If several match, the last one found is clicked.
        var rect = Scenes.FindAll<Button>().Last(button => button.Object.Path().EndsWith("/" + path, StringComparison.Ordinal)).Rect;
        var (x, y) = rect.ToWorld(rect.Area.Center);
        Click(x, y);
        Seconds(0.5);
    }
}
