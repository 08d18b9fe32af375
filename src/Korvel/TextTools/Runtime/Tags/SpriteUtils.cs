/*
 * Puts a sprite name, and optionally a colour as RRGGBB, into a tag without escaping it.
 */
namespace TextTools;

/// <summary>Builds the tags for inline sprites.</summary>
public static class SpriteUtils
{
    public static string GetSprite(string spriteName) => $"<sprite name=\"{spriteName}\">";

    public static string GetSprite(string spriteName, Color color) => $"<sprite name=\"{spriteName}\" color=#{color.ToHex()}>";
}
