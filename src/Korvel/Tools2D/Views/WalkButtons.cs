/*
 * Passes button clicks to the WalkManager above each button in the hierarchy, which is looked up
 * once on creation, so the buttons must be placed below one.
 */
using UITools;

namespace Tools2D;

/// <summary>Stops the parent <see cref="WalkManager"/>.</summary>
public sealed class StopWalkButton : BasicButton
{
    [Authored] private bool _autoStopOnDisable;

    private WalkManager _walkManager = null!;

    public override void ClickAction() => Stop();

    public void Stop() => _walkManager.Stop();

    protected override void OnCreated() => _walkManager = this.GetAbove<WalkManager>()!;

    /// <summary>
    /// With the flag set, disabling the button ends the walk just as a click does; otherwise the
    /// walk goes on without it.
    /// </summary>
    protected override void OnDisabled()
    {
        if (_autoStopOnDisable)
            Stop();
    }
}

/// <summary>Makes the parent <see cref="WalkManager"/> walk in one direction.</summary>
public sealed class WalkToDirectionButton : BasicButton
{
    [Authored] private Direction2D _direction;
    [Authored] private float _speedModifier = 1;

    private WalkManager _walkManager = null!;

    public override void ClickAction() => _walkManager.WalkTo(_direction, _speedModifier);

    protected override void OnCreated() => _walkManager = this.GetAbove<WalkManager>()!;
}
