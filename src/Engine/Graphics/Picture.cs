using Microsoft.Xna.Framework.Graphics;

namespace Engine2D;

/// <summary>Takes screenshots of the game without a window, for tests and tools.</summary>
public static class Picture
{
    /// <summary>Why this machine can't render; null if it can.</summary>
    public static string? Problem => HiddenDevice.Problem;

    /// <summary>Draws the current state at the size of the screen.</summary>
    public static Texture Take() => HiddenDevice.Run(Take);

    /// <summary>Draws the current state into a PNG file, whose folder is made if need be.</summary>
    public static void Save(string path) => HiddenDevice.Run((device, painter) =>
    {
        using var target = Draw(device, painter);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using var file = File.Create(path);
        target.SaveAsPng(file, target.Width, target.Height);
        return true;
    });

    internal static Texture Take(GraphicsDevice device, Painter painter)
    {
        using var target = Draw(device, painter);
        var picture = new Texture(target.Width, target.Height);
        target.GetData(picture.Pixels);
        return picture;
    }

    private static RenderTarget2D Draw(GraphicsDevice device, Painter painter)
    {
        var target = new RenderTarget2D(device, Screen.Width, Screen.Height);
        painter.Draw(target);
        device.SetRenderTarget(null);
        return target;
    }
}
