/*
 * Turns a PNG file of the content folder into a texture. The width and height are read from the
 * file's header at once, while the pixels are decoded by a callback that is handed to the texture.
 * Loading also registers a reload, which copies the changed picture into the same texture object,
 * so code that holds the texture keeps a valid reference.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;
using StbImageSharp;

namespace Engine2D;

/// <summary>Reads PNG files.</summary>
internal static class PictureFiles
{
    /// <summary>The offset of the width and height in a PNG file.</summary>
    private const int SizePlace = 16;

    private static ReadOnlySpan<byte> Signature => [0x89, (byte)'P', (byte)'N', (byte)'G'];

    public static Texture LoadTexture(string path)
    {
        var texture = Read(path);
        Assets.Watch(path + ".png", () => Repaint(texture, Read(path), path));
        return texture;
    }

    private static void Repaint(Texture texture, Texture changed, string path)
    {
        // The copy below writes into the existing pixel array, so both pictures need the same
        // width and height.
        if (changed.Width != texture.Width || changed.Height != texture.Height)
            throw new ContentException($"content/{path}.png has another size now; the game shows it when it is started again.");

        changed.Pixels.CopyTo(texture.Pixels, 0);
        texture.Changed(new Rectangle(0, 0, texture.Width, texture.Height));
    }

    private static Texture Read(string path)
    {
        var file = ContentFolder.Read(path + ".png");
        // Both sizes take four bytes each from offset 16, so a file under 24 bytes would make the
        // reads below fail.
        if (file.Length < SizePlace + 8 || !file.AsSpan().StartsWith(Signature))
            throw new ContentException($"content/{path}.png is no PNG picture.");

        var size = file.AsSpan(SizePlace);
        return new Texture(BinaryPrimitives.ReadInt32BigEndian(size), BinaryPrimitives.ReadInt32BigEndian(size[4..]), () => ReadPixels(path, file));
    }

    private static Color[] ReadPixels(string path, byte[] file)
    {
        try
        {
            var picture = ImageResult.FromMemory(file, ColorComponents.RedGreenBlueAlpha);
            return MemoryMarshal.Cast<byte, Color>(picture.Data).ToArray();
        }
        catch (Exception fault)
        {
            throw new ContentException($"content/{path}.png is no picture that can be read: {fault.Message}", fault);
        }
    }
}
