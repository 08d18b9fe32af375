using CharacterSkins;

/// <summary>How people and things take the places that a map marks.</summary>
internal static class MapPlaces
{
    /// <summary>Draws somebody as high above the ground as the spot is: on a seat, a counter or a roof.</summary>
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
