using CharacterSkins;

/// <summary>Positions characters and objects on map spots.</summary>
internal static class MapPlaces
{
    /// <summary>Draws a character raised by the spot's "raised" property, for seats, counters and roofs.</summary>
    public static void Raise(this SceneObject somebody, MapObject spot)
    {
        var height = spot.Properties.Number("raised") / TileMap.CellSize;
        foreach (var look in somebody.GetAllBelow<SpriteRenderer>(includeInactive: true))
            if (look.Get<CharacterSkinElementRenderer>() is { } dressed)
                dressed.Height = height;
            else
                look.Raised = height;
    }
}
