using System.Runtime.CompilerServices;

namespace Tests;

/// <summary>A test that looks at a picture; skipped where no graphics library is installed.</summary>
public sealed class PictureFactAttribute : FactAttribute
{
    public PictureFactAttribute() => Skip = Picture.Problem is { } problem ? "No pictures on this machine: " + problem : null;
}

public abstract partial class GameTest
{
    public static string Repository { get; } = Locate();

    /// <summary>Saves what the player would see as "artifacts/NAME.png" in the repository, for people to look at.</summary>
    protected static void SavePicture(string name) => Picture.Save(Path.Combine(Repository, "artifacts", name + ".png"));

    private static string Locate([CallerFilePath] string here = "") => Path.GetDirectoryName(Path.GetDirectoryName(here))!;
}
