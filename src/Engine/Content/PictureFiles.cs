using System.Runtime.InteropServices;
using StbImageSharp;

namespace Engine2D;

/// <summary>Reads PNG files.</summary>
internal static class PictureFiles
{
    public static Texture LoadTexture(string path)
    {
        var texture = Read(path);
        Assets.Watch(path + ".png", () => Repaint(texture, Read(path), path));
        return texture;
    }

    private static void Repaint(Texture texture, Texture changed, string path)
    {
        if (changed.Width != texture.Width || changed.Height != texture.Height)
            throw new ContentException($"content/{path}.png has another size now; the game shows it when it is started again.");

        changed.Pixels.CopyTo(texture.Pixels, 0);
        texture.Changed(new Rectangle(0, 0, texture.Width, texture.Height));
    }

    private static Texture Read(string path)
    {
        var file = ContentFolder.Read(path + ".png");
        return ImageInfo.FromStream(new MemoryStream(file)) is { } picture
            ? new Texture(picture.Width, picture.Height, () => ReadPixels(path, file))
            : throw new ContentException($"content/{path}.png is no picture.");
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
