/*
 * Opens the bag screen over the game's journey template and reads its widgets back. Slots strings
 * the children of the rows into one list, so an index runs on across rows. Details joins the name
 * labels of the detail views it finds, which makes it empty when there are none. Items must be in
 * the holder before Open is called.
 */
using Inventory;
using UIFlow;

namespace Tests.InventoryTests;

/// <summary>The open bag, as the game has it.</summary>
public sealed class BagScreen : GameTest
{
    private static InventorySaveDataHolder Carried => Assets.Load<InventorySaveDataHolder>("Saves/Items");

    private static SceneObject[] Slots => [.. Scenes.FindAll<InventoryListRowElementDataSetter>().SelectMany(static row => row.Object.Children)];

    private static string Details => string.Concat(Scenes.FindAll<CurrentInventoryItemModelSetter>().Select(static details => details.Object.Child("Name")!.Get<Label>()!.Text));

    private static void Open()
    {
        Scenes.Add(Assets.Load<Template>("Templates/Game/Journey").Copy());
        Frames(2);
        Assets.Load<UIScreen>("Screens/Bag").Open();
        Seconds(0.5);
    }

    [Fact]
    public void Shows_the_newest_item_first_and_tells_of_the_chosen_one()
    {
        var items = Assets.Load<ItemCatalog>("Story/Items").Value;
        foreach (var item in items.Take(7))
            Carried.AddItem(item, 1, dontSave: true);
        Open();

        Assert.Equal(items.Take(7).Reverse().Select(static item => item.Sprite), Slots.Take(7).Select(static slot => slot.Child("Picture")!.Get<Image>()!.Sprite));
        // Thirteen times false: seven filled slots and thirteen with their picture switched off
        // make exactly 20.
        Assert.Equal(new bool[13], Slots.Skip(7).Select(static slot => slot.Child("Picture")!.Get<Image>()!.Enabled));
        Assert.Equal(items[6].Name, Details);

        Slots[2].Get<Button>()!.Click();
        Frames(2);
        // Newest first puts items[6] in slot 0, so slot 2 holds items[4].
        Assert.Equal(items[4].Name, Details);
        Assert.Equal([2], Enumerable.Range(0, 10).Where(static i => Slots[i].Get<Image>()!.Material != null));
        // Slot 9 holds no item, and clicking it leaves the choice as it was.
        Slots[9].Get<Button>()!.Click();
        Assert.Equal(items[4].Name, Details);

        Assets.Load<UIScreen>("Screens/Bag").Close();
        Seconds(0.5);
        // Closing the screen also clears the shared selection.
        Assert.Null(Assets.Load<InventoryItemReactiveVariable>("Items/Selected").Value);
    }

    [Fact]
    public void Says_that_it_is_empty()
    {
        Open();
        Assert.Empty(Slots);
        Assert.Equal(("", true), (Details, Scenes.Find<InventoryListView>()!.Object.Parent!.Child("Empty")!.ActiveSelf));
    }
}
