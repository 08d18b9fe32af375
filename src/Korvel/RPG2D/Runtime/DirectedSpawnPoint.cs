/*
 * Places the tagged object here on start if the shared spawn point variable holds this point's
 * value. Subclasses supply the tag, direction and variable.
 */
using Tools;
using Tools2D;

namespace RPG2D;

/// <summary>A spawn point that places the object with a tag and sets its direction.</summary>
public abstract class DirectedSpawnPoint : SpawnPointHandler, ITag
{
    public abstract string Tag { get; }

    protected abstract Direction2D Direction { get; }

    protected abstract SpawnPointVariable SpawnPointIndex { get; }

    public override void Teleport()
    {
        if (Scenes.FindTagged(Tag) is not { } arriving)
            return;

        // The position is set before it is saved, and the variable is reset last, only after an
        // arrival.
        arriving.Get<DirectionDataContainer>()?.SetDirection(Direction);
        arriving.Transform.Position = Transform.Position;
        arriving.Get<PlayerPositionSaver>()?.SavePosition();
        SpawnPointIndex.Reset();
    }

    protected override void OnStarted()
    {
        if (SpawnPointIndex.Value == SpawnPointValue)
            Teleport();
    }
}
