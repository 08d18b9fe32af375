/*
 * Hands only the first argument to the holder, which announces and saves the name, so a name with
 * a space must arrive as one argument, in quotes.
 */
using DevConsole;

namespace SaveSystem;

/// <summary>Renames the player's character.</summary>
public sealed class PlayerNameCommand : ConsoleCommand
{
    [Authored] private CharacterNameSavedDataHolder _saveData = null!;

    public override string Help => $"""
        Change the player name.
        Ex: {CommandWord} "Aki Mori"
        Ex: {CommandWord} Aki
        """;

    public override int Process(string[] args)
    {
        if (args.Length == 0)
            return ErrorCodes.MissingArgument;

        _saveData.ChangeName(args[0]);
        return ErrorCodes.OK;
    }
}
