/*
 * Turns the map's spawn spots into child objects when the component is created. Each child gets a
 * spawn point that takes its number and facing from the spot, and its tag and index variable from
 * this component.
 */
using Tools;
using Tools2D;

namespace RPG2D;

/// <summary>Creates a spawn point for each map spot of the class "spawn". The spot's name is its number; 1 is the scene's start point.</summary>
public sealed class MapSpawnPoints : Component
{
    [Authored] private SpawnPointVariable _spawnPointIndex = null!;
    [Authored] private string _tag = "Player";

    protected override void OnCreated()
    {
        foreach (var spot in Scenes.Find<SceneMap>()!.Map.OfKind("spawn"))
        {
            var place = new SceneObject($"Spawn {spot.Name}");
            place.Transform.Position = spot.Position;
            place.AddComponent(new MapSpawnPoint(spot, _tag, _spawnPointIndex));
            place.SetParent(Object);
        }
    }

    private sealed class MapSpawnPoint(MapObject spot, string tag, SpawnPointVariable spawnPointIndex) : DirectedSpawnPoint
    {
        /// <summary>
        /// Parsed once, while the point is being built, so a name such as "door" throws as the
        /// points are created.
        /// </summary>
        public override int SpawnPointValue { get; } =
            int.TryParse(spot.Name, out var number) ? number : throw spot.Error("The name of a spawn is its number.");

        /// <summary>
        /// PlayerSpawnerFromSavedData looks for a safe point with its own tag when the saved
        /// position cannot be used.
        /// </summary>
        public override bool IsSafe => SpawnPointValue == 1;

        public override string Tag => tag;

        protected override Direction2D Direction => spot.Facing();

        protected override SpawnPointVariable SpawnPointIndex => spawnPointIndex;
    }
}
