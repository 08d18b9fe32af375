using RPG2D;
using UIFlow;

/// <summary>Carries the bags round that the map has put on it. It waits for a player who could take one.</summary>
public sealed class BaggageBelt : Component
{
    /// <summary>Pixels: the way of the bags' feet from the lower left corner of the belt, a lane to and fro with half a circle at each end.</summary>
    private const float Left = 14, Right = 146, Lower = 16, Upper = 47;
    private const float Bend = (Upper - Lower) / 2, Lane = Right - Left - 2 * Bend, HalfCircle = MathF.PI * Bend, Round = 2 * (Lane + HalfCircle);

    /// <summary>Pixels, by which the picture of the belt moves on from one sprite to the next.</summary>
    private const float Tread = 2;

    [Authored] private Sprite[] _sprites = [];
    [Authored] private UIScreenStack _stack = null!;
    /// <summary>Pixels a second.</summary>
    [Authored] private float _speed = 16;

    private readonly List<Bag> _bags = [];
    private SpriteRenderer _belt = null!;
    private float _way;
    private bool _waits;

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
            }

        Scenes.Find<Interactor>()?.Target
            .Subscribe(target => _waits = target is BaseInteractable thing and not VocabularyInteractable && Carries(thing.Object))
            .AddTo(this);
    }

    /// <summary>After the map has shown the belt as it would always run.</summary>
    protected override void OnLateUpdate()
    {
        if (!_waits && _stack.IsEmpty())
            _way += _speed * Time.Delta;

        _belt.Sprite = _sprites[(int)(_way / Tread) % _sprites.Length];
        foreach (var bag in _bags)
        {
            var moved = PlaceAt(bag.Way + _way) - PlaceAt(bag.Way);
            moved = new Vector2(MathF.Round(moved.X), MathF.Round(moved.Y)) / TileMap.CellSize;
            bag.Look.Transform.Position = bag.Start + moved;
            bag.Look.Raised = bag.Raised + moved.Y;
        }
    }

    private bool Carries(SceneObject thing) => _bags.Exists(bag => bag.Look.Object == thing) || (thing.Parent != null && Carries(thing.Parent));

    /// <summary>Clockwise from the beginning of the upper lane.</summary>
    private static Vector2 PlaceAt(float way)
    {
        way %= Round;
        var returns = way >= Round / 2;
        way -= returns ? Round / 2 : 0;
        var angle = MathF.Max(way - Lane, 0) / Bend;
        var place = new Vector2(MathF.Min(way, Lane) - Lane / 2 + Bend * MathF.Sin(angle), Bend * MathF.Cos(angle));
        return new Vector2((Left + Right) / 2, (Lower + Upper) / 2) + (returns ? -place : place);
    }

    /// <summary>How far along a bag lies.</summary>
    private static float FindWay(Vector2 foot) => Enumerable.Range(0, (int)Round).MinBy(way => Vector2.Distance(PlaceAt(way), foot));

    private sealed record Bag(SpriteRenderer Look, Vector2 Start, float Raised, float Way);
}
