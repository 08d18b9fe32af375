/*
 * Checks how bodies move and how solid shapes stop them. Walker puts a body into the world, Walk
 * pushes it by a fixed amount each step, and the tests compare where it ends up. Sliding, corners
 * and parents are checked with exact numbers; the last test sends many bodies through a crowded
 * world and looks for overlaps after each step.
 */
namespace Tests.EngineTests;

public sealed class WalkingBodies : PhysicsTest
{
    private static Body Walker(float x, float y, Collider? shape = null)
    {
        var body = new Body();
        Place("walker", new Vector2(x, y), body, shape ?? Box(0.6f, 0.4f));
        return body;
    }

    /// <summary>
    /// Each target starts from where the body really is, so what a wall held back does not add up.
    /// </summary>
    private static void Walk(Body body, float x, float y, int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            body.MoveTo(body.Transform.Position + new Vector2(x, y));
            Step();
        }
    }

    [Fact]
    public void A_move_lasts_one_step_and_a_velocity_until_it_is_changed()
    {
        var body = Walker(0, 0);
        body.MoveTo(new Vector2(3, 1));
        Step(3);
        // The target is reached in the first step and then used up; the other two steps change
        // nothing.
        Assert.Equal(new Vector2(3, 1), body.Transform.Position);

        body.Velocity = new Vector2(-5, 0);
        Step(10);
        Assert.Equal(2, body.Transform.Position.X, 4);
    }

    [Fact]
    public void A_passenger_goes_where_its_boat_goes()
    {
        Wall(1, -5, 2, 5);
        var boat = Place("boat", Vector2.Zero);
        var body = Walker(0, 0.5f);
        body.Object.SetParent(boat);
        body.Velocity = new Vector2(1, 0);
        // While it is not simulated, the body ignores its velocity and its target and only follows
        // its parent. The boat takes it into the wall, and it must not be pushed out.
        body.IsSimulated = false;
        body.MoveTo(new Vector2(-3, 0));
        boat.Transform.Position = new Vector2(1.5f, 0);
        Step(5);
        Assert.Equal(new Vector2(1.5f, 0.5f), body.Transform.Position);

        body.Velocity = Vector2.Zero;
        body.IsSimulated = true;
        body.Transform.Position = new Vector2(5, 0);
        body.MoveTo(new Vector2(0, 0));
        Step();
        // Coming from the right, it is stopped by the wall's side at 2, plus half its width of
        // 0.6.
        AssertNear(new Vector2(2.3f, 0), body.Transform.Position);
    }

    [Theory]
    [InlineData(0.1f, -0.1f)]
    [InlineData(-0.1f, -0.1f)]
    [InlineData(0.03f, -0.2f)]
    public void Nothing_sticks_at_the_seams_of_a_wall(float x, float y)
    {
        // Forty blocks form one floor with its top at 0 and a seam at each whole number. The
        // walker slides over it while pressing down, and must lose no way and keep its height.
        for (var i = -20; i < 20; i++)
            Wall(i, -1, i + 1, 0);
        var body = Walker(0, 1);
        Walk(body, 0, y, 20);
        var height = body.Transform.Position.Y;
        Walk(body, x, y, 100);

        Assert.Equal(x * 100, body.Transform.Position.X, 2);
        Assert.Equal(height, body.Transform.Position.Y, 4);
    }

    [Fact]
    public void A_body_that_presses_against_a_corner_stands_perfectly_still()
    {
        Wall(-5, -1, 5, 0);
        Wall(1, -1, 2, 5);
        var body = Walker(0, 1);
        Walk(body, 0.07f, -0.1f, 50);
        var resting = body.Transform.Position;
        for (var i = 0; i < 50; i++)
        {
            Walk(body, 0.07f, -0.1f, 1);
            // Compared without tolerance: after settling, even the smallest trembling would fail.
            Assert.Equal(resting, body.Transform.Position);
        }

        // The corner is at (1, 0), so the centre rests half a width to the left of it and half a
        // height above.
        AssertNear(new Vector2(0.7f, 0.2f), resting);
    }

    [Fact]
    public void Random_walks_never_end_inside_anything()
    {
        // The fixed seed makes each run the same. Adding or reordering a draw changes all that
        // follow.
        var random = new Random(7);
        float Next(float from, float to) => from + random.NextSingle() * (to - from);

        for (var i = 0; i < 60; i++)
        {
            Collider shape = (i % 4) switch
            {
                0 => Box(Next(0.5f, 4), Next(0.5f, 4)),
                1 => new CircleCollider { Radius = Next(0.3f, 2) },
                2 => new PolygonCollider { Points = [new(0, 0), new(Next(1, 4), 0), new(Next(-1, 3), Next(1, 3))] },
                _ => new BoxCollider { Size = new Vector2(2, 1), Rounding = Next(0, 0.5f) },
            };
            var wall = Place("wall", new Vector2(Next(-15, 15), Next(-15, 15)), shape);
            // Every third wall stays unturned, as the factor is then 0. Four shapes against three
            // turns mix the combinations.
            wall.Transform.LocalRotation = i % 3 * Next(0, 90);
        }

        var walkers = new List<Body>();
        var found = new List<Collider>();
        while (walkers.Count < 30)
        {
            var place = new Vector2(Next(-15, 15), Next(-15, 15));
            // A place is taken only if nothing lies within 0.6, which is more than any walker
            // shape reaches from its centre. Earlier walkers are found too, so all begin apart.
            PhysicsWorld.FindInCircle(place, 0.6f, LayerMask.Everything, found);
            if (found.Count == 0)
                walkers.Add(Walker(place.X, place.Y, (walkers.Count % 3) switch
                {
                    0 => Box(0.6f, 0.4f),
                    1 => new CircleCollider { Radius = 0.3f },
                    _ => new BoxCollider { Size = new Vector2(0.625f, 0.375f), Rounding = 0.18f },
                }));
        }

        for (var step = 0; step < 400; step++)
        {
            foreach (var walker in walkers)
            {
                // New velocities come about once in 30 steps. The rarer jumps go up to 3 units
                // each way in a single step, far enough to lead across a wall.
                if (random.Next(30) == 0)
                    walker.Velocity = new Vector2(Next(-12, 12), Next(-12, 12));
                if (random.Next(200) == 0)
                    walker.MoveTo(walker.Transform.Position + new Vector2(Next(-3, 3), Next(-3, 3)));
                // Turns back whoever strays more than 15 from the middle, so that the walkers stay
                // among the walls.
                if (walker.Transform.Position.LengthSquared() > 15 * 15)
                    walker.Velocity = -walker.Transform.Position;
            }

            Step();
            foreach (var walker in walkers)
            {
                var own = walker.Get<Collider>()!;
                PhysicsWorld.FindInCircle(own.Bounds.Center, 0.5f, LayerMask.Everything, found);
                // The search finds the walker itself, which is left out. Both directions are
                // needed, since a corner of the wall may lie in a walker that has no corner in the
                // wall.
                Assert.DoesNotContain(found, other => other != own && (Pokes(own, other) || Pokes(other, own)));
            }
        }
    }

    /// <summary>True when a corner of one shape lies in the other.</summary>
    private static bool Pokes(Collider shape, Collider into)
    {
        // Looks in 24 directions from a point 100 away, well outside these shapes, so that the
        // nearest point lies on the outline.
        for (var angle = 0f; angle < MathF.Tau; angle += MathF.Tau / 24)
            if (into.Contains(shape.ClosestPoint(shape.Bounds.Center + 100 * new Vector2(MathF.Cos(angle), MathF.Sin(angle)))))
                return true;

        return false;
    }
}
