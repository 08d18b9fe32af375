/*
 * Keeps submitted lines in a list and puts them back into the console's field when the previous or
 * next action is pressed. The list is read from the settings on creation and written back on
 * destruction. An index marks the line shown last; after loading or submitting it stands one past
 * the end, so "previous" starts with the newest line.
 */
namespace DevConsole;

/// <summary>Recalls earlier command lines, including those from previous runs.</summary>
public sealed class DevConsoleCommandsHistoryHandler : Component
{
    private const string CommandHistoryKey = "devConsoleCommandHistory";
    private const int MaxCommands = 5;
    private const string Separator = ";";

    [Authored] private InputAction _previousCommand = null!;
    [Authored] private InputAction _nextCommand = null!;

    private TextField _devConsoleInputField = null!;
    private List<string> _lastCommands = [];
    private int _currentCommandIndex = -1;

    protected override void OnCreated()
    {
        _devConsoleInputField = this.GetBelow<TextField>(includeInactive: true)!;
        _devConsoleInputField.Submitted.Subscribe(Add).AddTo(this);
        if (Settings.Has(CommandHistoryKey))
            _lastCommands = [.. Settings.GetString(CommandHistoryKey).Split(Separator)];
        _currentCommandIndex = _lastCommands.Count;
    }

    protected override void OnEnabled()
    {
        _previousCommand.Enable();
        _nextCommand.Enable();
    }

    protected override void OnDisabled()
    {
        _previousCommand.Disable();
        _nextCommand.Disable();
    }

    protected override void OnUpdate()
    {
        // Wraps at both ends: with three lines, next goes from 2 to 0 and previous from 0 to 2.
        // From the position past the end, 3, next also gives 0.
        if (_nextCommand.PressedThisFrame)
            Show(_currentCommandIndex + 1 < _lastCommands.Count ? _currentCommandIndex + 1 : 0);
        if (_previousCommand.PressedThisFrame)
            Show(_currentCommandIndex > 0 ? _currentCommandIndex - 1 : _lastCommands.Count - 1);
    }

    /// <summary>
    /// The limit applies only to what is stored; during a run the list keeps growing.
    /// </summary>
    protected override void OnDestroyed() => Settings.Set(CommandHistoryKey, string.Join(Separator, _lastCommands.TakeLast(MaxCommands)));

    private void Add(string command)
    {
        _lastCommands.Add(command);
        _currentCommandIndex = _lastCommands.Count;
    }

    private void Show(int index)
    {
        // While the list is empty the index can be 0 or -1, so the count is checked before the
        // list is read.
        _currentCommandIndex = index;
        _devConsoleInputField.Text = _lastCommands.Count > 0 ? _lastCommands[index] : "";
    }
}
