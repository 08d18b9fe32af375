/*
 * Collects the watched objects once at creation, then tracks which of them are inside through
 * contact enter and exit, and triggers when an entry completes the set.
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
        _watched.UnionWith(_rigibodies.Select(body => body.Object));
    }

    protected override void OnContactEntered(Contact contact)
    {
        var entered = contact.Other.Object;
        // Only watched objects get into _inside, so equal counts mean that all are there. Add
        // returns false for an object already inside, so its further contacts don't fire again.
        if (contact.IsTrigger && _watched.Contains(entered) && _inside.Add(entered) && _inside.Count == _watched.Count)
            Trigger();
    }

    protected override void OnContactExited(Contact contact) => _inside.Remove(contact.Other.Object);
}
