/*
 * Console command that gives an item to an NPC or lists the keys to use for it. Process handles
 * the list form first, then checks NPC, item and count together, and changes the save data only
 * when all are valid. Each outcome is reported through an error code.
 */
using System.Globalization;
using DevConsole;
using Inventory;
using RPG2D;

namespace NPCGift;

public sealed class NPCGiftCommand : ConsoleCommand
{
    private const string ListArg = "-list";

    [Authored] private ItemCatalog _gameItems = null!;
    [Authored] private NPCDataList _npcs = null!;
    [Authored] private NPCGiftSaveData _saveData = null!;

    public override string Help => $"""
        Give an item (x 1) to a NPC.
        Ex: {CommandWord} npcKey itemKey.
        Give an item (x n) to a NPC.
        Ex: {CommandWord} npcKey itemKey n.
        To check the list of npcs do: {CommandWord} {ListArg} npc
        To check the list of items do: {CommandWord} {ListArg} items
        """;

    public override int Process(string[] args)
    {
        // Both forms need two arguments: the list flag and a kind, or an NPC key and an item key.
        if (args.Length < 2)
            return ErrorCodes.MissingArgument;
        if (args[0] == ListArg)
            return args[1] switch
            {
                "items" => WriteList("items", _gameItems.Value.Select(static item => item.Key)),
                "npc" => WriteList("npcs", _npcs.Value.Select(static npc => npc.Key)),
                _ => ErrorCodes.WrongArgument,
            };

        // Stays 1 when no third argument is given.
        var count = 1;
        // Checked from left to right, stopping at the first failure. A count of "abc" fails to
        // parse, while "0" and "-2" parse but fail the last test. Arguments after the third are
        // ignored.
        if (Array.Find(_npcs.Value, npc => npc.Key == args[0]) is not { } npc
            || _gameItems.Get(args[1]) is not { } item
            || (args.Length > 2 && !int.TryParse(args[2], NumberStyles.Integer, CultureInfo.InvariantCulture, out count))
            || count < 1)
            return ErrorCodes.WrongArgument;

        _saveData.GiveGift(new NPCItemGift(npc, item), count);
        return ErrorCodes.OK;
    }
}
