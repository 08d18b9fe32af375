namespace Engine2D;

/// <summary>
/// The settings of a particle effect: dust behind a runner, petals in the wind, sparks round a prize. All lengths are art pixels,
/// so that an effect looks the same in the world and in the interface. Each particle's life, speed and direction are random
/// within the given ranges.
/// </summary>
public sealed class ParticleEffect : DataAsset
{
    [Authored] private Sprite[][] _kinds = [];
    [Authored] private float _pace;
    [Authored] private int _burst;
    [Authored] private float _rate;
    [Authored] private float _duration;
    [Authored] private Vector2 _life = new(0.5f, 1);
    [Authored] private Vector2 _speed = new(16, 32);
    [Authored] private Vector2 _direction = new(0, 360);
    [Authored] private Vector2 _pull;
    [Authored] private Vector2 _size;

    /// <summary>The number of particles emitted at the start.</summary>
    internal int Burst => _burst;

    /// <summary>Particles emitted per second after the burst.</summary>
    internal float Rate => _rate;

    /// <summary>Seconds of emission; 0 means until it is stopped.</summary>
    internal float Duration => _duration;

    /// <summary>The acceleration in pixels per second squared, such as gravity or wind.</summary>
    internal Vector2 Pull => _pull;

    internal Particle Create(Color color)
    {
        var angle = Draw(_direction) * MathF.PI / 180;
        return new Particle
        {
            Position = new Vector2(Chance.Between(-0.5f, 0.5f), Chance.Between(-0.5f, 0.5f)) * _size,
            Speed = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * Draw(_speed),
            Life = Draw(_life),
            Kind = Chance.Source.Next(_kinds.Length),
            Color = color,
        };
    }

    /// <summary>
    /// A particle's current sprite. It cycles through the sprites of its kind at the authored pace, or once over its life if that
    /// is 0.
    /// </summary>
    internal Sprite SpriteOf(in Particle particle)
    {
        var sprites = _kinds[particle.Kind];
        var turn = _pace > 0 ? particle.Age * _pace : particle.Age / particle.Life * sprites.Length;
        return sprites[(int)turn % sprites.Length];
    }

    protected override void OnLoaded()
    {
        if (_kinds.Length == 0 || _kinds.Any(sprites => sprites.Length == 0))
            throw new ContentException($"The effect \"{Id}\" needs \"kinds\", each a list of sprites.");
    }

    private static float Draw(Vector2 range) => Chance.Between(range.X, range.Y);
}

internal struct Particle
{
    public Vector2 Position;
    public Vector2 Speed;
    public float Age;
    public float Life;
    public int Kind;
    public Color Color;
}
