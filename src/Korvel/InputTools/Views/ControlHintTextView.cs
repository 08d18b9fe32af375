/*
 * Writes the text of the control bound to one input action, which comes from the override or else
 * from the mapper found above. All refreshes end in RefreshView, which asks the text library for
 * the text and stamps the time. They are triggered by enabling, and then either by the one-second
 * poll in OnUpdate or by the subscriptions made in Listen.
 */
using InputSystemTools;
using TextTools;

namespace InputTools;

/// <summary>Shows the control bound to the action of the nearest parent <see cref="IControlMapper"/>.</summary>
public sealed class ControlHintTextView : BasicText
{
    private const float RefreshDelaySec = 1;

    [Authored] private bool _displayBrakets;
    [Authored] private InputTextLibrary _textLibrary = null!;
    [Authored] private PlayerInputVariable _playerInput = null!;

    /// <summary>Needed to refresh the hint after rebinding.</summary>
    [Authored] private ControlBindingSaveDataHolder? _saveData;

    [Authored] private bool _listenToKeepBindingChanges;

    /// <summary>Refreshes every second instead of subscribing to changes.</summary>
    [Authored] private bool _refreshRegularly;

    /// <summary>Replaces the parent's action.</summary>
    [Authored] private Optional<InputAction> _overrideAction;

    private IControlMapper? _controlMapper;
    private double _lastRefresh;

    /// <summary>
    /// With the override on, OnCreated leaves _controlMapper null, so the mapper may only be read
    /// while the override is off.
    /// </summary>
    private InputAction Action => _overrideAction.Enabled ? _overrideAction.Value : _controlMapper!.ActionRef;

    public void RefreshView(PlayerInput? player)
    {
        SetText(_textLibrary.GetCurrentLocalizedInputText(Action, player, _displayBrakets));
        _lastRefresh = Time.Now;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (!_overrideAction.Enabled)
            _controlMapper = this.GetAbove<IControlMapper>();
    }

    protected override void OnEnabled()
    {
        if (!_refreshRegularly)
            Listen();
        // Runs in both modes, so a change made while the view was disabled still shows.
        Refresh();
    }

    protected override void OnUpdate()
    {
        if (_refreshRegularly && Time.Now - _lastRefresh > RefreshDelaySec)
            Refresh();
    }

    private void Listen()
    {
        _playerInput.Value?.ControlsChanged.Subscribe(RefreshView).AddToEnabled(this);
        if (!_listenToKeepBindingChanges || _saveData == null)
            return;

        // Action is evaluated again for each save, so the filter follows the mapper's current
        // action.
        _saveData.OnActionSaved.Where(action => action == Action).Subscribe(_ => Refresh()).AddToEnabled(this);
        _saveData.OnAllActionChanged.Subscribe(_ => Refresh()).AddToEnabled(this);
    }

    private void Refresh() => RefreshView(_playerInput.Value);
}
