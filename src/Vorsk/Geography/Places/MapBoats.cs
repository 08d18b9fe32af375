using Carriers;
using Tools2D;

/// <summary>
/// Creates a boat at the spot of class "boat" and a landing at each "landing" area. The player boards with the spot's companion.
/// A boat that is "hired" can't be boarded by hand until a dialogue has put the player into it.
/// </summary>
public sealed class MapBoats : Component
{
    /// <summary>The offset from the landing's mark to the companion.</summary>
    private static readonly Vector2 Beside = new(0.7f, 0.05f);

    [Authored] private Template _boat = null!;
    [Authored] private Template _landing = null!;

    private CarrierInteractable? _boarding;

    protected override void OnCreated()
    {
        var map = Scenes.Find<SceneMap>()!;
        if (map.Map.OfKind("boat").FirstOrDefault() is not { } spot)
            return;

        var picture = map.ObjectOf(spot) ?? throw spot.Error("A boat is a picture of the sheet \"garden\".");
        var boat = _boat.Copy(Object);
        boat.Transform.Position = spot.Area.Center;
        boat.Get<PassengerCarrier>()!.Key = map.Map.Path["Maps/".Length..];
        boat.Get<BoatView>()!.Paint(picture.Get<SpriteRenderer>()!.Sprite!);
        picture.SetActive(false);

        PotentialPassenger[] passengers =
        [
            Scenes.FindTagged("Player")!.Get<PotentialPassenger>()!,
            Scenes.FindNamed(spot.Properties["companion"] ?? "pombel")?.Get<PotentialPassenger>() ?? throw spot.Error("The companion is not in this scene."),
        ];
        _boarding = boat.GetBelow<CarrierInteractable>(includeInactive: true)!;
        _boarding.SetPassengers(passengers);
        if (spot.Properties.IsTrue("hired"))
        {
            AllowBoarding(false);
            boat.Get<PassengerCarrier>()!.PlayerAboard.Where(static isAboard => isAboard).Take(1).Subscribe(AllowBoarding).AddTo(this);
        }

        foreach (var landing in map.Map.OfKind("landing"))
            AddLanding(landing, passengers);
    }

    /// <summary>If the player starts on an island, moves the boat to that island's landing.</summary>
    protected override void OnStarted() => After.Frames(1).Subscribe(_ =>
    {
        var (map, player) = (Scenes.Find<SceneMap>()!.Map, Scenes.FindTagged("Player"));
        if (_boarding?.GetAbove<PassengerCarrier>() is { } boat && !boat.ContainsPlayer()
            && map.OfKind("island").FirstOrDefault(island => island.Area.Contains(player!.Transform.Position)) is { } home)
        {
            boat.Transform.Position = map.OfKind("landing").First(landing => landing.Name == home.Name).Position;
            AllowBoarding(true);
        }
    }).AddTo(this);

    private void AllowBoarding(bool isAllowed) => _boarding!.Get<Collider>()!.Enabled = isAllowed;

    private void AddLanding(MapObject area, PotentialPassenger[] passengers)
    {
        var ashore = Scenes.FindNamed("mark/" + area.Name) ?? throw area.Error("A landing needs a mark of its name, where the passengers stand ashore.");
        var landing = _landing.Copy(Object);
        landing.Transform.Position = area.Position;
        area.AddCollider(landing);
        var facing = ashore.Transform.Position.Y > area.Position.Y ? Direction2D.Up : Direction2D.Down;
        landing.Get<PassengerDisembarkationSpot>()!.SetPassengers([new(passengers[0], ashore, Vector2.Zero, facing), new(passengers[1], ashore, Beside, Direction2D.Down)]);
    }
}
