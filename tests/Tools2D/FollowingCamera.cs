/*
 * Checks where the camera stands while it follows a target inside walls. Open builds an area with
 * its lower left corner at the origin, with trigger boxes as walls around it. The tests then move
 * the target, let frames pass and read View, the centre of the picture. That centre has to keep
 * half a view, 10 across and 5.625 up, away from each wall.
 */
using Tests.EngineTests.Content;
using Tools2D;

namespace Tests.Tools2DTests;

/// <summary>The view is 20 units wide and 11.25 high.</summary>
public sealed class FollowingCamera : ContentTest
{
    private static Vector2 View => Camera.Main!.Transform.Position;

    private static Transform Hero => Scenes.FindTagged("Player")!.Transform;

    /// <summary>
    /// The walls are 2 thick and lie outside the area: the left one is centred on -1 and ends at x
    /// = 0, the right one begins at x = width.
    /// </summary>
    private void Open(float width, float height)
    {
        OpenScene($$"""
            { "name": "Hero", "tag": "Player", "at": [15, 10] },
            { "name": "Bounds", "children": [
                { "name": "Left", "at": [-1, {{height / 2}}], "BoxCollider": { "size": [2, {{height}}], "isTrigger": true } },
                { "name": "Right", "at": [{{width + 1}}, {{height / 2}}], "BoxCollider": { "size": [2, {{height}}], "isTrigger": true } },
                { "name": "Top", "at": [{{width / 2}}, {{height + 1}}], "BoxCollider": { "size": [{{width}}, 2], "isTrigger": true } },
                { "name": "Bottom", "at": [{{width / 2}}, -1], "BoxCollider": { "size": [{{width}}, 2], "isTrigger": true } }
              ],
              "CameraBoundsHolder": { "left": "#Left", "right": "#Right", "top": "#Top", "bottom": "#Bottom" } },
            { "name": "Camera", "at": [15, 10], "Camera": {}, "Body": {}, "BoxCollider": { "isTrigger": true },
              "CameraColliderResizer": {}, "CameraTargetFollowerWithinConstraintArea": { "target": "#Hero" } }
            """);
        Frames(3);
    }

    [Fact]
    public void The_view_never_passes_a_wall_and_leaves_it_with_its_target()
    {
        Open(60, 40);
        for (var x = 15f; x > 2; x -= 0.1f)
        {
            Hero.Position = new Vector2(x, 10);
            Frames();
            // The camera follows without lag, frame by frame, until its left edge touches x = 0,
            // which is at a centre of 10.
            Assert.Equal(Math.Max(x, 10), View.X, 0.001f);
        }

        // On the way back it must wait at 10 until the hero has passed that point again.
        for (var x = 2f; x < 15; x += 0.1f)
        {
            Hero.Position = new Vector2(x, 10);
            Frames();
            Assert.Equal(Math.Max(x, 10), View.X, 0.001f);
        }

        // A jump into the corner is limited on both axes within one frame: 60 - 10 = 50 across.
        Hero.Position = new Vector2(59, 39);
        Frames();
        Assert.Equal(new Vector2(50, 40 - 5.625f), View);
    }

    [Fact]
    public void A_scene_smaller_than_the_view_stays_in_the_middle()
    {
        Open(16, 40);
        Hero.Position = new Vector2(3, 20);
        Frames(5);
        // Across, 16 is less than 20, so the middle, 8, wins over the hero's 3. Upwards there is
        // room, and the camera follows him to 20.
        Assert.Equal(new Vector2(8, 20), View);
    }

    [Fact]
    public void Another_target_is_reached_in_its_time()
    {
        Open(60, 40);
        var gull = Scenes.Add(new SceneObject("Gull"));
        gull.Transform.Position = new Vector2(35, 20);
        Scenes.Find<CameraTargetFollowerWithinConstraintArea>()!.SetTarget(gull, 1, Easing.Linear);
        Seconds(0.5);
        // Half of the linear second leads from 15 to 35 halfway, to 25. The tolerance covers a
        // frame of this movement, about a third of a unit.
        Assert.Equal(25, View.X, 0.5f);
        Seconds(0.6);
        // After 1.1 seconds the passage is over, so the camera has to keep up with the gull within
        // a single frame.
        gull.Transform.Position = new Vector2(36, 20);
        Frames();
        Assert.Equal(new Vector2(36, 20), View);
    }
}
