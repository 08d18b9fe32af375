using Carriers;
using Tools;

/// <summary>Puts the player and their companion into the boat of the scene, wherever it lies.</summary>
public sealed class BoatBoarder : Component, ITriggerable
{
    public void Trigger(SceneObject? source = null) => Scenes.Find<CarrierInteractable>()?.Trigger(source);
}
