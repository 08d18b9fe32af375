/*
 * Polls the distances from OnUpdate, at most once per check delay, and triggers when the result
 * turns from not all near to all near.
 */
namespace Tools;

/// <summary>Fires when several objects have all come near their targets, once for each approach.</summary>
public sealed class TriggerWhenObjectsAreNearTarget : BaseTrigger
{
    [Authored] private ObjectAndTarget[] _objects = [];
    [Authored] private float _distanceTolerance = 0.2f;
    [Authored] private bool _triggerOnlyOnce;
    [Authored] private float _checkDelaySec = 0.2f;

    /// <summary>
    /// Negative infinity lets the first update check at once, whatever the time.
    /// </summary>
    private double _lastCheck = double.NegativeInfinity;
    /// <summary>
    /// The result of the last check. With _triggerOnlyOnce, true ends the checks, so it is never
    /// cleared again.
    /// </summary>
    private bool _hasFired;

    protected override void OnUpdate()
    {
        if ((_hasFired && _triggerOnlyOnce) || Time.Now - _lastCheck < _checkDelaySec)
            return;

        _lastCheck = Time.Now;
        var hadFired = _hasFired;
        _hasFired = AreAllNear();
        if (_hasFired && !hadFired)
            Trigger();
    }

    private bool AreAllNear()
    {
        // A distance equal to the tolerance is not near; an empty list counts as all near.
        foreach (var pair in _objects)
            if (Vector2.Distance(pair.Object.Transform.Position, pair.Target.Position) >= _distanceTolerance)
                return false;

        return true;
    }
}

public sealed record ObjectAndTarget(SceneObject Object, Transform Target);
