/*
 * Rows passengers over water on different devices and checks who is aboard, where they stand and
 * what the carrier save holds. Each test begins a game, skips to a place, and then mixes errands
 * given to Run with direct calls of Board, RowTo and Land from the base class. Boat is null while
 * the player is on no carrier, so the tests take it as the sign of being aboard.
 */
using Carriers;
using RPG2D;
using Tools2D;

namespace Tests.JourneyTests;

public sealed class InABoat : Newcomer
{
    private static string? SavedBoat => Assets.Load<PassengerCarrierSavedDataHolder>("Saves/Carrier").CarrierKey;

    [Theory]
    [InlineData("kotohira", "ritsurin.day", "ogawa", "island", "keyboard")]
    [InlineData("kourakuen", "kourakuen.garden", "ogawa", "bridge", "mouse")]
    [InlineData("kurashiki", "kurashiki.canal", "pombel", "south", "gamepad")]
    public void Whoever_quits_aboard_comes_back_aboard_and_can_land(string place, string scene, string companion, string landing, string device)
    {
        BeginGame(device, "en");
        SkipTo(place);
        Run("reach " + scene);
        // The boat of ritsurin.day can't be boarded directly, because its collider is off until
        // the node ogawa.row has run. That node also puts the player aboard.
        if (scene == "ritsurin.day")
            Run("node ogawa.row");
        else
            Board();
        // The goal lies nine tenths of the way to the landing. With a landing 20 units off, that
        // is 18 units along the line, and rowing ends within 1.5 of it, so the game is quit on the
        // water.
        RowTo(Vector2.Lerp(Player.Transform.Position, Spot("landing/" + landing).Position, 0.9f), 1.5f);
        Seconds(0.5);
        var left = Boat!.Transform.Position;

        Run("restart");

        Assert.True(Boat != null, "The player is not aboard.");
        Assert.True(Vector2.Distance(left, Player.Transform.Position) < 0.1f, $"{Player.Transform.Position} is not {left}.");
        // The order counts: the player comes first, then the companion.
        Assert.Equal(["Player", companion], Boat.Passengers.Select(static passenger => passenger.Object.Name));

        Land(landing);
        Assert.Equal(Spot("mark/" + landing).Position, Player.Transform.Position);
        Assert.Equal("", SavedBoat);
        Assert.True(Player.Get<Collider>()!.Enabled && Scenes.FindNamed(companion)!.Get<Collider>()!.Enabled);
        // The second restart shows that going ashore was saved too, not only the state aboard.
        Run("restart");
        Assert.Null(Boat);
    }

    [Theory]
    [InlineData("kotohira", "ritsurin.day", "node ogawa.row")]
    [InlineData("kourakuen", "kourakuen.garden", "reach kourakuen.garden")]
    public void Nobody_is_left_on_an_island_without_the_boat(string place, string scene, string before)
    {
        BeginGame("keyboard", "en");
        SkipTo(place);
        // Landing leaves the player on the island without a carrier, so after the restart the
        // second row errand has to board again. It fails if the boat can't be reached from there.
        Run(before, $"row {scene} island", "restart", $"row {scene} bridge");
    }

    [Fact]
    public void A_hired_boat_is_out_of_reach_until_the_fare_is_paid()
    {
        BeginGame("keyboard", "en");
        SkipTo("kotohira");
        Run("reach ritsurin.day");
        Assert.False(Scenes.Find<CarrierInteractable>()!.Get<Collider>()!.Enabled);

        // The node puts the player aboard, so the row errand boards just once, between the island
        // and the bridge. This shows that the boat stays open to the player after the first trip.
        Run("node ogawa.row", "row ritsurin.day island bridge");
    }

    [Fact]
    public void Passengers_can_go_ashore_at_once_and_speak_in_open_water()
    {
        BeginGame("keyboard", "en");
        SkipTo("kurashiki");
        Board();
        Assert.NotNull(Scenes.Find<PassengerDisembarkButton>());
        // The boat stops within 1 unit of a point 8 units from the landing, so at least 7 units
        // away from it, where no button for going ashore may be offered.
        RowTo(Spot("landing/south").Position + new Vector2(8, 0), 1);

        Assert.Null(Scenes.Find<PassengerDisembarkButton>());
        Tap(Key.E);
        Seconds(0.5);
        Assert.Equal("pombel", NPCDialogueManager.Instance.CurrentNPC?.Key);
        Assert.NotNull(Boat);
        // The local position is relative to the boat, so zero means that speaking did not move the
        // player from their seat.
        Assert.Equal(Vector2.Zero, Player.Transform.LocalPosition);
    }

    [Fact]
    public void Whoever_travels_away_arrives_on_foot_and_comes_back_on_foot()
    {
        BeginGame("mouse", "en");
        SkipTo("kurashiki");
        Board();
        RowTo(Spot("landing/south").Position, 1);

        Assets.Load<UIFlow.UIScreen>("Screens/Map").Open();
        Seconds(1);
        Assets.Load<LocationDataReactiveDataHolder>("Travel/SelectedLocation").SetValue(Assets.Load<LocationData>("Story/Locations/roadToKurashiki"));
        Seconds(0.5);
        Press(Scenes.Find<TravelToLocationButton>()!.Button);
        Seconds(0.5);
        Press((Button)Widget("Confirm"));
        PlayUntil(() => Here == "roadToKurashiki_path" && HasTime(), "the journey");

        Assert.Equal("", SavedBoat);
        Run("reach kurashiki.canal");
        Assert.Null(Boat);
        Assert.True(Vector2.Distance(Spot("spawn/1").Position, Player.Transform.Position) < 1);
    }

    [Fact]
    public void Another_boat_takes_the_passengers_over_with_their_colliders_as_they_were()
    {
        BeginGame("keyboard", "en");
        SkipTo("kurashiki");
        var follower = Scenes.FindNamed("pombel")!.Get<TargetFollowWalkerAI>()!;
        follower.FollowTarget(Player);
        Board();
        var (first, second) = (Boat!, Assets.Load<Template>("World/Boat").Copy(Boat!.Object.Parent!).Get<PassengerCarrier>()!);
        second.Key = "second";
        second.Transform.Position = first.Transform.Position + new Vector2(5, 0);
        second.Get<BoatView>()!.Paint(Assets.Load<Sprite>("garden/boat_right"));
        // The spread copies the passengers now, before boarding the second boat empties the first
        // one's list.
        second.GetBelow<CarrierInteractable>()!.SetPassengers([.. first.Passengers.Cast<PotentialPassenger>()]);
        Frames(3);

        second.GetBelow<CarrierInteractable>()!.Boarding();
        Frames(3);
        Assert.Empty(first.Passengers);
        Assert.Equal("second", SavedBoat);
        Assert.False(follower.IsFollowing);

        Scenes.Find<PassengerDisembarkationSpot>()!.DisembarkAll(second);
        Assert.True(Player.Get<Collider>()!.Enabled && Player.Get<Body>()!.IsSimulated);
        Assert.True(follower.IsFollowing);
        // The follower had no collider in use while walking behind the player, and the player had
        // one. Each must get back the state from before the first boarding, not the state found
        // while changing boats.
        Assert.False(follower.Get<Collider>()!.Enabled);
    }
}
