/*
 * Checks the tooltip window itself: where it opens, what it shows, what closes it, how it shares
 * the screen stack with popups and part tooltips, and what it logs and allocates. The tests build
 * tooltips through the two builder properties, show them and let frames pass before they measure,
 * because the content is not active at once. Positions are in a window of 1280 by 720 whose y
 * grows upwards.
 */
using Analytics;
using Popups;
using Tests.UIFlowTests;
using Tooltips;
using UIFlow;

namespace Tests.TooltipsTests;

public sealed class TooltipWindows : GameTest
{
    /// <summary>
    /// Each read calls Create again, so a title or image set in one chain is not carried into the
    /// next.
    /// </summary>
    private static TooltipBuilder Tooltip => TooltipManager.Instance.Create(Assets.Load<TooltipBlueprint>("Tooltips/Text")).SetText("海");

    private static TooltipBuilder PartTooltip =>
        TooltipManager.Instance.Create(Assets.Load<TooltipBlueprint>("Tooltips/Part")).SetText("水").SetIsSubTooltip(true);

    private static UIScreenStack Stack => Assets.Load<UIScreenStack>("Screens/Stack");

    private static SceneObject Panel(SceneObject tooltip) => tooltip.Child("Content/Box/Panel")!;

    private static bool IsOpen(SceneObject tooltip) => tooltip.Child("Content")!.ActiveSelf;

    /// <summary>
    /// Gives the lower left and upper right corners of the visible panel in world coordinates, the
    /// same space that the pointer positions use.
    /// </summary>
    private static (Vector2 Min, Vector2 Max) Place(SceneObject tooltip)
    {
        var rect = Panel(tooltip).Rect;
        return (rect.ToWorld(rect.Area.Min), rect.ToWorld(rect.Area.Max));
    }

    /// <summary>
    /// The pivot is the fraction of the panel's width that lies at the pointer: 0 puts the left
    /// edge there, 0.5 the centre, 1 the right edge. The near edge keeps 60 away. At y 359, just
    /// under half of 720, the panel is above with its lower edge at 359 + 60 = 419. At 360 it is
    /// below with its upper edge at 360 - 60 = 300.
    /// </summary>
    [Theory]
    [InlineData(100, 100, 0, 160, true)]
    [InlineData(640, 359, 0.5f, 419, true)]
    [InlineData(640, 360, 0.5f, 300, false)]
    [InlineData(426, 500, 0.5f, 440, false)]
    [InlineData(1200, 700, 1, 640, false)]
    public void It_opens_beside_the_pointer_towards_the_middle(float x, float y, float pivot, float edge, bool isAbove)
    {
        MovePointer(x, y);
        var tooltip = Tooltip.Show();
        Frames();
        // The content must still be hidden after the first wait and visible after the second, so
        // tests that measure the panel need both.
        Assert.False(IsOpen(tooltip));
        Frames();
        Assert.True(IsOpen(tooltip));

        var (min, max) = Place(tooltip);
        Assert.Equal(edge, isAbove ? min.Y : max.Y, 1f);
        Assert.Equal(x, min.X + (max.X - min.X) * pivot, 1f);
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(640, 350)]
    [InlineData(1279, 719)]
    [InlineData(430, 400)]
    public void It_never_leaves_the_window(float x, float y)
    {
        MovePointer(x, y);
        var tooltip = Tooltip.SetTitle("山").SetText(string.Concat(Enumerable.Repeat("Here is a mountain. ", 20))).SetVerticalOffset(120).Show();
        Frames(2);

        var (min, max) = Place(tooltip);
        Assert.True(min is { X: >= 0, Y: >= 0 } && max is { X: <= 1280, Y: <= 720 }, $"{min} {max}");
        // The long text gives a width of 560 at each of these pointer positions, so a panel near
        // the border has to be moved, not squeezed.
        Assert.Equal(560, max.X - min.X, 1f);
    }

    [Fact]
    public void It_shows_what_it_was_given()
    {
        var tooltip = Tooltip.SetTitle("うみ").Show();
        Frames(2);
        var panel = Panel(tooltip);
        Assert.Equal(("うみ", "海"), (panel.Child("Title")!.Get<Label>()!.Text, panel.Child("Text")!.Get<Label>()!.Text));
        Assert.Equal((true, false, false), (panel.Child("Title")!.ActiveSelf, panel.Child("SubText")!.ActiveSelf, panel.Child("Image")!.ActiveSelf));

        // The second Show returns the same scene object with new content. The title of the first
        // must therefore be hidden again, since this chain sets none.
        Assert.Same(tooltip, Tooltip.SetSubText("sea").SetImage(Assets.Load<Sprite>("icons/star")).Show());
        Frames(2);
        Assert.Equal((false, true, true), (panel.Child("Title")!.ActiveSelf, panel.Child("SubText")!.ActiveSelf, panel.Child("Image")!.ActiveSelf));
    }

    [Fact]
    public void A_press_beside_it_closes_it()
    {
        MovePointer(640, 300);
        var tooltip = Tooltip.Show();
        Seconds(0.3);

        var (min, max) = Place(tooltip);
        // A click in the middle of the panel has to leave it open; only the later click at (100,
        // 100) closes it.
        Click((min.X + max.X) / 2, (min.Y + max.Y) / 2);
        Seconds(0.3);
        Assert.True(IsOpen(tooltip));

        Click(100, 100);
        Seconds(0.3);
        // Closing must also take the tooltip off the stack, or the count would stay at 1.
        Assert.Equal((false, 0), (IsOpen(tooltip), Stack.Count));

        Tooltip.Show();
        Seconds(0.3);
        Tap(Key.Enter);
        Seconds(0.3);
        Assert.False(IsOpen(tooltip));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void It_closes_alone(bool byKey)
    {
        // The tooltip is open before the popup comes. One press on the popup's button must both
        // run the confirm action and close the tooltip, and leave the stack empty.
        var (tooltip, isConfirmed) = (Tooltip.Show(), false);
        Seconds(0.3);
        var popup = PopupManager.Instance.Create(Assets.Load<PopupBlueprint>("Popups/Confirm")).SetConfirmAction(() => isConfirmed = true).Show();
        Seconds(0.5);
        Read();

        var yes = popup.Child("Content/Panel/Popup/Buttons/Confirm")!;
        // The button has to be selected before Enter is tapped, as the key acts on the selection
        // and not on a position.
        if (byKey)
            Focus.SelectByKeys(yes);
        var (x, y) = yes.Rect.ToWorld(yes.Rect.Area.Center);
        if (byKey)
            Tap(Key.Enter);
        else
            Click(x, y);
        Seconds(0.3);
        Assert.Equal((true, false, 0), (isConfirmed, IsOpen(tooltip), Stack.Count));
    }

    [Fact]
    public void Another_takes_its_place_unless_it_explains_a_part_of_it()
    {
        var word = Tooltip.Show();
        Frames(2);
        var part = PartTooltip.Show();
        Seconds(0.3);
        // A part tooltip lies on top of the word's tooltip, so both are open and the stack holds
        // two.
        Assert.Equal((true, true, 2), (IsOpen(word), IsOpen(part), Stack.Count));

        Tooltip.SetText("空").Show();
        Seconds(0.3);
        // The new main tooltip reuses the object of the first, which is why the old variable shows
        // the new text. The part is closed with the content it explained, leaving one on the
        // stack.
        Assert.Equal((true, false, 1), (IsOpen(word), IsOpen(part), Stack.Count));
        Assert.Equal("空", Panel(word).Child("Text")!.Get<Label>()!.Text);
    }

    [Fact]
    public void Each_is_noted_with_its_tag()
    {
        var notes = new NotingPlatform();
        AnalyticsManager.Instance.Init(notes);
        // The logger is added and given a frame before the first tooltip is shown. A tooltip
        // without a tag is noted as "none".
        Scenes.Add(new SceneObject("Notes")).AddComponent<TooltipLogger>();
        Frames();

        Tooltip.SetTag("Word").Show();
        Tooltip.Show();
        Assert.Equal(["Tooltip Word", "Tooltip none"], notes.Events);
    }

    /// <summary>
    /// A tag is converted when its key has no space and its text no inner tag; the full stop after
    /// it stays outside the link. The other two cases come back unchanged.
    /// </summary>
    [Theory]
    [InlineData("<tooltip key=Word/Sea>the sea</tooltip>.", "<link=localization-Word/Sea><style=Tooltip>the sea</style></link>.")]
    [InlineData("<tooltip key=the sea>the sea</tooltip>", "<tooltip key=the sea>the sea</tooltip>")]
    [InlineData("<tooltip key=Sea>the <b>sea</b></tooltip>", "<tooltip key=Sea>the <b>sea</b></tooltip>")]
    public void Its_tags_become_links(string written, string shown) => Assert.Equal(shown, new TooltipLinkFormatter().Format(written));

    [Fact]
    public void An_open_one_needs_no_memory_while_nothing_happens()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Tooltips");
        Tooltip.Show();
        // Opening may allocate, so 20 seconds pass before the counter is read. The next five
        // seconds must then add nothing on this thread.
        Seconds(20);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Seconds(5);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [PictureFact]
    public void Words_and_buttons_open_it()
    {
        var scene = Scenes.OpenOnTopNow("Scenes/Samples/Tooltips");
        Frames(2);
        var label = scene.Roots[0].Child("Letter/Text")!.Get<Label>()!;
        // First is the index of the link's first character in the label, so the click lands on the
        // second link.
        var link = label.Characters[label.Links[1].First].Area.Center;

        var (x, y) = label.Rect.ToWorld(link);
        Click(x, y);
        Seconds(0.3);
        Assert.Contains("<style=Selected>", label.Text);
        Assert.Equal("Here へ is said \"e\".", TooltipManager.Instance.Object.Children[0].GetBelow<TooltipTextView>()!.Get<Label>()!.Text);
        SavePicture("tooltip_word");

        Click(1220, 50);
        Seconds(0.3);
        SavePicture("tooltip_button");
        // The mark on the clicked word must be gone once the second click has moved on from it.
        Assert.DoesNotContain("<style=Selected>", label.Text);

        Click(200, 600);
        Tooltip.SetTitle("うみ").SetSubText("Long ago, people gave each other letters here.").SetImage(Assets.Load<Sprite>("game_pictures/picture_goodbye")).Show();
        Seconds(0.3);
        SavePicture("tooltip_full");
    }
}
