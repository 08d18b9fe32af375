/*
 * Runs up to two looping tweens on a point light while the component is enabled, one for the
 * intensity and one for the outer radius, and kills both when it is disabled. Each pair of limits
 * decides separately whether its tween starts: nearly equal limits leave that property as it is.
 * OnCreated has to find the light before either start method is called.
 */
using Tools;

namespace RenderingTools;

/// <summary>Lets a light flicker: its intensity, its radius or both go back and forth.</summary>
public sealed class Light2DIntensityOscillator : Component
{
    [Authored] private Easing _ease;
    /// <summary>The time from one extreme to the other.</summary>
    [Authored] private float _oscillationPeriodSec = 1;
    [Authored] private float _minIntensity;
    [Authored] private float _maxIntensity = 1;
    [Authored] private float _minRadius;
    [Authored] private float _maxRadius = 1;

    private PointLight _light = null!;
    private Tween? _intensityTween;
    private Tween? _radiusTween;

    public void StartIntensityAnimation()
    {
        if (!IsImpactingIntensity())
            return;

        // Starting at the minimum makes the loop swing between both limits; with a period of 1, a
        // full cycle there and back takes 2 seconds.
        _light.Intensity = _minIntensity;
        _intensityTween = _light.DOIntensity(_maxIntensity, _oscillationPeriodSec).Ease(_ease).LoopBackAndForth();
    }

    public void StartRadiusAnimation()
    {
        if (!IsImpactingRadius())
            return;

        _light.OuterRadius = _minRadius;
        _radiusTween = _light.DoOuterRadius(_maxRadius, _oscillationPeriodSec).Ease(_ease).LoopBackAndForth();
    }

    public void StopAnimation(Tween? tween) => tween?.Kill();

    public bool IsImpactingIntensity() => !_minIntensity.IsAlmostEqualTo(_maxIntensity);

    public bool IsImpactingRadius() => !_minRadius.IsAlmostEqualTo(_maxRadius);

    protected override void OnCreated() => _light = this.Get<PointLight>()!;

    protected override void OnEnabled()
    {
        StartIntensityAnimation();
        StartRadiusAnimation();
    }

    protected override void OnDisabled()
    {
        StopAnimation(_intensityTween);
        StopAnimation(_radiusTween);
    }
}
