using Tools;

namespace DevConsole;

/// <summary>Runs a command of the developer console when it is triggered.</summary>
public sealed class DevConsoleCommandExecuter : Component, ITriggerable
{
    [Authored] private ConsoleCommand _command = null!;
    [Authored] private string _args = "";

    public void Trigger(SceneObject? source = null) => DevConsoleManager.Instance?.ProcessCommand($"{_command.CommandWord} {_args}");
}
