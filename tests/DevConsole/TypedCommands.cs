/*
 * Feeds typed lines to a console that knows two commands and compares the result code and the log
 * with what is expected. SayCommand logs its arguments in brackets, which makes the splitting of a
 * line visible, and the teleport command shows numbers being read and a scene object being moved.
 * Note gathers the messages from the shared log into _written for the length of one test.
 */
using System.Globalization;
using DevConsole;
using Tests.EngineTests.Content;

namespace Tests.DevConsoleTests;

/// <summary>Answers with its arguments, each in brackets.</summary>
public sealed class SayCommand : ConsoleCommand
{
    public override string Help => "Says it.";

    public override int Process(string[] args)
    {
        // Without arguments this still logs an empty message, which is the empty part before the
        // first bar in the expected text.
        Log.Error(string.Concat(args.Select(static word => $"[{word}]")));
        return args.Length == 0 ? ErrorCodes.MissingArgument : ErrorCodes.OK;
    }
}

public sealed class TypedCommands : ContentTest
{
    private readonly List<string> _written = [];
    private readonly DeveloperConsole _console;

    public TypedCommands()
    {
        Write("Say.json", """{ "type": "SayCommand", "command": "say" }""");
        Write("Teleport.json", """{ "type": "TeleportEntityWithTagCommand", "command": "teleport", "tag": "Player" }""");
        _console = new DeveloperConsole([Assets.Load<ConsoleCommand>("Say"), Assets.Load<ConsoleCommand>("Teleport")]);
        // Subscribed last, so messages from loading the commands are not counted. Dispose must
        // undo it, since the log would otherwise go on calling a finished test.
        Log.Written += Note;
    }

    public override void Dispose()
    {
        Log.Written -= Note;
        base.Dispose();
    }

    /// <summary>
    /// Two spaces in a row make an empty argument, and a quote opens a group even inside a word, so
    /// it"s open is the single argument "its open". The word -help counts only when it stands
    /// alone, and command names are case-sensitive.
    /// </summary>
    [Theory]
    [InlineData("  ", ErrorCodes.EmptyInput, "")]
    [InlineData(" say hello ", ErrorCodes.OK, "[hello]|Command say processed with result 0")]
    [InlineData("say", ErrorCodes.MissingArgument, "|Command say processed with result 5")]
    [InlineData("say a  b", ErrorCodes.OK, "[a][][b]|Command say processed with result 0")]
    [InlineData("say \"good morning\" you", ErrorCodes.OK, "[good morning][you]|Command say processed with result 0")]
    [InlineData("say it\"s open", ErrorCodes.OK, "[its open]|Command say processed with result 0")]
    [InlineData("say -help", ErrorCodes.OK, "------------------------------------------|Help for command say|------------------------------------------|Says it.")]
    [InlineData("say -help me", ErrorCodes.OK, "[-help][me]|Command say processed with result 0")]
    [InlineData("Say hello", ErrorCodes.UnknownCommand, "Couldnt find command Say")]
    [InlineData("Help", ErrorCodes.UnknownCommand, "Couldnt find command Help")]
    [InlineData("help", ErrorCodes.OK, """
        ------------------------------------------
        Help of Dev Console.
        ------------------------------------------
        For more information about one command, type myCommand -help.
        List of commands:
        	- say
        	- teleport
        """)]
    public void Are_understood(string line, int result, string written)
    {
        Assert.Equal(result, _console.ProcessCommand(line));
        Assert.Equal(written, string.Join('|', _written));
    }

    [Theory]
    [InlineData("teleport 1,5 2", ErrorCodes.OK, 1.5f)]
    [InlineData("teleport 1,5", ErrorCodes.MissingArgument, 7)]
    [InlineData("teleport 1,5 north", ErrorCodes.WrongArgument, 7)]
    public void Move_the_player(string line, int result, float x)
    {
        // French writes decimals with a comma, so "1,5" is read as 1.5. An x of 7 in the cases
        // means that the player has not moved.
        Culture.Device = new CultureInfo("fr-FR");
        var player = OpenScene("""{ "name": "Yuki", "tag": "Player", "at": [7, 2], "depth": 3 }""").Roots[0];
        Assert.Equal(result, _console.ProcessCommand(line));
        Assert.Equal((new Vector2(x, 2), 3), (player.Transform.Position, player.Transform.Depth));

        player.DestroyNow();
        // With the player gone, a valid line gives Error, but a bad one keeps its own code: the
        // arguments are checked before the player is looked for.
        Assert.Equal(result == ErrorCodes.OK ? ErrorCodes.Error : result, _console.ProcessCommand(line));
    }

    private void Note(LogLevel level, string message) => _written.Add(message);
}
