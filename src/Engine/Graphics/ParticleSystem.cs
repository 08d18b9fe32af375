namespace Engine2D;

/// <summary>Plays an effect in the world. Emitted particles don't move with the object.</summary>
public sealed class ParticleSystem : MeshRenderer
{
    [Authored] private ParticleEffect _effect = null!;
    [Authored] private Color _startColor = Color.White;
    [Authored] private bool _playsWhenEnabled;

    private readonly ParticleCloud _cloud = new();
    private Vector2 _place;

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
        _place = Transform.Position;
        _cloud.Play(_effect, _startColor);
        SetDirty();
    }

    /// <summary>Stops emitting; existing particles continue.</summary>
    public void Stop() => _cloud.Stop();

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

        var way = Transform.FromWorld(Transform.Position) - Transform.FromWorld(_place);
        _place = Transform.Position;
        _cloud.LeaveBehind(way * Camera.PixelsPerUnit);
        _cloud.Advance(_effect, _startColor, Time.Delta);
        SetDirty();
    }

    protected override void BuildMesh(Mesh mesh) => _cloud.Fill(mesh, _effect, 1f / Camera.PixelsPerUnit);
}
