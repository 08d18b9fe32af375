using System.Runtime.InteropServices;
using StbImageSharp;

namespace Engine2D;

/// <summary>Reads PNG files.</summary>
internal static class PictureFiles
{
    public static Texture LoadTexture(string path)
    {
        try
        {
            var picture = ImageResult.FromMemory(ContentFolder.Read(path + ".png"), ColorComponents.RedGreenBlueAlpha);
            return new Texture(picture.Width, picture.Height, MemoryMarshal.Cast<byte, Color>(picture.Data).ToArray());
        }
        catch (Exception fault) when (fault is not ContentException)
        {
            throw new ContentException($"content/{path}.png is no picture that can be read: {fault.Message}", fault);
        }
    }
}
