/*
 * Checks how stacks in the carried bag change, what they announce and how they are kept. The
 * constructor writes a catalog of three items to disk, loads the slot and turns the holder's
 * events into words in Journal. Tests then act on the holder directly, through a console command
 * or through scene components that name "Bag". They compare Content, the stacks in order as count
 * and key, and the text from TakeJournal, which also empties the journal so that the next check
 * starts afresh.
 */
using Inventory;
using Tests.SaveSystemTests;
using Tools;

namespace Tests.InventoryTests;

/// <summary>What happens to the things in the player's bag.</summary>
public sealed class Bag : SaveTest
{
    public Bag()
    {
        foreach (var (key, limit) in ((string, int)[])[("book", 1), ("peach", 5), ("fish", 9)])
            Write($"{key}.json", $$"""{ "type": "ItemData", "key": "{{key}}", "stackLimit": {{limit}}, "name": { "key": "a {{key}}" }, "description": { "key": "It is a {{key}}." } }""");
        Write("Items.json", """{ "type": "ItemCatalog", "value": ["book", "peach", "fish"] }""");
        // The load test writes "items.data" into the slot, so saveFileName must stay "items", and
        // isCrypted must stay false for its plain JSON to be readable.
        Write("Bag.json", """{ "type": "InventorySaveDataHolder", "saveFileName": "items", "isCrypted": false, "gameItems": "Items" }""");
        Write("Loot.json", """{ "type": "LootItemCommand", "command": "loot", "gameItems": "Items", "saveData": "Bag" }""");
        Directory.CreateDirectory(Slot);
        // Loading comes before the subscriptions, so whatever it announces stays out of the
        // journal.
        Carried.Load(Slot);
        Carried.OnItemNewlyAdded.Subscribe(static entry => Journal.Add($"new {entry.ItemData.Key}"));
        Carried.OnItemyAdded.Subscribe(static entry => Journal.Add($"{entry.Count} {entry.ItemData.Key}"));
        Carried.OnItemCompletelyRemoved.Subscribe(static entry => Journal.Add($"no {entry.ItemData.Key}"));
        Carried.IsSaving.Where(static isSaving => isSaving).Subscribe(static _ => Journal.Add("save"));
    }

    /// <summary>
    /// Loaded again at each use. This works only while the loader gives back the same instance,
    /// because the constructor's subscriptions must hear what a test does later.
    /// </summary>
    private static InventorySaveDataHolder Carried => Assets.Load<InventorySaveDataHolder>("Bag");

    private static ItemData Item(string key) => Assets.Load<ItemData>(key);

    private static string Content => string.Join(' ', Carried.GetItems().Select(static entry => $"{entry.Count}{entry.ItemData.Key}"));

    private static string TakeJournal()
    {
        var journal = string.Join(", ", Journal);
        Journal.Clear();
        return journal;
    }

    [Fact]
    public void It_takes_as_much_as_fits_and_gives_all_back()
    {
        Carried.AddItem(Item("peach"), 4, dontSave: false);
        Assert.Equal("new peach, 4 peach, save", TakeJournal());
        // With a limit of 5, only one of these three fits: 4 becomes 5. The event carries the new
        // total, not the amount added.
        Carried.AddItem(Item("peach"), 3, dontSave: false);
        Assert.Equal("5 peach, save", TakeJournal());
        // The stack is full, so this add raises no event and does not save, though dontSave is
        // false. The next journal therefore holds the book alone.
        Carried.AddItem(Item("peach"), 1, dontSave: false);
        Carried.AddItem(Item("book"), 1, dontSave: true);
        Assert.Equal("new book, 1 book", TakeJournal());

        Carried.RemoveItem(Item("peach"), 4);
        Assert.Equal(("save", "1peach 1book"), (TakeJournal(), Content));
        // Taking 4 from a stack of 1 removes the stack. The second call finds no peach and stays
        // silent, hence a single "no peach, save".
        Carried.RemoveItem(Item("peach"), 4);
        Carried.RemoveItem(Item("peach"), 4);
        Assert.Equal(("no peach, save", "1book", false), (TakeJournal(), Content, Carried.HasItem(Item("peach"))));
    }

    [Fact]
    public void It_is_kept_without_what_the_game_no_longer_has()
    {
        // Unknown "sword" is dropped. Of the two fish entries the later count, 3, wins, but the
        // stack keeps the place of the first, ahead of the book.
        WriteInSlot("items.data", """{ "I": [{ "K": "fish", "C": 20 }, { "K": "sword", "C": 1 }, { "K": "book", "C": 1 }, { "K": "fish", "C": 3 }] }""");
        Carried.Load(Slot);
        Assert.Equal("3fish 1book", Content);
        Carried.Save();
        Carried.Load(Slot);
        Assert.Equal("3fish 1book", Content);
    }

    /// <summary>
    /// A failed call returns something other than 0. "all" leaves 10 of each item, past the limits
    /// of 1, 5 and 9, so clamping in this command would break that row.
    /// </summary>
    [Theory]
    [InlineData("", 5, "")]
    [InlineData("-list", 0, "")]
    [InlineData("sword", 1, "")]
    [InlineData("fish", 0, "1fish")]
    [InlineData("fish 4", 0, "4fish")]
    [InlineData("fish -4", 1, "")]
    [InlineData("fish many", 1, "")]
    [InlineData("all", 0, "10book 10peach 10fish")]
    [InlineData("all 2", 0, "2book 2peach 2fish")]
    public void The_console_fills_it(string args, int result, string content)
    {
        Assert.Equal(result, Assets.Load<LootItemCommand>("Loot").Process(args.Split(' ', StringSplitOptions.RemoveEmptyEntries)));
        Assert.Equal(content, Content);
    }

    [Fact]
    public void Scenes_fill_and_empty_it_and_notice_what_comes_and_goes()
    {
        var scene = OpenScene("""
            { "name": "Take", "ItemLooter": { "saveData": "Bag", "item": "fish", "count": 2 } },
            { "name": "Give", "ItemRemover": { "saveData": "Bag", "item": "fish" } },
            { "name": "Seen", "TriggerAfterItemLoot": { "saveData": "Bag", "item": "fish", "triggerOnlyFirstTime": true, "delaySec": 1 }, "ObjectEnabler": { "gameObject": "#Cat" } },
            { "name": "Gone", "TriggerAfterItemRemoved": { "saveData": "Bag", "item": "fish" }, "ObjectDisabler": { "gameObject": "#Cat" } },
            { "name": "Cat", "active": false }
            """);
        Frames();
        var (take, give, cat) = (scene.Roots[0].Get<ITriggerable>()!, scene.Roots[1].Get<ITriggerable>()!, scene.Roots[4]);
        take.Trigger();
        Assert.Equal(("2fish", false), (Content, cat.ActiveSelf));
        Seconds(1.1);
        Assert.True(cat.ActiveSelf);
        give.Trigger();
        Assert.Equal(("", false), (Content, cat.ActiveSelf));
        // The fish was gone, so it is new to the bag again. The cat still stays hidden after the
        // delay, because triggerOnlyFirstTime has been used up.
        take.Trigger();
        Seconds(1.1);
        Assert.False(cat.ActiveSelf);
    }
}
