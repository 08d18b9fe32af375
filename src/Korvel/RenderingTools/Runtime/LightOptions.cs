using Tools;

namespace RenderingTools;

/// <summary>Whether the player wants scenes to be lit.</summary>
public sealed class LightOptions : LazySingleton<LightOptions>
{
    public readonly BoolOption LightsEnabled = new("lightEnabled", true);
}
