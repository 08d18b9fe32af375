/*
 * Holds the player's speed factors, which VirtualMouseSpeedModifier applies, and the cursor size,
 * which CustomCursor multiplies by its own default scale.
 */
using Tools;

namespace InputTools;

public sealed class VirtualMouseOptions : LazySingleton<VirtualMouseOptions>
{
    public readonly FloatOption CursorSpeedMultiplier = new("virtualMouseSpeedFactor", 1);
    public readonly FloatOption ScrollSpeedMultiplier = new("virtualMouseScrollSpeedFactor", 0.8f);
    public readonly FloatOption CursorScaleSize = new("cursorScaleSize", 1, true);
}
