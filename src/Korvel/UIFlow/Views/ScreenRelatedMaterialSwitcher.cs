/*
 * Remembers the material that the graphic has at creation, before the subscription can replace it,
 * and puts it back whenever the screen turns invisible; while visible, the authored material is
 * set.
 */
namespace UIFlow;

/// <summary>Gives its graphic another material while a screen is visible.</summary>
public sealed class ScreenRelatedMaterialSwitcher : Component
{
    [Authored] private UIScreen _screen = null!;
    [Authored] private Material? _visibleMaterial;

    private Graphic _graphic = null!;
    private Material? _defaultMaterial;

    protected override void OnCreated()
    {
        _graphic = this.Get<Graphic>()!;
        _defaultMaterial = _graphic.Material;
    }

    protected override void OnStarted() => _screen.IsVisible
        .Subscribe(isVisible => _graphic.Material = isVisible ? _visibleMaterial : _defaultMaterial)
        .AddTo(this);
}
