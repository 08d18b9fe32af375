namespace Engine2D;

/// <summary>
/// Exposes the current control scheme, and owns copies of the actions that are enabled independently of the originals. One map's
/// copies are enabled at a time, and they share the player's bindings.
/// </summary>
public sealed class PlayerInput : Component
{
    [Authored] private InputActionAsset _actions = null!;
    [Authored] private string _map = "";

    private readonly Dictionary<string, InputAction[]> _copies = [];

    /// <summary>The scheme of the device that the player used last, one of <see cref="InputScheme"/>.</summary>
    public string Scheme => Input.Scheme.Value;

    /// <summary>Emits this component after each change of the control scheme.</summary>
    public Observable<PlayerInput> ControlsChanged => Input.Scheme.Skip(1).Select(_ => this);

    /// <summary>The currently enabled copies.</summary>
    public IReadOnlyList<InputAction> Actions => _copies.GetValueOrDefault(_map) ?? [];

    /// <summary>The name of the enabled action map; the first one by default.</summary>
    public string Map
    {
        get => _map;
        set
        {
            if (!_actions.Maps.ContainsKey(value))
                throw new ArgumentException($"{_actions.Id} has no map \"{value}\"{Spelling.Suggest(value, _actions.Maps.Keys)}", nameof(value));

            Listen(false);
            _map = value;
            Listen(IsRunning);
        }
    }

    /// <summary>The player's copy of the action, if the current map has one.</summary>
    public InputAction? Find(InputAction action)
    {
        foreach (var copy in Actions)
            if (copy.Id == action.Id)
                return copy;

        return null;
    }

    protected override void OnCreated()
    {
        foreach (var (name, actions) in _actions.Maps)
            _copies[name] = [.. actions.Select(action => new InputAction(action))];
        Map = _map.Length > 0 ? _map : _actions.Maps.Keys.First();
    }

    protected override void OnEnabled() => Listen(true);

    protected override void OnDisabled() => Listen(false);

    private void Listen(bool listens)
    {
        foreach (var action in Actions)
            if (listens)
                action.Enable();
            else
                action.Disable();
    }
}
