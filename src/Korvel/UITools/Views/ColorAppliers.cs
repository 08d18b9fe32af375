using Tools;

namespace UITools;

/// <summary>Applies a <see cref="GameColor"/> to a graphic. Views can override the colour temporarily.</summary>
public sealed class GameColorApplier : Component
{
    [Authored] private GameColor? _color;

    /// <summary>If null, the graphic on the same object is used.</summary>
    [Authored] private Graphic? _graphic;

    private Graphic Graphic => _graphic ??= this.Get<Graphic>()!;

    public void ApplyDefaultColor()
    {
        if (_color != null)
            OverrideColor(_color);
    }

    public void ApplyDefaultColor(float alpha)
    {
        if (_color != null)
            OverrideColor(_color, alpha);
    }

    public void OverrideColor(Color color) => Graphic.Color = color;

    public void OverrideColor(GameColor color) => OverrideColor(color.Color);

    public void OverrideColor(GameColor color, float alpha) => OverrideColor(color.Color.ChangeAlpha(alpha));

    protected override void OnCreated() => ApplyDefaultColor();
}

/// <summary>Gives the graphic on its object the main colour of a material.</summary>
public sealed class ColorFromMaterialApplier : Component
{
    [Authored] private Material _material = null!;

    protected override void OnCreated() => this.Get<Graphic>()!.Color = _material.Color;
}
