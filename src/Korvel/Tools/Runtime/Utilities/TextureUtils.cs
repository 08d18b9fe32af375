/*
 * Scales a texture by filling a new one from the source's pixel array, row by row; the overloads
 * with a factor work out the target size and pass it on.
 */
namespace Tools;

public static class TextureUtils
{
    /// <summary>A resized copy, using nearest-neighbour sampling.</summary>
    public static Texture ScaleTexture(Texture source, int targetWidth, int targetHeight)
    {
        var scaled = new Texture(targetWidth, targetHeight);
        for (var y = 0; y < targetHeight; y++)
        {
            // Adding 0.5 samples at pixel centres: from height 4 to 2, target rows 0 and 1 read
            // source rows 1 and 3.
            var row = (int)((y + 0.5f) * source.Height / targetHeight) * source.Width;
            for (var x = 0; x < targetWidth; x++)
                scaled.Pixels[y * targetWidth + x] = source.Pixels[row + (int)((x + 0.5f) * source.Width / targetWidth)];
        }

        return scaled;
    }

    public static Texture ScaleTexture(Texture source, int scaleFactor) =>
        ScaleTexture(source, source.Width * scaleFactor, source.Height * scaleFactor);

    /// <summary>
    /// The casts drop the fraction: width 5 with factor 0.5 gives 2.
    /// </summary>
    public static Texture ScaleTexture(Texture source, float scaleFactor) =>
        ScaleTexture(source, (int)(source.Width * scaleFactor), (int)(source.Height * scaleFactor));
}
