namespace Tools.Pictures;

/// <summary>A picture with named parts. Pixels run in rows from the top left.</summary>
public sealed record Sheet(int Width, int Height, Color[] Pixels, IReadOnlyList<SheetPart> Parts)
{
    /// <summary>The contents of the ".sprites" file beside the picture.</summary>
    public string PartList => string.Concat(Parts.Select(part => part + "\n"));
}

/// <summary>One sprite of a sheet; the options, such as the margins of a frame, are handed on as they are written.</summary>
public sealed record SheetPart(string Name, Rectangle Area, string Options = "")
{
    public override string ToString() => $"sprite {Name} {Area.X} {Area.Y} {Area.Width} {Area.Height} {Options}".TrimEnd();
}
