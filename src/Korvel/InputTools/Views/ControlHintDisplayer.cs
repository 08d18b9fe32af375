using InputSystemTools;

namespace InputTools;

/// <summary>Shows control hints when a gamepad is used, or when keyboard hints are turned on.</summary>
public sealed class ControlHintDisplayer : Component
{
    private const float RefreshDelaySec = 2;

    [Authored] private SceneObject _content = null!;
    [Authored] private string _gamepadScheme = ControlSchemes.Gamepad;
    [Authored] private PlayerInputVariable _playerInput = null!;

    /// <summary>Refreshes every two seconds, to pick up a change of device.</summary>
    [Authored] private bool _refreshRegularly;

    private double _lastRefresh;

    private bool ShouldShow =>
        _playerInput.Value is { } player && player.Scheme == _gamepadScheme
        || InputOptions.Instance.DisplayKeyboardHints.Value && InputUtils.IsKeyboardEnabled();

    public void RefreshView()
    {
        Show(ShouldShow);
        _lastRefresh = Time.Now;
    }

    public void Show(bool show) => _content.SetActive(show);

    protected override void OnEnabled()
    {
        if (!_refreshRegularly)
            InputOptions.Instance.DisplayKeyboardHints.Property.Skip(1).Subscribe(_ => RefreshView()).AddToEnabled(this);
        RefreshView();
    }

    protected override void OnUpdate()
    {
        if (_refreshRegularly && Time.Now - _lastRefresh > RefreshDelaySec)
            RefreshView();
    }
}
