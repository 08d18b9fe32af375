using System.Numerics;

namespace Engine2D;

/// <summary>
/// Where an object is, relative to its parent and in the world. Units are 16 pixels of art in the world and
/// interface pixels on a canvas; y points up, and depth grows away from the camera.
/// </summary>
public class Transform
{
    private Vector2 _localPosition;
    private Vector2 _localScale = Vector2.One;
    private float _localRotation;
    private float _localDepth;
    private Matrix3x2 _matrix = Matrix3x2.Identity;
    private bool _stale = true;

    internal Transform(SceneObject sceneObject) => Object = sceneObject;

    public SceneObject Object { get; }

    public Transform? Parent => Object.Parent?.Transform;

    /// <summary>Incremented whenever the world placement may have changed.</summary>
    public int Version { get; private set; }

    /// <summary>Raised when the placement may have changed, and then not again until it has been read.</summary>
    internal event Action? Moved;

    public virtual Vector2 LocalPosition
    {
        get => _localPosition;
        set
        {
            if (_localPosition == value)
                return;

            _localPosition = value;
            Invalidate();
        }
    }

    public Vector2 Position
    {
        get => new(Matrix.M31, Matrix.M32);
        set => LocalPosition = Parent?.FromWorld(value) ?? value;
    }

    public Vector2 LocalScale
    {
        get => _localScale;
        set
        {
            if (_localScale == value)
                return;

            _localScale = value;
            Invalidate();
        }
    }

    /// <summary>Degrees, counter-clockwise.</summary>
    public float LocalRotation
    {
        get => _localRotation;
        set
        {
            if (_localRotation == value)
                return;

            _localRotation = value;
            Invalidate();
        }
    }

    public float Rotation
    {
        get => _localRotation + (Parent?.Rotation ?? 0);
        set => LocalRotation = value - (Parent?.Rotation ?? 0);
    }

    public float LocalDepth
    {
        get => _localDepth;
        set
        {
            if (_localDepth == value)
                return;

            _localDepth = value;
            Invalidate();
        }
    }

    public float Depth
    {
        get => _localDepth + (Parent?.Depth ?? 0);
        set => LocalDepth = value - (Parent?.Depth ?? 0);
    }

    /// <summary>The product of its own local scale and those of all ancestors; rotations are ignored.</summary>
    public Vector2 Scale => Parent is { } parent ? _localScale * parent.Scale : _localScale;

    /// <summary>The local-to-world matrix.</summary>
    public Matrix3x2 Matrix
    {
        get
        {
            if (!_stale)
                return _matrix;

            var position = LocalPosition;
            _matrix = _localRotation == 0
                ? new Matrix3x2(_localScale.X, 0, 0, _localScale.Y, position.X, position.Y)
                : Matrix3x2.CreateScale(_localScale.X, _localScale.Y)
                    * Matrix3x2.CreateRotation(_localRotation * MathF.PI / 180)
                    * Matrix3x2.CreateTranslation(position.X, position.Y);
            if (Parent is { } parent)
                _matrix *= parent.Matrix;
            _stale = false;
            return _matrix;
        }
    }

    public Vector2 ToWorld(Vector2 localPoint) => Apply(Matrix, localPoint);

    /// <summary>Converts a world point to local coordinates; zero if the object's scale is zero.</summary>
    public Vector2 FromWorld(Vector2 worldPoint) =>
        Matrix3x2.Invert(Matrix, out var inverse) ? Apply(inverse, worldPoint) : Vector2.Zero;

    internal static Vector2 Apply(in Matrix3x2 matrix, Vector2 point) => new(
        point.X * matrix.M11 + point.Y * matrix.M21 + matrix.M31,
        point.X * matrix.M12 + point.Y * matrix.M22 + matrix.M32);

    internal void Reparent(bool keepWorldPlacement, Action move)
    {
        var (position, depth, rotation, scale) = (Position, Depth, Rotation, Scale);
        move();
        Invalidate();
        if (!keepWorldPlacement)
            return;

        var above = Parent?.Scale ?? Vector2.One;
        LocalScale = new Vector2(above.X == 0 ? scale.X : scale.X / above.X, above.Y == 0 ? scale.Y : scale.Y / above.Y);
        Rotation = rotation;
        Position = position;
        Depth = depth;
    }

    protected internal virtual void Invalidate()
    {
        Version++;
        if (_stale)
            return;

        _stale = true;
        Moved?.Invoke();
        var children = Object.Children;
        for (var i = 0; i < children.Count; i++)
            children[i].Transform.Invalidate();
    }
}
