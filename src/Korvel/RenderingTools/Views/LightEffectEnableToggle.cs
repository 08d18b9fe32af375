/*
 * Lets the player change the shared lights option through a toggle.
 */
using UITools;

namespace RenderingTools.Views;

public sealed class LightEffectEnableToggle() : OptionToggle(LightOptions.Instance.LightsEnabled);
