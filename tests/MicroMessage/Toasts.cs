/*
 * Sends short messages through the MicroMessageManager and follows them over simulated time. Toast
 * prepares a builder from a blueprint, and Show hands the message over with its duration in
 * seconds. Messages appear one after the other, and each takes its duration plus about one second,
 * which the waiting times in the tests rely on. Shown reads the text from the active child of the
 * manager's object, and messages of the same blueprint share one such child.
 */
using MicroMessage;
using Tools;

namespace Tests.MicroMessageTests;

public sealed class Toasts : GameTest
{
    /// <summary>
    /// Nothing appears until Show is called on the returned builder, so callers can still add
    /// sounds, a picture or a position.
    /// </summary>
    private static MicroMessageBuilder Toast(string text, string blueprint = "Info") =>
        MicroMessageManager.Instance.Create(Assets.Load<MicroMessageBlueprint>("MicroMessages/" + blueprint))
            .SetText(text).SetTextColor(DB16ColorPalette.VeryDarkViolet);

    /// <summary>The text of the toast on screen, or nothing.</summary>
    private static string Shown => string.Concat(MicroMessageManager.Instance.Object.Children
        .Where(static toast => toast.ActiveSelf)
        .Select(static toast => toast.Get<MicroMessageModelDataContainer>()!.Value!.Text));

    [Fact]
    public void Of_seven_at_once_the_second_is_lost_and_the_others_follow_each_other()
    {
        // Odd messages last 2 seconds and even ones 1, so a mixed-up order would also upset the
        // timing below.
        for (var i = 1; i <= 7; i++)
            Toast($"{i}").Show(i % 2 + 1);

        var seen = "";
        // Each number is one message's duration plus 1. The text is read half a second after the
        // start and half a second before the end, so message 3, with 3 seconds, is read at 0.5 and
        // 2.5 and adds "33". Message 2 has no slot.
        foreach (var seconds in (int[])[3, 3, 2, 3, 2, 3])
        {
            Seconds(0.5);
            seen += Shown;
            Seconds(seconds - 1);
            seen += Shown;
            Seconds(0.5);
        }

        Frames();
        Assert.Equal(("113344556677", ""), (seen, Shown));
    }

    [Fact]
    public void One_without_a_colour_is_readable()
    {
        var builder = MicroMessageManager.Instance.Create(Assets.Load<MicroMessageBlueprint>("MicroMessages/Bad"));
        builder.SetText("red").SetTextColor(Color.Red).Show(1);
        builder.SetText("plain").SetTextColor(default).Show(1);
        // The red message takes about 2 seconds, so after 2.5 the one without a colour is on
        // screen.
        Seconds(2.5);

        Assert.Equal(DB16ColorPalette.VeryDarkViolet, Scenes.FindAll<Label>().Single(static label => label.Text == "plain").Color);
    }

    /// <summary>
    /// After 0.5 seconds the first message hasn't had its full second, so it returns ahead of the
    /// second. After 1.5 it has, and isn't repeated.
    /// </summary>
    [Theory]
    [InlineData(0.5, "first")]
    [InlineData(1.5, "second")]
    public void They_wait_while_they_are_held_and_one_that_was_cut_short_returns(double seconds, string afterwards)
    {
        Toast("first").Show(1);
        Seconds(seconds);
        // Holding hides the current message at once and stops the queue, however long it lasts;
        // the end of the block releases it, and a message is back without another frame.
        using (MicroMessageManager.Instance.Hold())
        {
            Toast("second").Show(1);
            Assert.Equal("", Shown);
            Seconds(5);
            Assert.Equal("", Shown);
        }

        Assert.Equal(afterwards, Shown);
    }

    [Fact]
    public void Waiting_ones_can_be_forgotten()
    {
        Toast("now").Show(1);
        Toast("later").Show(1);
        // Only the waiting message is dropped; the one on its way to the screen still appears.
        MicroMessageManager.Instance.ClearQueue();
        Frames();
        Assert.Equal("now", Shown);
        // By now "now" has ended, and "later" would be visible if it were still in the queue.
        Seconds(2.1);
        Assert.Equal("", Shown);
    }

    [Fact]
    public void The_same_message_shows_again_and_each_kind_has_its_object()
    {
        Toast("saved").Show(1);
        Toast("saved").Show(1);
        Toast("saved", "Good").Show(1);
        var content = MicroMessageManager.Instance.Object.Children[0].Child("Content")!;
        // The object exists as soon as the message is sent, but its content is still switched off.
        Assert.False(content.ActiveSelf);

        Seconds(0.5);
        Assert.True(content.ActiveSelf);
        // At 1.8 seconds the content is off again, before the second message starts at about 2.
        // This gap lets the player see that an equal text is a new message.
        Seconds(1.3);
        Assert.False(content.ActiveSelf);
        Seconds(0.5);
        Assert.True(content.ActiveSelf);
        // Two messages of the same blueprint have used one object; the "Good" one adds a second
        // when its turn comes at about 4 seconds.
        Assert.Single(MicroMessageManager.Instance.Object.Children);
        Seconds(2);
        Assert.Equal(("saved", 2), (Shown, MicroMessageManager.Instance.Object.Children.Count));
    }

    [Fact]
    public void That_of_a_medal_shows_the_medal()
    {
        var medal = Assets.Load<Achievements.AchievementDataList>("Story/Achievements").Value[0].Image;
        Toast("", "Medal").SetImage(medal).Show(1);
        Seconds(0.5);
        Assert.Single(Scenes.FindAll<Image>(), image => image.Sprite == medal);
    }

    [Fact]
    public void It_plays_both_its_sounds()
    {
        Toast("save").SetSound(Assets.Load<GameSound>("Sounds/Interface/Open")).Show(1);
        Frames();
        Assert.Equal((true, false), (IsPlaying("Sound"), IsPlaying("SecondarySound")));

        Toast("save").SetSecondarySound(Assets.Load<GameSound>("Sounds/Interface/Open")).Show(1);
        // The second message uses the same object after the first has ended, so the first one's
        // main sound must not play again with it.
        Seconds(2);
        Assert.Equal((false, true), (IsPlaying("Sound"), IsPlaying("SecondarySound")));

        static bool IsPlaying(string source) => MicroMessageManager.Instance.Object.Children[0].Child(source)!.Get<AudioSource>()!.IsPlaying;
    }

    [Fact]
    public void It_shows_where_the_player_points_and_otherwise_in_its_place()
    {
        MovePointer(400, 500);
        Toast("here").SetShowAtMousePosition(true).Show(1);
        Seconds(0.5);
        var toast = MicroMessageManager.Instance.Object.Children[0].Child("Content/Toast")!.Rect;
        Assert.Equal(new Vector2(400, 500), toast.Position);

        // This message reuses the object that was moved to the pointer, so it must return to its
        // own place.
        Toast("there").Show(1);
        Seconds(2);
        Assert.Equal((1256, 536), (MathF.Round(toast.ToWorld(toast.Area.Max).X), MathF.Round(toast.Position.Y)));
    }

    [PictureFact]
    public void It_can_be_looked_at()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Interface");
        foreach (var (text, blueprint) in ((string, string)[])[("You can read this later.", "Info"), ("The game is saved.", "Good"), ("There is no internet connection.", "Bad"), ("Medal: One card, one life", "Gift")])
        {
            Toast(text, blueprint).SetShowParticle(blueprint == "Gift").SetParticleColor(Color.White).Show(0.5f);
            Seconds(0.3);
            SavePicture("toast_" + blueprint);
            // Together with the 0.3 seconds before the picture this makes 1.6, just over the 1.5
            // that a message of half a second takes, so the next one needn't wait.
            Seconds(1.3);
        }
    }
}
