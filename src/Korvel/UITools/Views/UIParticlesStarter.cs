/*
 * Finds the InterfaceParticles of its object on creation, then starts them from Play, directly or
 * through a timer whose subscription AddTo ties to this component.
 */
namespace UITools;

/// <summary>Plays the particles on its object, when enabled or on request.</summary>
public sealed class UIParticlesStarter : Component
{
    [Authored] private bool _autoStartOnEnable;
    [Authored] private float _autoStartDelay;

    private InterfaceParticles _particle = null!;

    /// <param name="delay">Seconds.</param>
    public void Play(float delay)
    {
        // Zero or a negative delay plays within this call, without a timer.
        if (delay > 0)
            After.Seconds(delay).Subscribe(_ => _particle.Play()).AddTo(this);
        else
            _particle.Play();
    }

    protected override void OnCreated() => _particle = this.Get<InterfaceParticles>()!;

    protected override void OnEnabled()
    {
        if (_autoStartOnEnable)
            Play(_autoStartDelay);
    }
}
