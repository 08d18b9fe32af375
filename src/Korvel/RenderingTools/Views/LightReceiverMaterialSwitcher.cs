namespace RenderingTools.Views;

/// <summary>Switches its renderer between a lit and an unlit material according to the lights option.</summary>
public sealed class LightReceiverMaterialSwitcher : Component
{
    [Authored] private Material _unlitMaterial = null!;
    [Authored] private Material _litMaterial = null!;

    public void Toogle(bool on) => this.Get<Renderer>()!.Material = on ? _litMaterial : _unlitMaterial;
}
