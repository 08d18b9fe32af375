/*
 * Follows the two speed options and sets the mouse's speeds again once a changed value has
 * settled.
 */
namespace InputTools;

/// <summary>Multiplies the speeds of the virtual mouse by the player's options.</summary>
public sealed class VirtualMouseSpeedModifier : Component
{
    private const double QuietSeconds = 0.2;

    protected override void OnStarted()
    {
        var (mouse, options) = (this.Get<VirtualMouse>()!, VirtualMouseOptions.Instance);
        // Kept as fixed bases so that factors do not pile up: from 100, a factor of 2 gives 200,
        // and a later 1.5 gives 150, not 300.
        var (cursorSpeed, scrollSpeed) = (mouse.CursorSpeed, mouse.ScrollSpeed);
        options.CursorSpeedMultiplier.Property.Quiet(QuietSeconds).Subscribe(factor => mouse.CursorSpeed = cursorSpeed * factor).AddTo(this);
        options.ScrollSpeedMultiplier.Property.Quiet(QuietSeconds).Subscribe(factor => mouse.ScrollSpeed = scrollSpeed * factor).AddTo(this);
    }
}
