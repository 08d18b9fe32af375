/*
 * Two triggers that depend on where objects are. The first is driven by contacts and keeps a set
 * of the watched objects now inside its area. The second polls distances at an interval and fires
 * on the change from not all near to all near.
 */
namespace Tools;

/// <summary>Fires when the last of several bodies enters the area of this object.</summary>
public sealed class TriggerWhenAllAreInside2DArea : BaseTrigger
{
    [Authored] private Body[] _rigibodies = [];

    private readonly HashSet<SceneObject> _watched = [];
    private readonly HashSet<SceneObject> _inside = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        // As a set, it counts an object once even if several listed bodies belong to it.
        _watched.UnionWith(_rigibodies.Select(body => body.Object));
    }

    protected override void OnContactEntered(Contact contact)
    {
        var entered = contact.Other.Object;
        // Add is false for an object already inside, so a repeated contact can't fire again; of
        // three watched objects, only the entry that brings the count to three does.
        if (contact.IsTrigger && _watched.Contains(entered) && _inside.Add(entered) && _inside.Count == _watched.Count)
            Trigger();
    }

    protected override void OnContactExited(Contact contact) => _inside.Remove(contact.Other.Object);
}

/// <summary>Fires when several objects have all come near their targets, once for each approach.</summary>
public sealed class TriggerWhenObjectsAreNearTarget : BaseTrigger
{
    [Authored] private ObjectAndTarget[] _objects = [];
    [Authored] private float _distanceTolerance = 0.2f;
    [Authored] private bool _triggerOnlyOnce;
    [Authored] private float _checkDelaySec = 0.2f;

    /// <summary>
    /// Negative infinity lets the first update check without waiting.
    /// </summary>
    private double _lastCheck = double.NegativeInfinity;
    private bool _hasFired;

    protected override void OnUpdate()
    {
        if ((_hasFired && _triggerOnlyOnce) || Time.Now - _lastCheck < _checkDelaySec)
            return;

        _lastCheck = Time.Now;
        // The old result is kept to detect the change; once an object leaves, the flag drops and
        // the next approach can fire.
        var hadFired = _hasFired;
        _hasFired = AreAllNear();
        if (_hasFired && !hadFired)
            Trigger();
    }

    private bool AreAllNear()
    {
        foreach (var pair in _objects)
            if (Vector2.Distance(pair.Object.Transform.Position, pair.Target.Position) >= _distanceTolerance)
                return false;

        return true;
    }
}

public sealed record ObjectAndTarget(SceneObject Object, Transform Target);
