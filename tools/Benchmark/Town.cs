/*
 * Fills an empty scene with a fixed amount of moving and standing objects under a page of text, as
 * a load for measurements made elsewhere. Open places the camera, the things, the people and
 * finally the page. From then on each person's Stroller acts on every update, changing the sprite
 * and now and then the velocity of the Body beside it.
 */
namespace Tools.Benchmark;

/// <summary>A street at noon: 900 things, 100 people who walk between 200 walls, and a page of 600 characters over it.</summary>
internal static class Town
{
    /// <summary>Half of what the camera sees, in units.</summary>
    private static readonly Vector2 Reach = new(9.5f, 5);

    /// <summary>
    /// Open deals these out in turn, so each of the five appears 180 times among the 900 things,
    /// and 40 times among the 200 with colliders.
    /// </summary>
    private static readonly string[] Things = ["ground/grass", "ground/grass_tuft", "ground/grass_flowers", "town/stone_lantern", "town/post_box"];

    public static void Open()
    {
        // Must precede the first random place, so that the town is the same in every run.
        Chance.Seed(1);
        Scenes.OpenEmpty();
        Scenes.Add(new SceneObject("Camera")).AddComponent<Camera>();
        for (var i = 0; i < 900; i++)
        {
            var thing = Add("Thing", Things[i % Things.Length]);
            if (i < 200)
                thing.AddComponent<BoxCollider>().Size = new Vector2(0.4f);
        }

        for (var i = 0; i < 100; i++)
        {
            var person = Add("Person", "characters/body/down_0");
            person.AddComponent<BoxCollider>().Size = new Vector2(0.5f, 0.3f);
            person.AddComponent<Body>();
            // Stroller fetches the Body and the SpriteRenderer when it starts, so both have to be
            // on the person by then.
            person.AddComponent<Stroller>();
        }

        OpenPage();
    }

    private static SceneObject Add(string name, string sprite)
    {
        var thing = new SceneObject(name);
        thing.Transform.Position = RandomPlace();
        thing.AddComponent<SpriteRenderer>().Sprite = Assets.Load<Sprite>(sprite);
        return Scenes.Add(thing);
    }

    /// <summary>
    /// Covers an area of 19 by 10 units around the origin.
    /// </summary>
    private static Vector2 RandomPlace() => new(Chance.Between(-Reach.X, Reach.X), Chance.Between(-Reach.Y, Reach.Y));

    private static void OpenPage()
    {
        var canvas = new SceneObject("Canvas", isInterface: true);
        canvas.AddComponent<Canvas>();
        var page = new SceneObject("Page", isInterface: true);
        // Anchors from zero to one with no extra size stretch the page over the whole canvas.
        page.SetParent(canvas, keepWorldPlacement: false);
        (page.Rect.AnchorMin, page.Rect.AnchorMax, page.Rect.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        // The sentence has 20 characters, and 30 repetitions make 600.
        page.AddComponent<Label>().Text = string.Concat(Enumerable.Repeat("日本語を学ぶ旅は、北の町から始まります。", 30));
        Scenes.Add(canvas);
    }

    /// <summary>Walks on, and turns round now and then.</summary>
    private sealed class Stroller : Component
    {
        /// <summary>
        /// Loaded once and shared by all strollers.
        /// </summary>
        private static readonly Sprite[] Steps = [.. Enumerable.Range(0, 3).Select(i => Assets.Load<Sprite>($"characters/body/down_{i}"))];

        private Body _body = null!;
        private SpriteRenderer _renderer = null!;
        private double _nextTurn;

        protected override void OnStarted() => (_body, _renderer) = (this.Get<Body>()!, this.Get<SpriteRenderer>()!);

        protected override void OnUpdate()
        {
            // Six steps a second: at 0.2 s the product is 1.2, which selects picture 1, and after
            // half a second the cycle begins again. The clock is shared, so everyone is in step.
            _renderer.Sprite = Steps[(int)(Time.Now * 6) % Steps.Length];
            if (Time.Now < _nextTurn)
                return;

            // The field starts at zero, so a person gets a direction at the first update and a new
            // one after 0.5 to 2 seconds.
            _nextTurn = Time.Now + Chance.Between(0.5f, 2);
            // Heads for a random place in view at a speed of 2, whatever the distance. Whoever has
            // strayed out of view is thereby turned back towards it.
            _body.Velocity = Vector2.Normalize(RandomPlace() - Transform.Position) * 2;
        }
    }
}
