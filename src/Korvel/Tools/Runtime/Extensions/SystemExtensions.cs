namespace Tools;

public static class SystemExtensions
{
    /// <summary>Just above 0.0001, so that numbers which differ by that much still count as equal after rounding.</summary>
    private const float Tolerance = 0.000101f;

    public static bool IsAlmostEqualTo(this float value, float other) => Math.Abs(value - other) <= Tolerance;

    public static bool IsAlmostZero(this float value) => value.IsAlmostEqualTo(0);

    public static string GetFunctionName(this Delegate action) => action.Method.Name;

    public static TimeSpan Multiply(TimeSpan timeSpan, int multiplier) => new(timeSpan.Ticks * multiplier);

    /// <summary>Truncates to a whole tick, whereas <see cref="TimeSpan.Multiply"/> rounds.</summary>
    public static TimeSpan Multiply(TimeSpan timeSpan, double multiplier) => new((long)(timeSpan.Ticks * multiplier));
}
