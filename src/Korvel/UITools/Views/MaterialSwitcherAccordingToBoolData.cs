using Tools;

namespace UITools;

/// <summary>Gives its image one of two materials, depending on the bool in the parent container.</summary>
public sealed class MaterialSwitcherAccordingToBoolData : Component
{
    [Authored] private bool _enableAtTrue;
    [Authored] private Material? _enableMaterial;
    [Authored] private Material? _disableMaterial;

    protected override void OnCreated()
    {
        var image = this.Get<Image>()!;
        this.ListenAbove<bool>()
            .Subscribe(value => image.Material = value == _enableAtTrue ? _enableMaterial : _disableMaterial)
            .AddTo(this);
    }
}
