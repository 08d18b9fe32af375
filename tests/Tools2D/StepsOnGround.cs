/*
 * Lets a walker cross two kinds of ground and checks which one its detector reports and whether
 * the step sound plays. The sounds and ground data are written first because the scene refers to
 * them by name.
 */
using Tests.EngineTests.Content;
using Tools2D;

namespace Tests.Tools2DTests;

/// <summary>Grass from x = 0 to 10, with a stone path from 4 to 6 on it.</summary>
public sealed class StepsOnGround : ContentTest
{
    [Fact]
    public void Steps_sound_like_the_ground_and_fall_silent_with_the_walker()
    {
        // Both grounds use the same audio file, so the test tells them apart by the name of the
        // ground and not by what is heard.
        foreach (var ground in (string[])["Grass", "Stone"])
        {
            Write($"{ground}Step.json", """{ "type": "GameSound", "value": "Sounds/step", "volume": 0.5 }""");
            Write($"{ground}.json", $$"""{ "type": "GroundData", "sound": "{{ground}}Step" }""");
        }

        Directory.CreateDirectory(PathOf("Sounds"));
        File.Copy(Path.Combine(Repository, "content/Sounds/step_grass_1.ogg"), PathOf("Sounds/step.ogg"));
        var walker = OpenScene("""
            { "name": "Meadow", "tag": "Ground", "at": [5, 0], "BoxCollider": { "isTrigger": true, "size": [10, 4] }, "GroundDataContainer": { "data": "Grass" } },
            { "name": "Path", "tag": "Ground", "at": [5, 0], "BoxCollider": { "isTrigger": true, "size": [2, 4] }, "GroundDataContainer": { "data": "Stone" } },
            {
              "name": "Walker", "at": [1, 0], "Body": {}, "DirectionDataContainer": {}, "WalkManager": { "defaultSpeed": 2 },
              "children": [ { "CircleCollider": { "isTrigger": true, "radius": 0.1 }, "GroundDetector": {}, "AudioSource": {}, "StepSoundHandler": {} } ]
            }
            """).Roots[2].Get<WalkManager>()!;
        var (feet, steps) = (walker.GetBelow<GroundDetector>()!, walker.GetBelow<AudioSource>()!);
        Frames(3);
        Assert.Equal(("Grass", false), (feet.CurrentGround.Value?.Name, steps.IsPlaying));

        walker.WalkTo(Direction2D.Right, 1);
        Seconds(0.1);
        Assert.True(steps.IsPlaying);
        Seconds(1.9);
        // From x = 1 at speed 2, two seconds lead to x = 5, where meadow and path overlap and the
        // path has to win. One more second leads to 7, on grass again.
        Assert.Equal("Stone", feet.CurrentGround.Value?.Name);
        Seconds(1);
        Assert.Equal("Grass", feet.CurrentGround.Value?.Name);

        walker.Stop();
        Frames(3);
        Assert.False(steps.IsPlaying);
        // Beyond the meadow's edge at x = 10 there is no ground, which is reported as null.
        walker.Transform.Position = new Vector2(20, 0);
        Frames(3);
        Assert.Null(feet.CurrentGround.Value);
    }
}
