namespace Tools2D;

public static class MapFacing
{
    /// <summary>The direction given by the "facing" property of a map spot; down by default.</summary>
    public static Direction2D Facing(this MapObject spot) =>
        spot.Properties["facing"] is not { } facing ? Direction2D.Down
        : Enum.TryParse<Direction2D>(facing, ignoreCase: true, out var direction) ? direction
        : throw spot.Properties.Error("facing", $"\"{facing}\" is no direction.");
}
