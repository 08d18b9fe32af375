namespace Engine2D;

/// <summary>
/// The shape with which an object blocks or detects others. It belongs to the nearest <see cref="Engine2D.Body"/> on its object
/// or a parent; without one it is static and costs nothing until a body comes near.
/// </summary>
public abstract class Collider : Component
{
    [Authored] private bool _isTrigger;
    [Authored] private Vector2 _offset;

    private Piece[]? _pieces;
    private bool _isPlaced;

    /// <summary>True if it only detects overlaps and blocks nothing.</summary>
    public bool IsTrigger
    {
        get => _isTrigger;
        set
        {
            if (_isTrigger == value)
                return;

            _isTrigger = value;
            Displace();
        }
    }

    /// <summary>The centre of the shape in local coordinates.</summary>
    public Vector2 Offset
    {
        get => _offset;
        set => Reshape(ref _offset, value);
    }

    /// <summary>The body that owns the collider; null for a static one.</summary>
    public Body? Body { get; private set; }

    /// <summary>The axis-aligned bounding box in world coordinates.</summary>
    public Area Bounds
    {
        get
        {
            var pieces = PlacedPieces;
            var (min, max) = (pieces[0].Min, pieces[0].Max);
            foreach (var piece in pieces)
                (min, max) = (Vector2.Min(min, piece.Min), Vector2.Max(max, piece.Max));
            return Area.Between(min, max);
        }
    }

    /// <summary>A new id each time the collider is added to the physics world; 0 while it is not in it.</summary>
    internal int Appearance { get; private set; }

    internal int CheckedInStep { get; set; }

    internal ReadOnlySpan<Piece> Pieces => _pieces ??= Shape();

    private ReadOnlySpan<Piece> PlacedPieces
    {
        get
        {
            if (IsRunning)
                PhysicsWorld.Refresh();
            else
                Place();
            return Pieces;
        }
    }

    /// <summary>The closest point of the shape; a point inside is returned unchanged.</summary>
    public Vector2 ClosestPoint(Vector2 point)
    {
        var (closest, shortest) = (point, float.MaxValue);
        foreach (var piece in PlacedPieces)
        {
            var distance = Outline.Distance(piece.Corners, point, out var normal) - piece.Radius;
            if (distance < shortest)
                (closest, shortest) = (point - normal * Math.Max(distance, 0), distance);
        }

        return closest;
    }

    /// <summary>True when the point lies in the shape or on its edge.</summary>
    public bool Contains(Vector2 point) => ClosestPoint(point) == point;

    protected sealed override void OnEnabled()
    {
        Appearance = PhysicsWorld.NextAppearance();
        Transform.Moved += Displace;
        _isPlaced = true;
        Displace();
    }

    protected sealed override void OnDisabled()
    {
        Transform.Moved -= Displace;
        Appearance = 0;
        PhysicsWorld.Remove(this);
        Join(null);
    }

    /// <summary>True for colliders of different bodies, unless either body ignores the other's layer. Static colliders only meet bodies.</summary>
    internal bool CanMeet(Collider other) =>
        Body != other.Body
        && (Body == null || Body.Meets.Contains(other.Object.Layer))
        && (other.Body == null || other.Body.Meets.Contains(Object.Layer));

    /// <summary>Makes the convex pieces around the object's origin, corners counter-clockwise.</summary>
    private protected abstract Piece[] Shape();

    /// <summary>Sets a property of the shape, and rebuilds the shape if the value changed.</summary>
    private protected void Reshape<T>(ref T measure, T value) where T : IEquatable<T>
    {
        if (measure.Equals(value))
            return;

        measure = value;
        Reshape();
    }

    private protected void Reshape()
    {
        if (_pieces == null)
            return;

        PhysicsWorld.Remove(this);
        _pieces = null;
        Displace();
    }

    /// <summary>Marks the collider as moved, so that the physics world updates it before the next query or step.</summary>
    internal void Displace()
    {
        if (!_isPlaced || Appearance == 0)
            return;

        _isPlaced = false;
        PhysicsWorld.MarkDisplaced(this);
    }

    /// <summary>Updates the body and pieces from the scene; false if the collider is not in the physics world.</summary>
    internal bool Settle()
    {
        if (Appearance == 0)
            return false;

        Join(FindBody());
        Place();
        _isPlaced = true;
        return Body is null or { IsSimulated: true, IsRunning: true };
    }

    private void Place()
    {
        var matrix = Transform.Matrix;
        foreach (var piece in Pieces)
            piece.Place(matrix);
    }

    private Body? FindBody()
    {
        for (var above = Object; above != null; above = above.Parent)
        {
            var components = above.Components;
            for (var i = 0; i < components.Count; i++)
                if (components[i] is Body body)
                    return body;
        }

        return null;
    }

    private void Join(Body? body)
    {
        if (Body == body)
            return;

        Body?.Colliders.Remove(this);
        Body = body;
        Body?.Colliders.Add(this);
    }
}
