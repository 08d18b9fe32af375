using Tools;

namespace RenderingTools.Views;

/// <summary>Gives the light of its object a colour of the palette.</summary>
public sealed class LightColorApplier : Component
{
    [Authored] private GameColor _color = null!;

    public void RefreshColor() => this.Get<PointLight>()!.Color = _color.Color;

    protected override void OnCreated() => RefreshColor();
}
