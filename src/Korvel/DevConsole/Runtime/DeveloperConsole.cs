/*
 * Turns a typed line into a command word and arguments, finds the command in the list it was given
 * and returns the result code. Help is answered here, without running a command: "help" lists the
 * command words, and "-help" as the sole argument prints one command's own text. Callers with
 * arguments already split can use the second overload directly.
 */
using System.Text;

namespace DevConsole;

/// <summary>Parses a line such as <c>say "good morning" twice</c> and runs the command named by its first word.</summary>
public sealed class DeveloperConsole(IReadOnlyList<IConsoleCommand> commands)
{
    public const string HelpCommand = "help";
    public const string HelpForCommandArg = "-help";

    private static readonly string Rule = new('-', 42);

    private readonly IReadOnlyList<IConsoleCommand> _commands = commands;

    /// <summary>Returns one of the <see cref="ErrorCodes"/>.</summary>
    public int ProcessCommand(string input)
    {
        // Outer spaces would become empty words: "god " would pass one empty argument instead of
        // none.
        input = input.Trim();
        if (input.Length == 0)
            return ErrorCodes.EmptyInput;

        if (input == HelpCommand)
        {
            ShowHelp();
            return ErrorCodes.OK;
        }

        var words = Split(input);
        // Split returns at least one word, so the first index is valid.
        return ProcessCommand(words[0], [.. words.Skip(1)]);
    }

    public int ProcessCommand(string commandInput, string[] args)
    {
        // The match is case-sensitive, and the first command wins if two share a word.
        var command = _commands.FirstOrDefault(command => command.CommandWord == commandInput);
        if (command == null)
        {
            Log.Warning("Couldnt find command " + commandInput);
            return ErrorCodes.UnknownCommand;
        }

        // With further arguments "-help" isn't special and goes to the command like any other.
        if (args is [HelpForCommandArg])
        {
            Log.Info(Rule);
            Log.Info("Help for command " + command.CommandWord);
            Log.Info(Rule);
            Log.Info(command.Help);
            return ErrorCodes.OK;
        }

        var result = command.Process(args);
        Log.Info($"Command {command.CommandWord} processed with result {result}");
        return result;
    }

    public void ShowHelp() => Log.Info(string.Join('\n', (string[])[
        Rule,
        "Help of Dev Console.",
        Rule,
        "For more information about one command, type myCommand -help.",
        "List of commands:",
        .. _commands.Select(static command => "\t- " + command.CommandWord)]));

    /// <summary>Splits at spaces, except inside double quotes.</summary>
    private static List<string> Split(string input)
    {
        // Quotes are dropped and only toggle the state, so a"b c"d is the single word ab cd. Each
        // unquoted space ends a word, so two in a row yield an empty one between them. An unclosed
        // quote keeps the rest of the line together.
        var words = new List<string>();
        var word = new StringBuilder();
        var isQuoted = false;
        foreach (var character in input)
            if (character == '"')
                isQuoted = !isQuoted;
            else if (character != ' ' || isQuoted)
                word.Append(character);
            else
            {
                words.Add(word.ToString());
                word.Clear();
            }

        // The last word has no space after it to end it, so it is added here.
        words.Add(word.ToString());
        return words;
    }
}
