using System.Text.Json;

namespace JapaneseCalligraphy;

/// <summary>The stroke data of one kana or kanji. Coordinates lie in a square of <see cref="BoxSize"/>, y downwards.</summary>
public sealed class CharacterStrokes(string character, string[] strokes, StrokeControlPoints[] cp)
{
    public const int BoxSize = 1024;

    private VectorPath[]? _paths;

    public string Character { get; } = character;

    /// <summary>The outline of each stroke as SVG path data, in stroke order.</summary>
    public string[] Strokes { get; } = strokes;

    /// <summary>The brush path of each stroke.</summary>
    public StrokeControlPoints[] Cp { get; } = cp;

    public VectorPath[] Paths => _paths ??= Array.ConvertAll(Strokes, VectorPath.Parse);

    public static CharacterStrokes Parse(ReadOnlyMemory<byte> json)
    {
        using var document = JsonDocument.Parse(json);
        var record = document.RootElement;
        return new CharacterStrokes(
            record.GetProperty("character").GetString() ?? "",
            [.. record.GetProperty("strokes").EnumerateArray().Select(static stroke => stroke.GetString() ?? "")],
            [.. record.GetProperty("cp").EnumerateArray().Select(static stroke => new StrokeControlPoints([.. stroke.GetProperty("p").EnumerateArray().Select(ToPoint)]))]);
    }

    private static Point ToPoint(JsonElement point) => new(point.GetProperty("x").GetInt32(), point.GetProperty("y").GetInt32());
}

/// <summary>At least two points, from where the brush starts to where it ends.</summary>
public sealed record StrokeControlPoints(Point[] P);
