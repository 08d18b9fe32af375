/*
 * Connects each slider to one virtual mouse setting by passing that option from
 * VirtualMouseOptions.Instance to the base constructor.
 */
using UITools;

namespace InputTools;

public sealed class VirtualMouseCursorSizeOptionSlider() : OptionSlider(VirtualMouseOptions.Instance.CursorScaleSize);

public sealed class VirtualMouseCursorSpeedOptionSlider() : OptionSlider(VirtualMouseOptions.Instance.CursorSpeedMultiplier);

public sealed class VirtualMouseScrollSpeedOptionSlider() : OptionSlider(VirtualMouseOptions.Instance.ScrollSpeedMultiplier);
