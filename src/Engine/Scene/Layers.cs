namespace Engine2D;

/// <summary>Names for the 32 layers by which cameras and queries filter objects. A name gets its number when it is first used.</summary>
public static class Layers
{
    private static readonly List<string> Names = ["Default"];

    public static int Index(string name)
    {
        var index = Names.IndexOf(name);
        if (index >= 0)
            return index;
        if (Names.Count == 32)
            throw new InvalidOperationException($"No room for a layer \"{name}\": there are 32 already.");

        Names.Add(name);
        return Names.Count - 1;
    }

    public static string Name(int index) => Names[index];

    public static LayerMask Mask(params ReadOnlySpan<string> names)
    {
        var bits = 0u;
        foreach (var name in names)
            bits |= 1u << Index(name);
        return new LayerMask(bits);
    }
}
