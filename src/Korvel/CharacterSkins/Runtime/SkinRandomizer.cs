using Tools;

namespace CharacterSkins;

/// <summary>Picks random elements and colours for a skin.</summary>
public sealed class SkinRandomizer : DataAsset
{
    [Authored] private BodyAndColors[] _possibleColors = [];

    public static SkinElementData? GetRandomSkin(IEnumerable<SkinElementData> list) => list.PickOneRandomElement();

    /// <summary>Hue, saturation and value each lie between those of the two bounds; without bounds any colour is possible.</summary>
    public Color GetRandomColor(BodyElement bodyElement)
    {
        if (Array.Find(_possibleColors, bounds => bounds.BodyElement == bodyElement) is not { } found)
            return ColorUtils.GetRandomColor();

        var (min, max) = (Hsv.From(found.Min), Hsv.From(found.Max));
        return new Hsv(Between(min.H, max.H), Between(min.S, max.S), Between(min.V, max.V)).ToColor();
    }

    private static float Between(float first, float second) => float.Lerp(first, second, Chance.Source.NextSingle());

    public sealed record BodyAndColors(BodyElement BodyElement, Color Min, Color Max);
}
