namespace CharacterSkins;

/// <summary>
/// Things to wear are drawn in greys that stand for a colour still to be chosen. Here they get it; white leaves them as they are drawn.
/// </summary>
internal static class SkinColors
{
    /// <summary>More than are ever seen at once. Who tries out colours makes a new picture with each touch.</summary>
    private const int MostPictures = 500;

    private static readonly Dictionary<(Texture, Color), Texture> Pictures = [];
    private static readonly Dictionary<(Sprite, Color), Sprite> Sprites = [];

    static SkinColors() => Engine.OnReset(Forget);

    public static Sprite? Paint(Sprite? sprite, Color color)
    {
        if (sprite == null || color == Color.White)
            return sprite;
        if (Sprites.TryGetValue((sprite, color), out var painted))
            return painted;

        return Sprites[(sprite, color)] = new Sprite
        {
            Name = sprite.Name,
            Texture = Paint(sprite.Texture, color),
            Source = sprite.Source,
            Pivot = sprite.Pivot,
            PixelsPerUnit = sprite.PixelsPerUnit,
            Slice = sprite.Slice,
        };
    }

    private static Texture Paint(Texture texture, Color color)
    {
        if (Pictures.TryGetValue((texture, color), out var painted))
            return painted;
        if (Pictures.Count == MostPictures)
            Forget();

        return Pictures[(texture, color)] = new Texture(texture.Width, texture.Height, TintKeys.Recolor(texture.Pixels, color));
    }

    private static void Forget()
    {
        Pictures.Clear();
        Sprites.Clear();
    }
}
