using RPG2D;
using SceneTools;
using Tools;

namespace Floors;

/// <summary>Points the teleporter on its object at the current floor's destination, or at the first one if the floor has none.</summary>
public sealed class TeleporterDestinationOverriderAccordingToCurrentFloor : Component
{
    [Authored] private IntReactiveVariable _currentFloor = null!;
    [Authored] private FloorAndDestination[] _destinations = [];

    public void OnFloorChanged(int floor)
    {
        var landing = Array.Find(_destinations, entry => entry.Floor == floor) ?? _destinations[0];
        if (landing.Destination != null)
            this.Get<DirectionalObjectTeleporterOnTriggerEnter2D>()!.OverrideDestination(landing.Destination);
        else
            this.Get<SceneTeleporter>()!.OverrideScene(landing.Scene!, landing.SpawnPoint);
    }

    protected override void OnStarted()
    {
        if (_destinations.Length > 0)
            _currentFloor.Property.Subscribe(OnFloorChanged).AddTo(this);
    }

    /// <summary>A place in this scene, or another scene with its spawn point.</summary>
    public sealed record FloorAndDestination(int Floor, Transform? Destination = null, SceneReferenceHolder? Scene = null, int SpawnPoint = 1);
}
