using Tools;

namespace DevConsole;

/// <summary>Something that can be typed into the developer console.</summary>
public interface IConsoleCommand
{
    string CommandWord { get; }

    string Help { get; }

    /// <summary>Runs the command and returns one of the <see cref="ErrorCodes"/>.</summary>
    int Process(string[] args);
}

/// <summary>A command whose keyword is set in content.</summary>
public abstract class ConsoleCommand : DataAsset, IConsoleCommand
{
    [Authored] private string _command = "";

    public virtual string CommandWord => _command;

    public abstract string Help { get; }

    public abstract int Process(string[] args);

    /// <summary>Handles "-list": writes the keys to the development log.</summary>
    protected static int WriteList(string kind, IEnumerable<string> keys)
    {
        DevLog.Log($"List of {kind}:\n{new string('-', 24)}\n{string.Join('\n', keys.Select(static key => "\t- " + key))}");
        return ErrorCodes.OK;
    }
}
