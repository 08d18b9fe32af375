/*
 * Checks that the light option reaches ambient lights, point lights, materials and whole objects,
 * and that a PointLight's intensity follows its oscillator and its flashes over time.
 */
using RenderingTools;
using Tests.EngineTests.Content;

namespace Tests.RenderingToolsTests;

public sealed class LightsOfAScene : ContentTest
{
    [Fact]
    public void Lights_go_out_and_on_as_the_player_wants()
    {
        Write("Unlit.json", """{ "type": "Material", "lit": false }""");
        Write("Lit.json", """{ "type": "Material" }""");
        // Set before the scene opens, so the components must take up the current value; the later
        // change must reach them without another frame.
        LightOptions.Instance.LightsEnabled.Value = false;
        var roots = OpenScene("""
            { "name": "Switcher", "LightsSwitcher": {} },
            { "name": "Night", "AmbientLight": { "color": "#404040" } },
            { "name": "Lamp", "PointLight": {} },
            { "name": "Wall", "SpriteRenderer": {}, "LightReceiverMaterialSwitcher": { "unlitMaterial": "Unlit", "litMaterial": "Lit" } },
            { "name": "Glow", "ObjectRelativeToLightOption": {} }
            """).Roots;
        Frames(2);
        Assert.Equal((false, false, false, false), Describe());
        LightOptions.Instance.LightsEnabled.Value = true;
        Assert.Equal((true, true, true, true), Describe());

        (bool, bool, bool, bool) Describe() =>
            (roots[1].Get<AmbientLight>()!.Enabled, roots[2].Get<PointLight>()!.Enabled, roots[3].Get<SpriteRenderer>()!.Material!.IsLit, roots[4].ActiveSelf);
    }

    [Fact]
    public void A_lamp_swings_between_its_extremes_and_flashes_as_often_as_told()
    {
        var lamp = OpenScene("""
            { "PointLight": { "outerRadius": 3 }, "Light2DIntensityOscillator": { "ease": "linear", "oscillationPeriodSec": 1.5, "minIntensity": 0.2, "maxIntensity": 0.8, "minRadius": 1, "maxRadius": 1 } }
            """).Roots[0];
        var light = lamp.Get<PointLight>()!;
        // The period of 1.5 seconds covers one way, from 0.2 to 0.8; the way back takes as long
        // again. Radius values of 1 leave the outer radius at 3, so they act as factors.
        Seconds(1.5);
        Assert.Equal((0.8f, 3), (light.Intensity, light.OuterRadius), Almost);
        Seconds(1.5);
        Assert.Equal((0.2f, 3), (light.Intensity, light.OuterRadius), Almost);

        // A running oscillator would overwrite the intensity that the flash sets.
        lamp.Get<Light2DIntensityOscillator>()!.Enabled = false;
        light.Flash(0.25f, 2, 0.6f);
        Assert.Equal(0.6f, light.Intensity, 0.001f);
        var flash = light.DOFlash(2, 3, 1);
        // The waits enclose the expected end at 1.5 seconds: still running at 1.45, over at 1.55.
        Seconds(1.45);
        Assert.True(flash.IsRunning);
        Seconds(0.1);
        Assert.False(flash.IsRunning);
    }

    /// <summary>
    /// Intensity changes by 0.4 a second, so 0.03 forgives about 0.075 seconds of frame timing. The
    /// radius must match exactly.
    /// </summary>
    private static bool Almost((float Intensity, float Radius) left, (float Intensity, float Radius) right) =>
        MathF.Abs(left.Intensity - right.Intensity) < 0.03f && left.Radius == right.Radius;
}
