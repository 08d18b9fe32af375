using Tools;

namespace DevConsole;

/// <summary>The developer console with all commands of the game. Every line that is submitted in its field is run.</summary>
[AssetPath("Singletons/DevConsole")]
public sealed class DevConsoleManager : SingletonFromAsset<DevConsoleManager>
{
    /// <summary>Commands reference most of the content, so they are loaded only when the first line is run.</summary>
    [Authored] private Lazy<ConsoleCommand[]> _commands = null!;

    private DeveloperConsole? _devConsole;
    private TextField _inputField = null!;

    /// <summary>Does nothing: accessing the instance creates the console.</summary>
    public void Init() { }

    public int ProcessCommand(string command) => (_devConsole ??= new DeveloperConsole(_commands.Value)).ProcessCommand(command);

    protected override void OnCreated()
    {
        _inputField = this.GetBelow<TextField>(includeInactive: true)!;
        _inputField.Submitted.Subscribe(Run).AddTo(this);
        _inputField.Edited.Where(_ => Focus.Selected == _inputField.Object).Subscribe(_ => _inputField.Activate()).AddTo(this);
    }

    private void Run(string line)
    {
        _inputField.Text = "";
        ProcessCommand(line);
    }
}
