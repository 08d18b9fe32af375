namespace Engine2D;

/// <summary>
/// Moves its object, stopping at solid colliders and sliding along them. It never pushes other bodies. Setting the object's
/// position teleports it without collision checks.
/// </summary>
public sealed class Body : Component
{
    [Authored] private bool _isSimulated = true;
    [Authored] private LayerMask _meets = LayerMask.Everything;
    [Authored] private bool _glides;

    /// <summary>Smaller moves are ignored, so that pressing against a wall doesn't jitter.</summary>
    private const float Stillness = 0.0001f;

    private Vector2? _step;

    /// <summary>The local positions at the start and end of the last step, and the one last written to the transform.</summary>
    private Vector2 _from, _to, _shown;

    /// <summary>True to interpolate the displayed position between physics steps, so that movement is smooth at any frame rate.</summary>
    public bool Glides => _glides;

    /// <summary>In units per second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>While false the body ignores moves and follows its parent, and its colliders are out of the world.</summary>
    public bool IsSimulated
    {
        get => _isSimulated;
        set
        {
            if (_isSimulated == value)
                return;

            _isSimulated = value;
            _step = null;
            DisplaceColliders();
        }
    }

    /// <summary>The layers that this body collides with. It passes through all others, and neither side gets contact events.</summary>
    public LayerMask Meets
    {
        get => _meets;
        set
        {
            _meets = value;
            DisplaceColliders();
        }
    }

    /// <summary>The simulated position, which the interpolated transform may not show yet.</summary>
    public Vector2 Position => _glides && !WasPut ? Transform.Parent?.ToWorld(_to) ?? _to : Transform.Position;

    internal List<Collider> Colliders { get; } = [];

    /// <summary>True if other code has moved the transform since the body last did.</summary>
    private bool WasPut => Transform.LocalPosition != _shown;

    /// <summary>Goes to the point in the next physics step, as far as nothing solid is in the way.</summary>
    public void MoveTo(Vector2 point)
    {
        if (!float.IsFinite(point.X) || !float.IsFinite(point.Y))
            throw new ArgumentException($"\"{Object.Path()}\" can't move to {point}.", nameof(point));

        if (_isSimulated)
            _step = point - Position;
    }

    /// <summary>Before a step, moves the transform from the interpolated position to the simulated one.</summary>
    internal void Settle()
    {
        if (_glides)
            Show(1);
    }

    /// <summary>Shows an interpolated body at this fraction of its last step.</summary>
    internal void Glide(float share)
    {
        if (_glides)
            Show(share);
    }

    protected override void OnEnabled()
    {
        PhysicsWorld.Add(this);
        var below = Steps.Rent();
        Object.CollectComponents(below);
        foreach (var component in below)
            (component as Collider)?.Displace();
        Steps.Return(below);
    }

    protected override void OnDisabled()
    {
        _step = null;
        PhysicsWorld.Remove(this);
        DisplaceColliders();
    }

    /// <summary>Moves by the requested step or the velocity, as far as obstacles allow.</summary>
    internal void Advance(float seconds)
    {
        var wish = _step ?? Velocity * seconds;
        _step = null;
        _from = _to = _shown = Transform.LocalPosition;
        if (!_isSimulated || wish == Vector2.Zero)
            return;

        var way = Sliding.Slide(this, wish);
        if (way.LengthSquared() <= Stillness * Stillness)
            return;

        Transform.Position += way;
        _to = _shown = Transform.LocalPosition;
    }

    private void Show(float share)
    {
        if (WasPut)
            _from = _to = Transform.LocalPosition;
        Transform.LocalPosition = _shown = share == 1 ? _to : Vector2.Lerp(_from, _to, share);
    }

    private void DisplaceColliders()
    {
        foreach (var collider in Colliders)
            collider.Displace();
    }
}
