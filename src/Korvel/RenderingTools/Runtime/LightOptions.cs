using Tools;

namespace RenderingTools;

/// <summary>The player's option that turns lighting on or off.</summary>
public sealed class LightOptions : LazySingleton<LightOptions>
{
    public readonly BoolOption LightsEnabled = new("lightEnabled", true);
}
