/*
 * Combines the character's direction and movement into one condition and swaps the graphic's
 * material whenever that changes.
 */
namespace Tools2D;

/// <summary>Switches the material of an interface graphic while the character faces a given direction.</summary>
public sealed class MaterialSwitcherAccordingToDirection : Component
{
    [Authored] private Direction2D _direction;
    [Authored] private Material? _selectedMaterial;
    [Authored] private bool _onlyIfMoving;

    private Graphic _graphic = null!;
    private Material? _defaultMaterial;

    protected override void OnCreated()
    {
        _graphic = this.Get<Graphic>()!;
        // Must be read before the subscription in OnStarted can replace the material, or the
        // original could not be restored.
        _defaultMaterial = _graphic.Material;
    }

    protected override void OnStarted()
    {
        var data = this.GetAbove<DirectionDataContainer>()!;
        // With _onlyIfMoving off, facing the direction is enough, even when standing still.
        data.IsMoving
            .Derive(data.DirectionProperty, (isMoving, direction) => direction == _direction && (isMoving || !_onlyIfMoving))
            .Subscribe(isSelected => _graphic.Material = isSelected ? _selectedMaterial : _defaultMaterial)
            .AddTo(this);
    }
}
