using DevConsole;

namespace SaveSystem;

/// <summary>Begins a game in a new slot.</summary>
public sealed class NewGameCommand : ConsoleCommand
{
    public override string Help => "Start a new game.";

    public override int Process(string[] args)
    {
        SaveManager.Instance.StartNewGame();
        return ErrorCodes.OK;
    }
}
