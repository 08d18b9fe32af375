/*
 * Moves one character, chosen at creation, to a fixed place and turns it. Trigger and the Teleport
 * overload with a target wait for the delay first, while the overload without arguments acts at
 * once.
 */
using Tools;

namespace Tools2D;

/// <summary>Teleports a character and sets its direction.</summary>
public sealed class DirectionalObjectTeleporter : Component, ITriggerable, ITeleporter
{
    [Authored] private Transform _newPosition = null!;
    [Authored] private Direction2D _newDirection;
    [Authored] private float _triggerDelaySec;
    [Authored] private Optional<DirectionDataContainer> _directionalObject;

    private readonly SerialDisposable _pending = new();
    private DirectionDataContainer _directionData = null!;

    /// <summary>
    /// Assigning the new subscription disposes the pending one, so a repeated trigger restarts the
    /// delay instead of adding a second teleport.
    /// </summary>
    public void Trigger(SceneObject? source = null) => _pending.Disposable = After.Seconds(_triggerDelaySec).Subscribe(_ => Teleport());

    public void Cancel() => _pending.Disposable = null;

    public bool CanBeTeleported(SceneObject target) => target == _directionData.Object;

    /// <summary>
    /// Any object other than the chosen character is ignored without an error.
    /// </summary>
    public void Teleport(SceneObject target)
    {
        if (CanBeTeleported(target))
            Trigger();
    }

    public void Teleport()
    {
        _directionData.Transform.Position = _newPosition.Position;
        _directionData.SetDirection(_newDirection);
    }

    protected override void OnCreated()
    {
        _pending.AddTo(this);
        _directionData = _directionalObject.Enabled ? _directionalObject.Value : this.GetAbove<DirectionDataContainer>()!;
    }
}
