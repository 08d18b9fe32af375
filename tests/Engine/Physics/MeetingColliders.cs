/*
 * Checks when colliders are told that they meet, stay together and part. Objects carry a Listener
 * that turns its three contact callbacks into lines of text; a test changes something, advances by
 * a physics step and compares the lines. Nothing is told at the moment of a change, only during a
 * step, so each change needs a step before its check.
 */
namespace Tests.EngineTests;

public sealed class MeetingColliders : PhysicsTest
{
    private readonly List<string> _heard = [];

    private sealed class Listener(Action<string, Contact> hear) : Component
    {
        protected override void OnContactEntered(Contact contact) => hear("enters", contact);
        protected override void OnContactStayed(Contact contact) => hear("stays", contact);
        protected override void OnContactExited(Contact contact) => hear("leaves", contact);
    }

    /// <summary>
    /// The last name in a line is the side that heard it: with cat enters door, the listener of the
    /// door was called about the cat.
    /// </summary>
    private Listener Hear() => new((change, contact) => _heard.Add($"{contact.Other.Object.Name} {change} {contact.Own.Object.Name}"));

    /// <summary>
    /// Hands out the lines and forgets them, so each call covers only the steps since the last one.
    /// </summary>
    private string[] Heard()
    {
        var heard = _heard.ToArray();
        _heard.Clear();
        return heard;
    }

    /// <summary>
    /// All pairings of solid and trigger must sound alike, whether or not the cat is held up at the
    /// edge of the door.
    /// </summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void Both_sides_hear_when_a_body_comes_stays_and_goes(bool bodyIsTrigger, bool doorIsTrigger)
    {
        Place("door", Vector2.Zero, Box(2, 2, doorIsTrigger), Hear());
        var body = new Body();
        Place("cat", new Vector2(-5, 0), body, Box(1, 1, bodyIsTrigger), Hear());
        Step();
        Assert.Empty(Heard());

        body.MoveTo(new Vector2(-1, 0));
        Step();
        Assert.Equal(["cat enters door", "door enters cat"], Heard());
        Step();
        Assert.Equal(["cat stays door", "door stays cat"], Heard());
        // Setting the position directly jumps there at once, but the parting is only told in the
        // next step.
        body.Transform.Position = new Vector2(-5, 0);
        Step();
        Assert.Equal(["cat leaves door", "door leaves cat"], Heard());
        Step();
        Assert.Empty(Heard());
    }

    [Fact]
    public void Everything_that_makes_colliders_meet_or_part_is_heard()
    {
        var door = Place("door", Vector2.Zero, Box(2, 2, isTrigger: true), Hear());
        var shape = door.Get<BoxCollider>()!;
        // A disabled listener must still hear. All lines below come from it, as the cat has none.
        door.Get<Listener>()!.Enabled = false;
        var cat = Place("cat", Vector2.Zero, new Body(), Box(1, 1));
        var home = Place("home", new Vector2(9, 9));

        void Changes(Action change, params string[] expected)
        {
            change();
            Step();
            // Lines about staying are dropped, as many of these steps would add them and they say
            // nothing about the change.
            Assert.Equal(expected, Heard().Where(line => !line.Contains("stays")));
        }

        Changes(() => { }, "cat enters door");
        Changes(() => shape.Enabled = false, "cat leaves door");
        Changes(() => shape.Enabled = true, "cat enters door");
        // Off and on again within one step is not lost: it counts as parting and meeting anew.
        // Turning the trigger into a solid shape below does the same.
        Changes(() => { shape.Enabled = false; shape.Enabled = true; }, "cat leaves door", "cat enters door");
        Changes(() => cat.SetActive(false), "cat leaves door");
        Changes(() => cat.SetActive(true), "cat enters door");
        Changes(() => door.Transform.Position = new Vector2(5, 0), "cat leaves door");
        // The door stands at 5 and now reaches from -5 to 15, over the cat again.
        Changes(() => shape.Size = new Vector2(20, 2), "cat enters door");
        Changes(() => shape.IsTrigger = false, "cat leaves door", "cat enters door");
        // The cat keeps its local place and so jumps along with home, which stands at (9, 9).
        // Moving home then carries it back.
        Changes(() => cat.SetParent(home, keepWorldPlacement: false), "cat leaves door");
        Changes(() => home.Transform.Position = Vector2.Zero, "cat enters door");
        Changes(() => cat.Get<Body>()!.IsSimulated = false, "cat leaves door");
        Changes(() => cat.Get<Body>()!.IsSimulated = true, "cat enters door");
        // Destroy takes effect only after this step, so the parting is heard in the next one.
        Changes(cat.Destroy);
        Changes(() => { }, "cat leaves door");
    }

    [Fact]
    public void Listeners_may_remove_and_move_everything()
    {
        var door = Place("door", Vector2.Zero, Box(2, 2, isTrigger: true));
        var coin = Place("coin", Vector2.Zero, Box(1, 1, isTrigger: true), Hear());
        // The cat touches door and coin in the same step. The first callback, about the door,
        // removes the coin and moves the cat away, so the coin must never be heard. The second
        // step tells of the door's leaving, which runs this again on a coin already gone; the
        // third step is silent.
        var cat = Place("cat", new Vector2(9, 0), new Body(), Box(1, 1), new Listener((change, contact) =>
        {
            _heard.Add($"{contact.Other.Object.Name} {change}");
            coin.DestroyNow();
            contact.Own.Transform.Position = new Vector2(9, 0);
        }));

        cat.Transform.Position = Vector2.Zero;
        Step(3);
        Assert.Equal(["door enters", "door leaves"], Heard());
        Assert.True(door.Exists());
    }

    [Fact]
    public void Colliders_below_a_body_are_its_own()
    {
        var cat = Place("cat", Vector2.Zero, new Body(), Box(1, 1), Hear());
        var nose = new SceneObject("nose");
        nose.AddComponent(new CircleCollider { Radius = 1, IsTrigger = true });
        nose.SetParent(cat, keepWorldPlacement: false);
        Step();
        Assert.Empty(Heard());

        // The fish spans 0.9 to 1.1, outside the cat's box, which ends at 0.5, but within the
        // nose. The listener on the cat hears it, with the nose as its own collider.
        Place("fish", new Vector2(1, 0), Box(0.2f, 0.2f));
        Step();
        Assert.Equal(["fish enters nose"], Heard());
    }

    [Fact]
    public void A_body_meets_only_the_layers_that_exist_for_it()
    {
        Place("hedge", new Vector2(2, 0), Box(1, 4), Hear()).Layer = Layers.Index("Hedges");
        // The view covers the cat as well, but meets only hedges, so the cat is not heard.
        Place("view", Vector2.Zero, new Body { Meets = Layers.Mask("Hedges") }, Box(20, 10, isTrigger: true), Hear());
        var cat = new Body { Velocity = new Vector2(20, 0) };
        Place("cat", Vector2.Zero, cat, Box(1, 1));
        Step();
        Assert.Equal(["hedge enters view", "view enters hedge"], Heard().Order());
        Step(9);
        // The hedge begins at 1.5 and the cat is half a unit wide to each side, so it stops at 1.
        Assert.Equal(1, cat.Transform.Position.X, 1);

        cat.Meets = Layers.Mask("Default");
        Step(10);
        // Hedges no longer count, and ten steps of 0.4 carry the cat through to 5.
        Assert.Equal(5, cat.Transform.Position.X, 1);
    }

    [Fact]
    public void A_view_whose_edge_lies_exactly_on_a_wall_keeps_touching_it()
    {
        Place("wall", new Vector2(-30.3f, 0), Box(1, 40));
        var view = Place("view", Vector2.Zero, new Body(), Box(20, 11.25f, isTrigger: true), Hear());
        for (var i = 0; i < 50; i++)
        {
            // The wall ends at -29.8, and the view, 10 wide to each side, begins at just that
            // place. Rounding must not make the contact flicker: one entering, then 49 times
            // staying.
            view.Transform.Position = new Vector2(-30.3f + 0.5f + 10, i * 0.173f);
            Step();
        }

        Assert.Equal(["wall enters view", .. Enumerable.Repeat("wall stays view", 49)], Heard());
    }
}
