/*
 * Paints the backgrounds of the colour controls, each through a material of its own. The base
 * class creates the material and calls Paint with the combined hue, saturation and value whenever
 * one of them changes; the subclasses choose the material's kind and set its colours.
 */
using Tools;
using UITools;

namespace ColorPicker;

/// <summary>Fills the image on its object with a gradient of the colours its control can select.</summary>
public abstract class GradientColorView(MaterialKind kind) : BasicImage
{
    protected abstract void Paint(Material material, Hsv color);

    protected override void OnCreated()
    {
        base.OnCreated();
        var (material, data) = (new Material(kind, lit: false), this.GetAbove<HSVColorPickerDataContainer>()!);
        SetMaterial(material);
        Observable.CombineLatest(data.H, data.S, data.V, static (h, s, v) => new Hsv(h, s, v)).Subscribe(color => Paint(material, color)).AddTo(this);
    }
}

public sealed class SaturationAndValueGradientColorView() : GradientColorView(MaterialKind.Corners)
{
    protected override void Paint(Material material, Hsv color)
    {
        material.SetColor("_ColorA", Color.White);
        // Only the hue is taken from the current colour, so moving within the square leaves its
        // gradient as it is.
        material.SetColor("_ColorB", new Hsv(color.H, 1, 1).ToColor());
        material.SetColor("_ColorC", Color.Black);
        material.SetColor("_ColorD", Color.Black);
    }
}

public sealed class SaturationGradientColorView() : GradientColorView(MaterialKind.Gradient)
{
    protected override void Paint(Material material, Hsv color)
    {
        // Both ends keep the current hue and value, so the strip darkens with the colour: at V = 0
        // both are black.
        material.SetColor("_Color1", (color with { S = 0 }).ToColor());
        material.SetColor("_Color2", (color with { S = 1 }).ToColor());
    }
}

/// <summary>Has its brightest colour at the left; behind a slider it is mirrored.</summary>
public sealed class ValueGradientColorView() : GradientColorView(MaterialKind.Gradient)
{
    protected override void Paint(Material material, Hsv color)
    {
        material.SetColor("_Color1", (color with { V = 1 }).ToColor());
        // Black needs no hue or saturation, since V = 0 gives black for all of them.
        material.SetColor("_Color2", Color.Black);
    }
}
