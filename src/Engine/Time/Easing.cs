/*
 * Maps normalised time to animation progress. Apply picks a base "in" curve, and Out and InOut
 * build the other variants from it by mirroring, so a new family needs only one function. Time is
 * not clamped here.
 */
namespace Engine2D;

/// <summary>The curve of an animation over time: "in" starts slowly, "out" ends slowly.</summary>
public enum Easing
{
    /// <summary>
    /// Has no case in Apply, so the default returns the time unchanged.
    /// </summary>
    Linear,
    InSine,
    OutSine,
    InOutSine,
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuint,
    OutQuint,
    InOutQuint,
    InExponential,
    OutExponential,
    InOutExponential,
    OutBounce,
}

public static class Easings
{
    /// <summary>The eased progress for a normalised time, both from 0 to 1.</summary>
    public static double Apply(this Easing easing, double time) => easing switch
    {
        Easing.InSine => Sine(time),
        Easing.OutSine => Out(Sine, time),
        Easing.InOutSine => InOut(Sine, time),
        Easing.InQuad => Quad(time),
        Easing.OutQuad => Out(Quad, time),
        Easing.InOutQuad => InOut(Quad, time),
        Easing.InCubic => Cubic(time),
        Easing.OutCubic => Out(Cubic, time),
        Easing.InOutCubic => InOut(Cubic, time),
        Easing.InQuint => Quint(time),
        Easing.OutQuint => Out(Quint, time),
        Easing.InOutQuint => InOut(Quint, time),
        Easing.InExponential => Exponential(time),
        Easing.OutExponential => Out(Exponential, time),
        Easing.InOutExponential => InOut(Exponential, time),
        Easing.OutBounce => Bounce(time),
        _ => time,
    };

    /// <summary>
    /// Turns the curve by half a turn: OutQuad at 0.25 gives 1 - 0.75² = 0.4375.
    /// </summary>
    private static double Out(Func<double, double> curve, double time) => 1 - curve(1 - time);

    /// <summary>
    /// Each half runs the curve at double speed and half height, meeting at 0.5: InOutQuad gives
    /// 0.125 at 0.25 and 0.875 at 0.75.
    /// </summary>
    private static double InOut(Func<double, double> curve, double time) =>
        time < 0.5 ? curve(2 * time) / 2 : 1 - curve(2 - 2 * time) / 2;

    private static double Sine(double time) => 1 - Math.Cos(time * Math.PI / 2);

    private static double Quad(double time) => time * time;

    private static double Cubic(double time) => time * time * time;

    private static double Quint(double time) => time * time * time * time * time;

    /// <summary>
    /// The power alone would give 2^-10, about 0.001, at time 0, so the start is set to exactly 0.
    /// </summary>
    private static double Exponential(double time) => time <= 0 ? 0 : Math.Pow(2, 10 * (time - 1));

    /// <summary>Reaches the end and bounces three times, each time lower.</summary>
    private static double Bounce(double time)
    {
        // Each case holds the lowest point of one parabola.
        var (middle, height) = time switch
        {
            < 4 / 11.0 => (0, 0),
            < 8 / 11.0 => (6 / 11.0, 0.75),
            < 10 / 11.0 => (9 / 11.0, 0.9375),
            _ => (10.5 / 11, 0.984375),
        };
        // 7.5625 is (11/4)², so neighbouring arcs meet at 1: at 8/11, 7.5625 * (2/11)² + 0.75 = 1.
        return 7.5625 * (time - middle) * (time - middle) + height;
    }
}
