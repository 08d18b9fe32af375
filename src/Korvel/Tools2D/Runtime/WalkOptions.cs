/*
 * Holds the click-to-move switch and the walking speed, and turns the stored speed number into a
 * multiplier.
 */
using Tools;

namespace Tools2D;

/// <summary>The player's walking options.</summary>
public sealed class WalkOptions : LazySingleton<WalkOptions>
{
    /// <summary>Save slots contain these numbers.</summary>
    public enum Speed
    {
        Slow = 0,
        Medium = 1,
        Fast = 2,
    }

    public readonly BoolOption ClickToMoveEnabled = new("clickToMoveOption", false);

    /// <summary>A <see cref="Speed"/>.</summary>
    public readonly IntOption WalkSpeed = new("walkSpeed", (int)Speed.Slow);

    public float WalkSpeedMultiplier => GetWalkSpeedMultiplier((Speed)WalkSpeed.Property.Value);

    /// <summary>
    /// Slow and any number without a name, such as 7, give 1, so an unknown stored value still
    /// yields a usable speed.
    /// </summary>
    public static float GetWalkSpeedMultiplier(Speed speed) => speed switch
    {
        Speed.Fast => 1.75f,
        Speed.Medium => 1.5f,
        _ => 1,
    };
}
