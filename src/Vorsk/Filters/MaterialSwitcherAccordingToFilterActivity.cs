using UITools;

/// <summary>Gives its image another material while the nearest parent filter is active.</summary>
public sealed class MaterialSwitcherAccordingToFilterActivity : BasicImage
{
    [Authored] private Material _activeMaterial = null!;

    protected override void OnStarted()
    {
        var usual = GetMaterial();
        this.GetAbove<IActiveFilter>()!.HasAnyFilterActive.Subscribe(isActive => SetMaterial(isActive ? _activeMaterial : usual)).AddTo(this);
    }
}
