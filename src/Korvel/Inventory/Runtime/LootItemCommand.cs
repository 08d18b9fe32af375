/*
 * Adds one item or the whole catalog to the inventory from the console. Accepts checks the count
 * argument, Find resolves a key through the catalog, and Apply picks a default for a missing count
 * and saves the addition. Accepts and Apply read the count through ReadCount, so they agree on its
 * meaning.
 */
using System.Globalization;
using DevConsole;

namespace Inventory;

public sealed class LootItemCommand : CatalogCommand<ItemData>
{
    private const int CountOfEach = 10;

    [Authored] private ItemCatalog _gameItems = null!;
    [Authored] private InventorySaveDataHolder _saveData = null!;

    public override string Help => $"""
        Loot a given item.
        Ex: {CommandWord} itemKey.
        Loot n versions of a given item.
        Ex: {CommandWord} itemKey n.
        Using {CommandWord} {AllArg} unlock all the items of the game.
        To check the list of items do: {CommandWord} {ListArg}
        """;

    protected override IEnumerable<ItemData> All => _gameItems.Value;

    /// <summary>
    /// A missing count passes as 0. Text, a number too large for an int and a negative number all
    /// give less than 0 and are refused; Apply doesn't check for them again.
    /// </summary>
    protected override bool Accepts(string[] args) => ReadCount(args) >= 0;

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("items", All.Select(static item => item.Key));

    protected override ItemData? Find(string key) => _gameItems.Get(key);

    protected override void Apply(ItemData element, string[] args)
    {
        var count = ReadCount(args);
        // 0 stands for a missing count, but a typed 0 lands here too: "itemKey" and "itemKey 0"
        // both add 1, while the argument for all items adds 10 of each.
        if (count == 0)
            count = args[0] == AllArg ? CountOfEach : 1;
        _saveData.AddItem(element, count, dontSave: false);
    }

    /// <summary>The count argument: 0 if missing, -1 if it is not a number.</summary>
    private static int ReadCount(string[] args)
    {
        if (args.Length < 2)
            return 0;

        return int.TryParse(args[1], NumberStyles.Integer, CultureInfo.InvariantCulture, out var count) ? count : -1;
    }
}
