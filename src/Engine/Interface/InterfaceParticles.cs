namespace Engine2D;

/// <summary>Plays a particle effect in the interface, at the centre of its rectangle.</summary>
public sealed class InterfaceParticles : Graphic
{
    [Authored] private ParticleEffect _effect = null!;
    [Authored] private Color _startColor = Color.White;
    [Authored] private bool _playsWhenEnabled;

    private readonly ParticleCloud _cloud = new();

    /// <summary>True while new particles appear.</summary>
    public bool IsPlaying => _cloud.IsPlaying;

    /// <summary>The colour of particles that appear from now on.</summary>
    public Color StartColor
    {
        get => _startColor;
        set => _startColor = value;
    }

    public void Play()
    {
        _cloud.Play(_effect, _startColor);
        SetDirty();
    }

    /// <summary>Stops emitting; existing particles continue.</summary>
    public void Stop() => _cloud.Stop();

    /// <summary>Particles never block the pointer.</summary>
    public override bool IsHit(Vector2 localPoint) => false;

    protected override void OnEnabled()
    {
        if (_playsWhenEnabled)
            Play();
    }

    protected override void OnDisabled() => _cloud.Clear();

    protected override void OnLateUpdate()
    {
        if (_cloud is { IsPlaying: false, IsEmpty: true })
            return;

        _cloud.Advance(_effect, _startColor, Time.Delta);
        SetDirty();
    }

    protected override void BuildMesh(Mesh mesh)
    {
        var first = mesh.VertexCount;
        _cloud.Fill(mesh, _effect, Image.DotSize);
        foreach (ref var vertex in mesh.Vertices[first..])
        {
            vertex.Position += Rect.Area.Center;
            vertex.Color = Shading.Multiply(vertex.Color, Color);
        }
    }
}
