namespace CharacterSkins;

/// <summary>Recolours skin sprites, whose greys are placeholders for the chosen colour. White leaves a sprite unchanged.</summary>
internal static class SkinColors
{
    /// <summary>The cache limit, above what is ever visible at once. Every colour tried in the picker adds an entry.</summary>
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
