using Carriers;
using Tools;

/// <summary>Boards the player and the companion onto the scene's boat, wherever it is.</summary>
public sealed class BoatBoarder : Component, ITriggerable
{
    public void Trigger(SceneObject? source = null) => Scenes.Find<CarrierInteractable>()?.Trigger(source);
}
