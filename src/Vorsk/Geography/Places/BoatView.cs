using Tools2D;

/// <summary>Turns the boat to its direction of travel where the water is wide enough; elsewhere it moves sideways.</summary>
public sealed class BoatView : Component
{
    private const string Sheet = "garden/";

    /// <summary>From the player's seat in the middle to the companion's.</summary>
    private const float SeatDistance = 0.95f;

    /// <summary>Offsets from a sprite's lower edge to the player's seat, and from the hull's centre to its side and its end.</summary>
    private const float SideHeight = 0.45f, AlongHeight = 1.6f, HalfWidth = 0.4f, HalfLength = 1.45f;

    [Authored] private SpriteRenderer _hull = null!;
    /// <summary>The part of the hull that is drawn in front of the passengers.</summary>
    [Authored] private SpriteRenderer _front = null!;
    [Authored] private BoxCollider _keel = null!;
    [Authored] private Transform _companionSeat = null!;

    private readonly List<Collider> _found = [];
    private Sprite[] _sprites = [];
    private DirectionDataContainer _facing = null!;
    private Direction2D? _shown;

    /// <param name="side">The boat in its colour as seen from the side, such as "boat_red_right".</param>
    public void Paint(Sprite side) =>
        _sprites = [.. ((string[])["right", "right_front", "down", "down_front"]).Select(view => Assets.Load<Sprite>(Sheet + side.Name[..^"right".Length] + view))];

    protected override void OnStarted()
    {
        _facing = this.Get<DirectionDataContainer>()!;
        // A boat placed in a narrow channel is aligned with it.
        Show(HasRoom(Vector2.UnitX) || !HasRoom(Vector2.UnitY) ? Direction2D.Right : Direction2D.Down);
    }

    protected override void OnUpdate()
    {
        var wanted = _facing.CurrentDirection;
        if (wanted != _shown && (wanted == _shown?.GetOpposite() || HasRoom(wanted.ToVector2())))
            Show(wanted);
    }

    private bool HasRoom(Vector2 axis)
    {
        for (var step = -2; step <= 2; step++)
        {
            PhysicsWorld.FindInCircle(Transform.Position + axis * (step * (HalfLength - HalfWidth) / 2), HalfWidth - 0.02f, _keel.GetAbove<Body>()!.Meets, _found);
            foreach (var collider in _found)
                if (!collider.IsTrigger && collider != _keel)
                    return false;
        }

        return true;
    }

    private void Show(Direction2D direction)
    {
        _shown = direction;
        var isAlong = direction is Direction2D.Up or Direction2D.Down;
        var (height, depth) = isAlong ? (AlongHeight, SeatDistance + 0.2f) : (SideHeight, 0.2f);
        Place(_hull, _sprites[isAlong ? 2 : 0], depth);
        Place(_front, _sprites[isAlong ? 3 : 1], -depth);
        _keel.Size = isAlong ? new Vector2(HalfWidth, HalfLength) * 2 : new Vector2(HalfLength, HalfWidth) * 2;
        _companionSeat.LocalPosition = -direction.ToVector2() * SeatDistance;

        // The hull is sorted behind both seats and its front part in front of them.
        void Place(SpriteRenderer part, Sprite sprite, float sortedAt)
        {
            (part.Sprite, part.FlipX, part.Raised) = (sprite, direction == Direction2D.Left, -height - sortedAt);
            part.Transform.LocalPosition = new Vector2(0, -height);
        }
    }
}
