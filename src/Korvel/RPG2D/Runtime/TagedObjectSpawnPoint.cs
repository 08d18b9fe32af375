/*
 * Supplies a spawn point's facing, tag and index variable from authored fields and leaves the rest
 * to DirectedSpawnPoint.
 */
using Tools;
using Tools2D;

namespace RPG2D;

public sealed class TagedObjectSpawnPoint : DirectedSpawnPoint
{
    [Authored] private Direction2D _direction;
    [Authored] private SpawnPointVariable _spawnPointIndex = null!;
    [Authored] private string _tag = "Player";

    public override string Tag => _tag;

    protected override Direction2D Direction => _direction;

    protected override SpawnPointVariable SpawnPointIndex => _spawnPointIndex;
}
