namespace Engine2D;

/// <summary>
/// The result of applying a material to a colour. White in the texture becomes <c>colour × light + glow</c>, black <c>colour ×
/// dark + glow</c>.
/// </summary>
internal readonly struct Shading
{
    private readonly Color _tint;
    private readonly MaterialColors _material;
    private readonly Color _light;
    private readonly Color _dark;

    public Shading(Color tint, Material? material)
    {
        _tint = tint;
        _material = material?.Colors ?? MaterialColors.Plain;
        Compute(tint, out _light, out _dark);
    }

    public void Apply(Color vertex, out Color light, out Color dark)
    {
        if (vertex == Color.White)
            (light, dark) = (_light, _dark);
        else
            Compute(Multiply(vertex, _tint), out light, out dark);
    }

    public static Color Multiply(Color a, Color b) => new(
        (byte)((a.R * b.R + 127) / 255),
        (byte)((a.G * b.G + 127) / 255),
        (byte)((a.B * b.B + 127) / 255),
        (byte)((a.A * b.A + 127) / 255));

    private void Compute(Color color, out Color light, out Color dark)
    {
        light = Add(Multiply(color, _material.Light), _material.Glow);
        dark = Add(Multiply(color, _material.Dark), _material.Glow);
        dark.A = _material.Lit;
    }

    private static Color Add(Color a, Color b) => new(
        (byte)Math.Min(255, a.R + b.R),
        (byte)Math.Min(255, a.G + b.G),
        (byte)Math.Min(255, a.B + b.B),
        a.A);
}

/// <summary>The colours of a material as drawing needs them.</summary>
internal readonly record struct MaterialColors(Color Light, Color Dark, Color Glow, byte Lit)
{
    public static readonly MaterialColors Plain = new(Color.White, new Color(0, 0, 0, 255), default, 255);
}
