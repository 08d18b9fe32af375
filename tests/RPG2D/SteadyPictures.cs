/*
 * Holds two keys so that the player walks with the camera following, then compares eight pictures:
 * if both move in step, the rectangle that Find reports stays the same.
 */
using CharacterSkins;
using Tools2D;

namespace Tests.RPG2DTests;

public sealed class SteadyPictures : GameTest
{
    /// <summary>The bounding rectangle of all pixels that are not background.</summary>
    private static Rectangle Find(Texture picture)
    {
        var (left, top, right, bottom) = (picture.Width, picture.Height, 0, 0);
        for (var i = 0; i < picture.Pixels.Length; i++)
        {
            // The first pixel stands for the background, so the player must not cover that corner.
            if (picture.Pixels[i] == picture.Pixels[0])
                continue;

            var (x, y) = (i % picture.Width, i / picture.Width);
            (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x), Math.Max(bottom, y));
        }

        return new Rectangle(left, top, right - left, bottom - top);
    }

    [PictureFact]
    public void The_player_keeps_one_place_on_the_screen_while_the_camera_goes_along()
    {
        Scenes.OpenEmpty();
        var player = Assets.Load<Template>("World/Player").Copy();
        Assets.Load<Template>("World/Camera").Copy<CameraTargetFollowerWithinConstraintArea>().SetTarget(player);
        Hold(Key.D);
        Hold(Key.W);
        Frames(5);
        // A changing walk frame could alter the outline without any jitter.
        player.Get<WalkAnimator>()!.Enabled = false;

        var places = new HashSet<Rectangle>();
        for (var i = 0; i < 8; i++)
        {
            Frames();
            places.Add(Find(Picture.Take()));
        }

        // The set merges equal rectangles, so one entry means eight matching pictures.
        Assert.Single(places);
        // Rules out a player who simply stood still.
        Assert.True(player.Transform.Position.X > 0.3f);
    }
}
