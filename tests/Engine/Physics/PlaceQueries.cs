/*
 * Checks questions about places: what a ray meets, what lies at a point or in a circle, and how a
 * shape's bounds and nearest points follow its object. No test here advances a step, so answers
 * must be right directly after a change. The queries fill lists that the tests reuse, and each
 * call has to replace what the last one left.
 */
namespace Tests.EngineTests;

public sealed class PlaceQueries : PhysicsTest
{
    private readonly List<RayHit> _hits = [];
    private readonly List<Collider> _found = [];

    [Fact]
    public void A_ray_meets_everything_on_its_way_in_order()
    {
        // Placed from far to near, so that the order of the hits must come from their distance.
        Place("far", new Vector2(8, 0), new CircleCollider { Radius = 1 });
        Place("near", new Vector2(4, 0), Box(2, 2, isTrigger: true));
        Place("here", Vector2.Zero, Box(2, 2));
        Place("beside", new Vector2(4, 3), Box(2, 2));
        Place("ghost", new Vector2(5, 0), Box(1, 1)).Layer = Layers.Index("Ghosts");

        // The direction has length 2, yet distances are in world units: near begins at 3. The ray
        // starts inside here, which gives 0.
        PhysicsWorld.Raycast(Vector2.Zero, new Vector2(2, 0), 100, Layers.Mask("Default"), _hits);
        Assert.Equal(["here 0", "near 3", "far 7"], _hits.Select(hit => $"{hit.Collider.Object.Name} {hit.Distance:0.###}"));
        Assert.Equal(new Vector2(3, 0), _hits[1].Point);

        PhysicsWorld.Raycast(Vector2.Zero, new Vector2(2, 0), 5, LayerMask.Everything, _hits);
        Assert.Equal(["here", "near", "ghost"], _hits.Select(hit => hit.Collider.Object.Name));

        // Without a direction only what covers the start is found. The point lies on the edge of
        // near, which counts as covered.
        PhysicsWorld.Raycast(new Vector2(5, 0), Vector2.Zero, float.PositiveInfinity, LayerMask.Everything, _hits);
        Assert.Equal(["ghost", "near"], _hits.Select(hit => hit.Collider.Object.Name).Order());
    }

    [Fact]
    public void A_place_knows_what_is_there_as_soon_as_it_is_there()
    {
        var box = Place("box", Vector2.Zero, Box(2, 2));
        Place("circle", new Vector2(3, 0), new CircleCollider { Radius = 1, IsTrigger = true });

        // The circle spans 1 to 2 and only touches both shapes, which is enough.
        PhysicsWorld.FindInCircle(new Vector2(1.5f, 0), 0.5f, LayerMask.Everything, _found);
        Assert.Equal(["box", "circle"], _found.Select(found => found.Object.Name));
        // The corner of the box at (1, 1) is about 0.71 away, beyond the radius of 0.6, though the
        // bounds of both would overlap.
        PhysicsWorld.FindInCircle(new Vector2(1.5f, 1.5f), 0.6f, LayerMask.Everything, _found);
        Assert.Empty(_found);

        box.Transform.Position = new Vector2(50, 0);
        PhysicsWorld.FindAt(new Vector2(49, 0), LayerMask.Everything, _found);
        Assert.Same(box, Assert.Single(_found).Object);
        box.SetActive(false);
        PhysicsWorld.FindAt(new Vector2(49, 0), LayerMask.Everything, _found);
        Assert.Empty(_found);
    }

    [Fact]
    public void Shapes_follow_their_object()
    {
        var sign = Place("sign", new Vector2(10, 0), new BoxCollider { Size = new Vector2(4, 2), Offset = new Vector2(1, 0) });
        var shape = sign.Get<Collider>()!;
        Assert.Equal(new Area(new Vector2(9, -1), new Vector2(4, 2)), shape.Bounds);
        Assert.Equal(new Vector2(13, 0.5f), shape.ClosestPoint(new Vector2(20, 0.5f)));
        Assert.Equal(new Vector2(10, 0.5f), shape.ClosestPoint(new Vector2(10, 0.5f)));

        sign.Transform.LocalScale = new Vector2(-1, 1);
        // Mirrored, the offset points left: the centre is at 9 and the left edge at 7.
        Assert.Equal(7, shape.Bounds.Left, 4);
        // Bounds must follow even while the object is inactive. The quarter turn takes the
        // mirrored offset to (0, -1), so the box is 2 wide and 4 high around (10, -1).
        sign.SetActive(false);
        sign.Transform.LocalRotation = 90;
        AssertNear(new Vector2(9, -3), shape.Bounds.Min);
        AssertNear(new Vector2(11, 1), shape.Bounds.Max);
    }

    [Theory]
    [InlineData(1, 1, true)]
    [InlineData(5, 1, true)]
    [InlineData(3, 3, false)]
    [InlineData(5, 4, true)]
    [InlineData(3, 5.5f, true)]
    [InlineData(7, 3, false)]
    public void A_polygon_may_be_hollow(float x, float y, bool isCovered)
    {
        // A ring of width 2 around an empty square, opened by a slit at the lower left.
        Vector2[] ring = [new(0, 0), new(6, 0), new(6, 6), new(0, 6), new(0, 0), new(2, 2), new(2, 4), new(4, 4), new(4, 2), new(2, 2)];
        var shape = new PolygonCollider { Points = ring };
        Place("ground", new Vector2(10, 10), shape);
        // The points are relative to the object, so the tested place is moved by (10, 10) as well.
        Assert.Equal(isCovered, shape.Contains(new Vector2(10 + x, 10 + y)));
    }
}
