/*
 * Checks that recolouring swaps the four key greys for a light, base, shade and line tone of the
 * given colour and leaves other pixels as they are. The base is the colour itself; palette colours
 * take their other tones from the palette, where shade and line may coincide, as for HunterGreen.
 */
using static Engine2D.DB16ColorPalette;

namespace Tests;

public sealed class TintKeyRecolouring
{
    public static TheoryData<Color, Color[]> Colours => new()
    {
        { Indigo, [CadetBlue, Indigo, DeepKoamaru, ShadowyLavender] },
        { HunterGreen, [Leaf, HunterGreen, VeryDarkViolet, VeryDarkViolet] },
        { new Color(255, 60, 0), [new Color(243, 122, 74), new Color(255, 60, 0), new Color(170, 49, 23), ShadowyLavender] },
        { new Color(0, 0, 90), [new Color(77, 83, 133), new Color(0, 0, 90), new Color(30, 16, 72), VeryDarkViolet] },
    };

    [Theory]
    [MemberData(nameof(Colours))]
    public void Greys_become_light_base_shade_and_line_of_the_colour(Color color, Color[] expected) =>
        Assert.Equal(expected, TintKeys.Recolor([TintKeys.Light, TintKeys.Base, TintKeys.Shade, TintKeys.Line], color));

    [Fact]
    public void All_other_pixels_stay()
    {
        Color[] pixels = [Color.Transparent, RegentGrey, Peppermint, new Color(150, 150, 151)];

        Assert.Equal(pixels, TintKeys.Recolor(pixels, FadedRed));
    }
}
