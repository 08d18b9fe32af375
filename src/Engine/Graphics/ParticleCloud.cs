/*
 * Simulates particles in an unordered list and turns them into quads. Play starts emission,
 * Advance then moves, removes and emits particles once per step, and Fill writes the survivors to
 * a mesh. A particle stores only an index into its effect's sprites, so each call needs the effect
 * that created it.
 */
using System.Runtime.InteropServices;

namespace Engine2D;

/// <summary>The live particles of one effect. Positions are in art pixels, relative to the emitter.</summary>
internal sealed class ParticleCloud
{
    private readonly List<Particle> _particles = [];
    private float _playedFor;
    /// <summary>
    /// The fraction of a particle carried over to the next step.
    /// </summary>
    private float _owed;

    public bool IsPlaying { get; private set; }

    public bool IsEmpty => _particles.Count == 0;

    public void Play(ParticleEffect effect, Color color)
    {
        // Without a rate, only the burst appears and emission is over at once, though Advance
        // still moves those particles. Particles from an earlier Play are kept.
        IsPlaying = effect.Rate > 0;
        (_playedFor, _owed) = (0, 0);
        Add(effect, color, effect.Burst);
    }

    /// <summary>Stops emitting; existing particles continue.</summary>
    public void Stop() => IsPlaying = false;

    public void Clear()
    {
        IsPlaying = false;
        _particles.Clear();
    }

    public void Advance(ParticleEffect effect, Color color, float seconds)
    {
        // Runs backwards because a dead particle is overwritten by the last one, which has already
        // been advanced by then. Going forwards would skip the moved particle for this step.
        for (var i = _particles.Count - 1; i >= 0; i--)
        {
            ref var particle = ref CollectionsMarshal.AsSpan(_particles)[i];
            particle.Age += seconds;
            particle.Speed += effect.Pull * seconds;
            particle.Position += particle.Speed * seconds;
            if (particle.Age < particle.Life)
                continue;

            particle = _particles[^1];
            _particles.RemoveAt(_particles.Count - 1);
        }

        if (!IsPlaying)
            return;

        _playedFor += seconds;
        // A step that reaches the duration still emits its share below.
        IsPlaying = effect.Duration <= 0 || _playedFor < effect.Duration;
        _owed += effect.Rate * seconds;
        // At a rate of 10 and steps of 0.06 s, the first step owes 0.6 and emits nothing; the
        // second owes 1.2, emits one and keeps 0.2. New particles first move in the next step.
        Add(effect, color, (int)_owed);
        _owed -= (int)_owed;
    }

    /// <summary>Offsets the particles so that they stay in place when the emitter moves.</summary>
    public void LeaveBehind(Vector2 way)
    {
        foreach (ref var particle in CollectionsMarshal.AsSpan(_particles))
            particle.Position -= way;
    }

    /// <summary>Adds a quad for each particle; <paramref name="dot"/> is the size of one art pixel.</summary>
    public void Fill(Mesh mesh, ParticleEffect effect, float dot)
    {
        foreach (ref readonly var particle in CollectionsMarshal.AsSpan(_particles))
        {
            var sprite = effect.SpriteOf(in particle);
            // Puts the sprite's pivot on the particle's position. The corner is rounded before
            // scaling by the dot, to keep sprites on whole art pixels relative to the emitter.
            var corner = particle.Position - sprite.Size * sprite.Pivot;
            mesh.Use(sprite.Texture);
            mesh.AddQuad(
                new Area(new Vector2(View.Round(corner.X), View.Round(corner.Y)) * dot, sprite.Size * dot),
                sprite.UvAt(0, 0),
                sprite.UvAt(1, 1),
                particle.Color);
        }
    }

    private void Add(ParticleEffect effect, Color color, int count)
    {
        for (var i = 0; i < count; i++)
            _particles.Add(effect.Create(color));
    }
}
