/*
 * Plays a smoke effect in a scene, moves its source while it emits, and looks in rendered pictures
 * for what shows at the old and the new place. Particles must stay where they were born and
 * outlive the stop by no more than their life.
 */
using Tests.EngineTests.Content;

namespace Tests.EngineTests;

public sealed class Particles : ContentTest
{
    [PictureFact]
    public void An_effect_leaves_its_particles_behind_and_ends_with_the_last_of_them()
    {
        Directory.CreateDirectory(PathOf("Sprites"));
        foreach (var file in Directory.GetFiles(Path.Combine(Repository, "content", "Sprites"), "particles.*"))
            File.Copy(file, PathOf("Sprites/" + Path.GetFileName(file)));
        Write("Smoke.json", """
            { "type": "ParticleEffect", "kinds": [["particles/smoke_2"]], "rate": 10, "life": [1, 1], "speed": [0, 0] }
            """);
        OpenScene("""{ "name": "camera", "Camera": {} }, { "name": "fire", "ParticleSystem": { "effect": "Smoke" } }""");
        var smoke = Scenes.Find<ParticleSystem>()!;
        Assert.Equal((false, false), (ShowsAt(0), ShowsAt(5)));

        smoke.Play();
        Seconds(0.3);
        smoke.Transform.Position = new Vector2(5, 0);
        Seconds(0.3);
        Assert.Equal((true, true), (ShowsAt(0), ShowsAt(5)));

        smoke.Stop();
        // Emission ended at 0.6 s and it is now 1.4 s. Smoke born at x 0 before 0.3 s is over its
        // one second, while the last at x 5 lasts until about 1.6 s.
        Seconds(0.8);
        Assert.Equal((false, true), (ShowsAt(0), ShowsAt(5)));

        Seconds(0.3);
        Assert.Equal((false, false), (ShowsAt(0), ShowsAt(5)));
    }

    private static bool ShowsAt(float x)
    {
        var picture = Picture.Take();
        var place = Camera.Main!.ToScreen(new Vector2(x, 0)).ToPoint();
        // Screen positions count upwards and pixel rows downwards, hence the subtraction.
        return picture.Pixels[(picture.Height - place.Y) * picture.Width + place.X] != Camera.Main.Background;
    }
}
