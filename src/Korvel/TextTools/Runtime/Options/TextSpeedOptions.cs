/*
 * Keeps the chosen text speed as an integer option and reads its multiplier from a table.
 */
using Tools;

namespace TextTools;

public sealed class TextSpeedOptions : LazySingleton<TextSpeedOptions>
{
    public enum Speed
    {
        Slow = 0,
        Medium = 1,
        Fast = 2,
    }

    /// <summary>
    /// Indexed by the values of Speed, so Fast, 2, gives 3; each defined speed needs an entry.
    /// </summary>
    private static readonly float[] Multipliers = [0.75f, 1.5f, 3];

    public readonly IntOption TextSpeed = new("textSpeedOption", (int)Speed.Medium);

    public float TextSpeedMultiplier => GetMultiplier((Speed)TextSpeed.Value);

    /// <summary>1 for an undefined speed.</summary>
    public static float GetMultiplier(Speed speed) => Enum.IsDefined(speed) ? Multipliers[(int)speed] : 1;
}
