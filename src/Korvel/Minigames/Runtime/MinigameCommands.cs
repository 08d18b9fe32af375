/*
 * Lets the developer console start or unlock a minigame by its key. The base class finds the game
 * in the authored list, which also supplies the keys for the listing. A subclass gives the verb
 * for the help text and, in Apply, what is done to the game.
 */
using DevConsole;
using UIFlow;

namespace Minigames;

public abstract class MinigameCommand(string verb) : CatalogCommand<MinigameData>
{
    [Authored] private MinigameDataList _minigames = null!;

    public override string Help => $"""
        {verb} a given minigame.
        Ex: {CommandWord} key.
        To check the list of minigames do: {CommandWord} {ListArg}
        """;

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("minigames", _minigames.Value.Select(static game => game.Key));

    protected override MinigameData? Find(string key) => _minigames.Get(key);
}

public sealed class StartMinigameCommand() : MinigameCommand("Start")
{
    [Authored] private UIScreen _devConsoleScreen = null!;

    protected override void Apply(MinigameData element, string[] args)
    {
        // The console is closed first, so that its screen isn't left open once the game opens.
        _devConsoleScreen.Close();
        element.Open();
    }
}

public sealed class UnlockMinigameCommand() : MinigameCommand("Unlock")
{
    [Authored] private MinigameSavedDataHolder _savedMinigameData = null!;

    protected override void Apply(MinigameData element, string[] args) => _savedMinigameData.UnlockGame(element, save: true);
}
