/*
 * Ties a toggle to the bool container above it, inverting the value both when reading and when
 * writing if _isOnEqualTrue is false.
 */
using Tools;

namespace UITools;

/// <summary>A toggle bound to the bool in the parent container, optionally inverted.</summary>
public sealed class ToggleRelatedToBoolReactiveData : ReactiveToggle
{
    [Authored] private bool _isOnEqualTrue;

    private ReactiveBoolDataContainer _data = null!;

    protected override ReadOnlyReactiveValue<bool> EnableProperty =>
        _isOnEqualTrue ? _data.Property : _data.Property.Derive(static value => !value);

    protected override void OnCreated()
    {
        // Must be set before the base call, which reads EnableProperty and thus _data.
        _data = this.GetAbove<ReactiveBoolDataContainer>()!;
        base.OnCreated();
    }

    /// <summary>
    /// When inverted, switching on compares true with false and stores false.
    /// </summary>
    protected override void SetEnabled(bool isEnabled) => _data.SetValue(isEnabled == _isOnEqualTrue);
}
