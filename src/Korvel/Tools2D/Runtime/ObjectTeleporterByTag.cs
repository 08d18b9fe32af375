/*
 * Moves a matching object to the destination at once, but keeps it inactive for a random time
 * between the two limits. Contact with the area and direct calls to Teleport both pass the same
 * tag check.
 */
using Tools;

namespace Tools2D;

/// <summary>Teleports objects with a tag that enter its area; they reappear after a delay.</summary>
public sealed class ObjectTeleporterByTag : Component, ITeleporter
{
    [Authored] private Transform _destination = null!;
    [Authored] private string _tag = "";
    /// <summary>Seconds.</summary>
    [Authored] private float _teleportationDurationMin;
    [Authored] private float _teleportationDurationMax;

    public bool CanBeTeleported(SceneObject target) => target.Tag == _tag;

    public void Teleport(SceneObject target)
    {
        if (!CanBeTeleported(target))
            return;

        target.Transform.Position = _destination.Position;
        target.SetActive(false);
        After.Seconds(Chance.Between(_teleportationDurationMin, _teleportationDurationMax)).Subscribe(_ =>
        {
            // The object may have been destroyed during the delay.
            if (target.Exists())
                target.SetActive(true);
        }).AddTo(this);
    }

    protected override void OnContactEntered(Contact contact)
    {
        // The collider must have a body on its own object; others are ignored.
        if (contact.Other.Get<Body>() is { } body)
            Teleport(body.Object);
    }
}
