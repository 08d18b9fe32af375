namespace RenderingTools;

public static class Light2DExtensions
{
    public static Tween DOIntensity(this PointLight light, float endValue, float duration) => light.IntensityTo(endValue, duration);

    public static Tween DoOuterRadius(this PointLight light, float endValue, float duration) => light.OuterRadiusTo(endValue, duration);

    public static Sequence DORange(this PointLight light, float innerTarget, float outerTarget, float duration) => new Sequence()
        .Append(Tween.To(() => light.InnerRadius, radius => light.InnerRadius = radius, innerTarget, duration).AddTo(light))
        .Join(light.DoOuterRadius(outerTarget, duration));

    /// <summary>Pulses the light from 0 to <paramref name="intensity"/> and back, <paramref name="repeats"/> times at the given frequency.</summary>
    public static Tween DOFlash(this PointLight light, float frequency, float repeats, float intensity)
    {
        var (time, duration) = (0f, repeats / frequency);
        return Tween.To(() => time, now => light.Flash(time = now, frequency, intensity), duration, duration).AddTo(light);
    }

    /// <summary>Sets the intensity that a flashing light has at <paramref name="time"/> seconds.</summary>
    public static void Flash(this PointLight light, float time, float frequency, float intensity) =>
        light.Intensity = intensity * (1 - MathF.Cos(2 * MathF.PI * time * frequency)) / 2;
}
