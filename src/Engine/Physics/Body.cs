namespace Engine2D;

/// <summary>
/// Moves its object: it stops at solid colliders, slides along them and pushes nobody. Setting the object's
/// position puts it there without asking.
/// </summary>
public sealed class Body : Component
{
    [Authored] private bool _isSimulated = true;
    [Authored] private LayerMask _meets = LayerMask.Everything;
    [Authored] private bool _glides;

    /// <summary>A body that would move less than this stays where it is, so that pressing against a wall never trembles.</summary>
    private const float Stillness = 0.0001f;

    private Vector2? _step;

    /// <summary>Where the last step began and ended, beside the parent, and where the object was last put.</summary>
    private Vector2 _from, _to, _shown;

    /// <summary>
    /// The display shows more pictures, or fewer, than the world takes steps. A body that glides is shown on its way between
    /// its last two places, so that it never stutters.
    /// </summary>
    public bool Glides => _glides;

    /// <summary>Units per second that the body goes on its own.</summary>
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

    /// <summary>The layers that exist for this body. It passes through all others, and neither side hears of it.</summary>
    public LayerMask Meets
    {
        get => _meets;
        set
        {
            _meets = value;
            DisplaceColliders();
        }
    }

    /// <summary>Where the body has got to, which its object may not show yet.</summary>
    public Vector2 Position => _glides && !WasPut ? Transform.Parent?.ToWorld(_to) ?? _to : Transform.Position;

    internal List<Collider> Colliders { get; } = [];

    /// <summary>True when somebody else has put the object somewhere since the body did.</summary>
    private bool WasPut => Transform.LocalPosition != _shown;

    /// <summary>Goes to the point in the next physics step, as far as nothing solid is in the way.</summary>
    public void MoveTo(Vector2 point)
    {
        if (!float.IsFinite(point.X) || !float.IsFinite(point.Y))
            throw new ArgumentException($"\"{Object.Path()}\" can't move to {point}.", nameof(point));

        if (_isSimulated)
            _step = point - Position;
    }

    /// <summary>Before a step, the object returns from where it is shown to where it is.</summary>
    internal void Settle()
    {
        if (_glides)
            Show(1);
    }

    /// <summary>Shows a body that glides after that share of its last step.</summary>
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

    /// <summary>Goes as far as the wish of this step, and what is in the way, allow.</summary>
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
