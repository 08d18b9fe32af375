namespace Tools;

/// <summary>A list of colours that an author spreads evenly from 0 to 1.</summary>
public sealed class ColorGradient
{
    [Authored] private Color[] _colors = [];

    public Gradient GetGradient() =>
        new([.. _colors.Select((color, i) => new ColorKey(i / Math.Max(_colors.Length - 1f, 1), color))]);
}

/// <summary>Interpolates between colour keys.</summary>
public sealed class Gradient(IReadOnlyList<ColorKey> keys)
{
    public IReadOnlyList<ColorKey> Keys => keys;

    /// <summary>The colour at a position; white where there are no keys.</summary>
    public Color Evaluate(float position)
    {
        if (keys.Count == 0)
            return Color.White;

        for (var i = 0; i < keys.Count; i++)
        {
            var key = keys[i];
            if (position > key.Position)
                continue;
            if (i == 0)
                return key.Color;

            var before = keys[i - 1];
            return Color.Lerp(before.Color, key.Color, (position - before.Position) / (key.Position - before.Position));
        }

        return keys[^1].Color;
    }
}

/// <summary>The colour, opacity included, that a gradient has at a position from 0 to 1.</summary>
public readonly record struct ColorKey(float Position, Color Color);
