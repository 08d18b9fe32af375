/*
 * Measures the managed memory allocated by updating and drawing a scene with lights, an interface
 * picture, animated tiles and a hundred moving sprites. HiddenDevice.Run supplies the device and
 * painter, Draw alternates a game frame with a painted one, and the difference between two
 * readings of the thread's counter must be zero.
 */
using RenderTarget2D = Microsoft.Xna.Framework.Graphics.RenderTarget2D;

namespace Tests.EngineTests;

public sealed class SteadyFrames : InterfaceTest
{
    [PictureFact]
    public void A_frame_in_which_people_walk_allocates_nothing()
    {
        Scenes.Add(new SceneObject("camera")).AddComponent<Camera>();
        Scenes.Add(new SceneObject("night")).AddComponent<AmbientLight>().Color = Color.Gray;
        Scenes.Add(new SceneObject("lamp")).AddComponent<PointLight>();
        Picture("panel", 0, 0, 200, 100);
        var texture = new Texture(16, 16);
        var sprite = new Sprite { Name = "person", Texture = texture, Source = new Rectangle(0, 0, 16, 16) };
        var map = Scenes.Add(new SceneObject("map")).AddComponent<TileLayerRenderer>();
        // Two frames of 0.1 s keep the tiles animating during the measurement, although both show
        // the same sprite.
        var tile = new Tile([new TileFrame(sprite, 0.1f), new TileFrame(sprite, 0.1f)]);
        for (var i = 0; i < 100; i++)
        {
            var person = Scenes.Add(new SceneObject("person"));
            person.Transform.Position = new Vector2(i % 10, i / 10);
            person.AddComponent<SpriteRenderer>().Sprite = sprite;
            person.AddComponent<Wanderer>();
            map.Place(i % 10, i / 10, tile);
        }

        var allocated = HiddenDevice.Run((device, painter) =>
        {
            using var target = new RenderTarget2D(device, Screen.Width, Screen.Height);
            // The first 200 frames take the one-time costs, such as compiled methods and grown
            // buffers, before the counter is read.
            Draw(200, painter, target);
            // This counter covers the current thread alone, so the frames must run on the thread
            // that reads it.
            var before = GC.GetAllocatedBytesForCurrentThread();
            Draw(100, painter, target);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        });

        Assert.Equal(0, allocated);
    }

    private static void Draw(int frames, Painter painter, RenderTarget2D target)
    {
        for (var i = 0; i < frames; i++)
        {
            Frames();
            painter.Draw(target);
        }
    }

    private sealed class Wanderer : Component
    {
        /// <summary>
        /// The phase depends on X, so columns move out of step and people keep changing which of
        /// them stands lower, which decides the drawing order. Time.Delta makes this a speed of at
        /// most one unit a second.
        /// </summary>
        protected override void OnUpdate() =>
            Transform.Position += new Vector2(0, MathF.Sin((float)Time.Now * 3 + Transform.Position.X) * Time.Delta);
    }
}
