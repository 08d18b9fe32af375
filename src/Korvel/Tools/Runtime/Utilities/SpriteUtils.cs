namespace Tools;

public static class SpriteUtils
{
    /// <summary>
    /// Merges tinted sprites into one texture, the last on top. It has the size of the first sprite, and all are aligned at the
    /// lower left. Null if there are no sprites.
    /// </summary>
    public static Texture? MergeSprites(ISpriteWithColor[]? spriteWithColors)
    {
        if (spriteWithColors.IsNullOrEmpty() || spriteWithColors[0].Sprite is not { } first)
            return null;

        var merged = new Texture(first.Source.Width, first.Source.Height);
        foreach (var layer in spriteWithColors)
            if (layer.Sprite is { } sprite)
                Lay(sprite, layer.Color, merged);
        return merged;
    }

    /// <summary>Every non-transparent pixel overwrites the one in the target.</summary>
    private static void Lay(Sprite sprite, Color tint, Texture merged)
    {
        var source = sprite.Source;
        for (var y = 1; y <= Math.Min(source.Height, merged.Height); y++)
            for (var x = 0; x < Math.Min(source.Width, merged.Width); x++)
            {
                var pixel = sprite.Texture.Pixels[(source.Bottom - y) * sprite.Texture.Width + source.X + x];
                if (pixel.A > 0)
                    merged.Pixels[(merged.Height - y) * merged.Width + x] =
                        new Color(pixel.R * tint.R / 255, pixel.G * tint.G / 255, pixel.B * tint.B / 255, pixel.A * tint.A / 255);
            }
    }
}
