namespace Tools;

/// <summary>Plays the given particle effect, or that of its own object.</summary>
public sealed class ParticleSystemStarter : Component, ITriggerable
{
    [Authored] private Optional<ParticleSystem> _particleSystem;
    [Authored] private float _delaySec;

    public void Trigger(SceneObject? source = null)
    {
        if (_delaySec == 0)
            Play();
        else
            After.Seconds(_delaySec).Subscribe(_ => Play()).AddTo(this);
    }

    private void Play() => (_particleSystem.Enabled ? _particleSystem.Value : this.Get<ParticleSystem>())?.Play();
}
