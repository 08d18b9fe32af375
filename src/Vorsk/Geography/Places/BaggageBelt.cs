using RPG2D;
using UIFlow;

/// <summary>
/// Moves the map's bags round the belt. While a bag can be taken, the belt waits until the player has interacted with one, then runs one
/// more round.
/// </summary>
public sealed class BaggageBelt : Component
{
    /// <summary>The path of the bags in pixels from the belt's lower left corner: two straight lanes joined by half circles.</summary>
    private const float Left = 14, Right = 146, Lower = 16, Upper = 47;
    private const float Bend = (Upper - Lower) / 2, Lane = Right - Left - 2 * Bend, HalfCircle = MathF.PI * Bend, Round = 2 * (Lane + HalfCircle);

    /// <summary>Pixels of belt movement between two sprites.</summary>
    private const float Tread = 2;

    [Authored] private Sprite[] _sprites = [];
    [Authored] private UIScreenStack _stack = null!;

    /// <summary>Pixels a second.</summary>
    [Authored] private float _speed = 16;

    private readonly List<Bag> _bags = [];
    private readonly List<BaseInteractable> _offers = [];
    private SpriteRenderer _belt = null!;
    private Interactor? _player;
    private float _way;

    /// <summary>True until the player interacts with a bag, and again after each full round.</summary>
    private bool _isWaiting = true;

    protected override void OnStarted()
    {
        var map = Scenes.Find<SceneMap>()!;
        var belt = map.Map.Objects.First(thing => map.ObjectOf(thing)?.Get<SpriteRenderer>()?.Sprite is { } sprite && _sprites.Contains(sprite));
        _belt = map.ObjectOf(belt)!.Get<SpriteRenderer>()!;
        foreach (var thing in map.Map.Objects)
            if (thing.Properties["rides"] != null && map.ObjectOf(thing)?.Get<SpriteRenderer>() is { } look)
            {
                var foot = thing.Area.Min + new Vector2(thing.Area.Width / 2, 0);
                _bags.Add(new Bag(look, look.Transform.Position, look.Raised, FindWay((foot - belt.Area.Min) * TileMap.CellSize)));
                _offers.AddRange(look.GetAllBelow<BaseInteractable>(includeInactive: true).Where(static thing => thing is not VocabularyInteractable));
            }

        _player = Scenes.Find<Interactor>();
        _player?.OnInteractionStarted.Where(Carries).Subscribe(_ => _isWaiting = false).AddTo(this);
    }

    /// <summary>Runs late to override the sprite that the map's own animation sets.</summary>
    protected override void OnLateUpdate()
    {
        if (_stack.IsEmpty() && !Carries(_player?.Target.Value) && !(_isWaiting && OffersSomething()))
            Advance();

        _belt.Sprite = _sprites[(int)(_way / Tread) % _sprites.Length];
        foreach (var bag in _bags)
        {
            var moved = PlaceAt(bag.Way + _way) - PlaceAt(bag.Way);
            moved = new Vector2(MathF.Round(moved.X), MathF.Round(moved.Y)) / TileMap.CellSize;
            bag.Look.Transform.Position = bag.Start + moved;
            bag.Look.Raised = bag.Raised + moved.Y;
        }
    }

    private void Advance()
    {
        _way += _speed * Time.Delta;
        if (_way < Round)
            return;

        _way = 0;
        _isWaiting = true;
    }

    private bool Carries(IInteractable? thing) => thing is BaseInteractable offer && _offers.Contains(offer);

    private bool OffersSomething()
    {
        foreach (var offer in _offers)
            if (offer.Object.ActiveInHierarchy)
                return true;

        return false;
    }

    /// <summary>The position at a distance along the path, clockwise from the start of the upper lane.</summary>
    private static Vector2 PlaceAt(float way)
    {
        way %= Round;
        var returns = way >= Round / 2;
        way -= returns ? Round / 2 : 0;
        var angle = MathF.Max(way - Lane, 0) / Bend;
        var place = new Vector2(MathF.Min(way, Lane) - Lane / 2 + Bend * MathF.Sin(angle), Bend * MathF.Cos(angle));
        return new Vector2((Left + Right) / 2, (Lower + Upper) / 2) + (returns ? -place : place);
    }

    /// <summary>The distance along the path of the point closest to a bag's foot.</summary>
    private static float FindWay(Vector2 foot) => Enumerable.Range(0, (int)Round).MinBy(way => Vector2.Distance(PlaceAt(way), foot));

    private sealed record Bag(SpriteRenderer Look, Vector2 Start, float Raised, float Way);
}
