/*
 * Gives items to people through the gift command and checks the bag, the scene, the saved counts
 * and the command's result. The constructor writes small assets for two items and two people,
 * loads the bag and the gift record from the slot and puts two peaches in the bag. Each finished
 * gift adds a line to Journal, and Give runs the command as if it had been typed. Scenes are built
 * from text by Waiting, and tests find their objects by position among the roots.
 */
using Inventory;
using NPCGift;
using RPG2D;
using Tests.SaveSystemTests;

namespace Tests.NPCGiftTests;

/// <summary>Torbek and the cat are given peaches and fish.</summary>
public sealed class Gifts : SaveTest
{
    public Gifts()
    {
        foreach (var key in (string[])["peach", "fish"])
            Write($"{key}.json", $$"""{ "type": "ItemData", "key": "{{key}}", "stackLimit": 9 }""");
        foreach (var key in (string[])["torbek", "cat"])
            Write($"{key}.json", $$"""{ "type": "NPCData", "key": "{{key}}" }""");
        Write("Items.json", """{ "type": "ItemCatalog", "value": ["peach", "fish"] }""");
        Write("People.json", """{ "type": "NPCDataList", "value": ["torbek", "cat"] }""");
        Write("Bag.json", """{ "type": "InventorySaveDataHolder", "saveFileName": "items", "gameItems": "Items" }""");
        Write("Given.json", """{ "type": "NPCGiftSaveData", "saveFileName": "gifts", "isCrypted": false, "giverInventory": "Bag" }""");
        Write("Give.json", """{ "type": "NPCGiftCommand", "command": "give", "gameItems": "Items", "npcs": "People", "saveData": "Given" }""");
        Directory.CreateDirectory(Slot);
        Carried.Load(Slot);
        Given.Load(Slot);
        // The peaches are added after loading, so that the loaded contents cannot replace them.
        Carried.AddItem(Item("peach"), 2, dontSave: true);
        // A line reads "peach to torbek: True 1": item, person, whether somebody waited for it,
        // and the total accepted so far.
        Given.OnGiftDone.Subscribe(static done => Journal.Add($"{done.Gift.Item.Key} to {done.Gift.NPC.Key}: {done.Accepted} {done.TotalCount}"));
    }

    private static InventorySaveDataHolder Carried => Assets.Load<InventorySaveDataHolder>("Bag");

    private static NPCGiftSaveData Given => Assets.Load<NPCGiftSaveData>("Given");

    private static ItemData Item(string key) => Assets.Load<ItemData>(key);

    /// <summary>
    /// Splits at spaces and drops empty parts, so doubled spaces make no empty argument, then
    /// returns the command's result code.
    /// </summary>
    private static int Give(string args) => Assets.Load<NPCGiftCommand>("Give").Process(args.Split(' ', StringSplitOptions.RemoveEmptyEntries));

    /// <summary>
    /// Adds two roots, the one who waits and a hidden object that is switched on by the gift. Each
    /// pair ends in a comma so that pairs can be joined, and the last one in a list must have its
    /// comma trimmed.
    /// </summary>
    private static string Waiting(string name, string npc, string item) => $$"""
        { "name": "{{name}}", "NPCItemGiftReceiver": { "saveData": "Given", "npc": "{{npc}}", "item": "{{item}}" }, "ObjectEnabler": { "gameObject": "#{{name}}Thanks" } },
        { "name": "{{name}}Thanks", "active": false },
        """;

    [Fact]
    public void Go_to_the_first_who_waits_for_them_and_are_kept_in_the_slot()
    {
        var scene = OpenScene(Waiting("First", "torbek", "peach") + Waiting("Second", "torbek", "peach").TrimEnd().TrimEnd(','));
        Frames();
        Give("torbek fish");
        Give("cat peach");
        // Nobody waits for a fish for torbek or a peach for the cat, so both gifts are refused and
        // both peaches stay.
        Assert.Equal(2, Carried.GetItems()[0].Count);
        Give("torbek peach");
        // Both receivers want the same gift, but one peach serves just the first. Roots 1 and 3
        // are the thanks of First and Second.
        Assert.Equal((1, true, false), (Carried.GetItems()[0].Count, scene.Roots[1].ActiveSelf, scene.Roots[3].ActiveSelf));

        // After First has been switched off and on, the next peach reaches Second.
        scene.Roots[0].SetActive(false);
        scene.Roots[0].SetActive(true);
        // Asks for 3 peaches while 1 is left. The bag goes down to none, but all 3 are counted, so
        // the total becomes 1 + 3 = 4.
        Give("torbek peach 3");
        Assert.Equal((0, true), (Carried.NItems, scene.Roots[3].ActiveSelf));
        Assert.Equal(["fish to torbek: False 0", "peach to cat: False 0", "peach to torbek: True 1", "peach to torbek: True 4"], Journal);

        // The record is read again from the slot without a save in this test, so giving must have
        // written it. The refused fish left no trace in the counts.
        Given.Load(Slot);
        var torbek = Assets.Load<NPCData>("torbek");
        Assert.Equal((4, 0, true, false), (
            Given.GetNumberOfTimeGiven(torbek, Item("peach")), Given.GetItemCountGivenToNPC(Item("fish"), torbek),
            Given.IsGiftGivenTo(torbek, Item("peach")), Given.IsGiftGivenTo(torbek, Item("fish"))));
    }

    [Fact]
    public void Change_the_scene()
    {
        var scene = OpenScene(Waiting("Torbek", "torbek", "peach") + Waiting("Cat", "cat", "fish") + """
            { "name": "Two", "TriggerOnNPCItemGiftSuccess": { "saveData": "Given", "npc": "torbek", "item": "peach", "minCount": 2 }, "ObjectEnabler": { "gameObject": "#Full" } },
            { "name": "Both", "TriggerOnNPCItemGiftsSuccess": { "saveData": "Given", "gifts": [{ "npc": "torbek", "item": "peach" }, { "npc": "cat", "item": "fish" }] }, "ObjectEnabler": { "gameObject": "#Friends" } },
            { "name": "Owner",
              "ObjectSpanwerAccordingToItemOwnedByNPC": { "saveData": "Given", "npc": "cat", "item": "fish", "container": "#Hungry" },
              "ObjectSwitcherAccordingToItemOwnedByNPC": { "saveData": "Given", "npc": "cat", "item": "fish", "notOwnedObject": "#Awake", "ownedObject": "#Asleep" } },
            { "name": "Full", "active": false }, { "name": "Friends", "active": false }, { "name": "Hungry" }, { "name": "Awake" }, { "name": "Asleep" }
            """);
        Frames();
        Assert.Equal("Hungry Awake", Shown());
        Give("torbek peach");
        // One peach is too few for Two, which needs 2, and Both still lacks the cat's fish.
        Assert.Equal("Hungry Awake", Shown());
        Give("cat fish");
        // The fish completes Both, which shows Friends. Now that the cat owns it, Hungry
        // disappears and Awake gives way to Asleep.
        Assert.Equal("Friends Asleep", Shown());
        Give("torbek peach");
        Assert.Equal("Full Friends Asleep", Shown());

        // Skips the four roots made by the two Waiting calls and then Two, Both and Owner, which
        // leaves the five objects whose visibility is tested.
        string Shown() => string.Join(' ', scene.Roots.Skip(7).Where(static root => root.ActiveSelf).Select(static root => root.Name));
    }

    /// <summary>
    /// A missing item gives 5, while an unknown name or a count that is no positive number gives 1.
    /// The two lists succeed with 0. None of them may reach the gift event, so Journal stays empty.
    /// </summary>
    [Theory]
    [InlineData("torbek", 5)]
    [InlineData("-list items", 0)]
    [InlineData("-list npc", 0)]
    [InlineData("-list peach", 1)]
    [InlineData("nobody peach", 1)]
    [InlineData("torbek stone", 1)]
    [InlineData("torbek peach many", 1)]
    [InlineData("torbek peach -2", 1)]
    public void Need_a_known_person_and_item(string args, int result) => Assert.Equal((result, 0), (Give(args), Journal.Count));
}
