/*
 * Checks scrolling by wheel, drag, flick, bar and keys, and a list that reuses its rows. Most
 * tests get their view from OpenView, feed it input and read VerticalPosition, which is 1 at the
 * top of the content and 0 at its end. With content of 300 in a window of 100 there are 200 units
 * to scroll, so 50 units are a quarter. Clicks on the buttons in the content are counted, to tell
 * a drag from a click.
 */
namespace Tests.EngineTests;

/// <summary>A window of 200 x 100 at the lower left of the screen, and content three times as high.</summary>
public sealed class Scrolling : InterfaceTest
{
    /// <summary>
    /// Shared by the tests, so OpenView sets it back to zero.
    /// </summary>
    private static int _clicks;

    /// <summary>
    /// The text in more lands inside the "ScrollView" object, so it must begin with a comma.
    /// </summary>
    private ScrollView OpenView(string more = "")
    {
        _clicks = 0;
        var screen = OpenScreen($$"""
            { "name": "Window", "rect": { "anchor": "bottomLeft", "size": [200, 100] }, "Image": {}, "Mask": {},
              "ScrollView": { "content": "#Content", "verticalBar": "#Bar" {{more}} }, "children": [
                { "name": "Content", "rect": { "anchor": "stretchTop", "size": [0, 300] }, "children": [
                    { "name": "Top", "rect": { "anchor": "topLeft", "size": [100, 50] }, "Image": {}, "Button": {} },
                    { "name": "Middle", "rect": { "anchor": "topLeft", "at": [0, -120], "size": [100, 50] }, "Image": {}, "Button": {} },
                    { "name": "Bottom", "rect": { "anchor": "bottomLeft", "size": [100, 50] }, "Image": {}, "Button": {} } ] },
                { "name": "Bar", "rect": { "anchor": "stretchRight", "size": [10, 0] }, "Image": {}, "ScrollBar": { "thumb": "#Thumb" }, "children": [
                    { "name": "Thumb", "rect": "stretch", "Image": {} } ] } ] }
            """);
        foreach (var button in screen.GetAllBelow<Button>())
            button.Clicked.Subscribe(_ => _clicks++);
        return screen.GetBelow<ScrollView>()!;
    }

    /// <summary>
    /// Negative notches scroll towards the end of the content.
    /// </summary>
    private static void Wheel(float notches)
    {
        Input.Feed(InputEvent.Move(Input.Mouse.Scroll, new Vector2(0, notches)));
        Frames();
    }

    [Fact]
    public void The_wheel_moves_the_content_between_its_ends()
    {
        var view = OpenView(""", "sensitivity": 50""");
        var heard = new List<Vector2>();
        view.Moved.Subscribe(heard.Add);
        Assert.Equal((1f, 0f), (view.VerticalPosition, view.HorizontalPosition));

        MovePointer(50, 50);
        // One notch is 50 of 200 units, so 1 becomes 0.75. Nine more would go far beyond the end
        // and stop at 0.
        Wheel(-1);
        Assert.Equal(0.75f, view.VerticalPosition);
        Wheel(-9);
        Assert.Equal(0, view.VerticalPosition);
        Assert.Equal([new Vector2(0, 0.75f), Vector2.Zero], heard);

        // A disabled view ignores the wheel.
        view.Enabled = false;
        Wheel(1);
        Assert.Equal(0, view.VerticalPosition);
    }

    [Fact]
    public void A_drag_takes_the_content_along_and_is_no_click()
    {
        var view = OpenView();
        // This presses the Top button, so a click would be counted if the drag did not cancel it.
        PressPointer(50, 60);
        // Five pixels do not begin a drag yet.
        MovePointer(50, 65);
        Assert.Equal(1, view.VerticalPosition);
        MovePointer(50, 80);
        MovePointer(50, 120);
        // The drag counts from 65, the last place before it began: 120 - 65 = 55.
        Assert.Equal(1 - 55 / 200f, view.VerticalPosition, 0.001);

        // Holding still lets the speed die away, so the release does not become a flick.
        Seconds(1);
        ReleasePointer();
        Seconds(1);
        Assert.Equal(1 - 55 / 200f, view.VerticalPosition, 0.001);
        Assert.Equal(0, _clicks);

        // After 55 units this point is 80 + 55 = 135 below the top of the content, on the Middle
        // button.
        Click(50, 20);
        Assert.Equal(1, _clicks);
    }

    [Fact]
    public void Quick_swipes_from_the_same_place_all_count()
    {
        var view = OpenView();
        foreach (var reached in (float[])[0.75f, 0.5f, 0.25f])
        {
            PressPointer(50, 30);
            MovePointer(50, 60);
            MovePointer(50, 80);
            ReleasePointer();
            // Ends the flick, which would otherwise add to the way. A swipe covers 50 units, or
            // 0.25; the tolerance of 0.11 is small enough to notice one that was lost.
            view.Stop();
            Assert.Equal(reached, view.VerticalPosition, 0.11);
        }
    }

    [Fact]
    public void A_flick_goes_on_until_it_is_stopped()
    {
        var view = OpenView();
        PressPointer(50, 10);
        // Small steps up to the release give the content a speed.
        for (var y = 15; y < 60; y += 5)
            MovePointer(50, y);
        ReleasePointer();
        var atRelease = view.VerticalPosition;
        Seconds(0.1);
        // 0.02 is 4 units that the content must cover by itself.
        Assert.True(view.VerticalPosition < atRelease - 0.02f);

        // A press alone stops the content, without a move.
        PressPointer(50, 50);
        var stopped = view.VerticalPosition;
        Seconds(0.2);
        Assert.Equal(stopped, view.VerticalPosition);
    }

    [Theory]
    [InlineData("clamped", false)]
    [InlineData("elastic", true)]
    public void Only_elastic_content_gives_way_at_its_end(string movement, bool givesWay)
    {
        var view = OpenView($$""", "movement": "{{movement}}" """);
        PressPointer(50, 90);
        // Pulls the content down although it is at its top already. Past 1.05 means more than 10
        // units beyond the end.
        MovePointer(50, 70);
        MovePointer(50, 10);
        Assert.Equal(givesWay, view.VerticalPosition > 1.05f);

        ReleasePointer();
        // Elastic content must be back at exactly 1 within this second.
        Seconds(1);
        Assert.Equal(1, view.VerticalPosition);
    }

    [Fact]
    public void The_bar_shows_and_moves_the_seen_part()
    {
        var view = OpenView();
        var bar = view.VerticalBar!;
        var thumb = bar.Object.Child("Thumb")!.Rect;
        // A third of the content is seen, so the thumb takes a third of the bar's 100.
        Assert.Equal((1f, 33.3f), (bar.Value, MathF.Round(thumb.Size.Y, 1)));

        PressPointer(195, 90);
        // The thumb has 100 - 33.33 = 66.67 to travel; half of that is half of the content.
        MovePointer(195, 90 - 33.33f);
        Assert.Equal(0.5f, view.VerticalPosition, 0.01);
        ReleasePointer();
        bar.Value = 0;
        Assert.Equal(0, view.VerticalPosition);

        // Content of 80 fits into the window: nothing is left to scroll, and the bar hides.
        view.Content.SizeDelta = new Vector2(0, 80);
        Frames(2);
        Assert.Equal((1f, 1f, false), (view.VerticalPosition, bar.Size, bar.Object.ActiveInHierarchy));
    }

    [Fact]
    public void Keys_reach_what_is_scrolled_out_of_sight()
    {
        var view = OpenView();
        string[] way = ["Top", "Middle", "Bottom", "Middle", "Top"];
        // The first key only highlights Top; the loop then goes down twice and up again.
        Tap(Key.Down);
        for (var i = 0; i < way.Length; i++)
        {
            Assert.Equal(way[i], Focus.Highlighted?.Object.Name);
            var area = Focus.Highlighted!.Rect;
            // A button is 50 high, so with its lower edge between 0 and 50 it is wholly inside the
            // window.
            Assert.InRange(area.Position.Y + area.Area.Bottom, 0, 50);
            Tap(i < 2 ? Key.Down : Key.Up);
        }
    }

    [Fact]
    public void Keys_leave_a_list_only_when_it_has_no_more_widgets_in_their_direction()
    {
        // Below Word, Row is much nearer than Sentence, which stands at the far right of the page.
        // It lies outside the list, though, so Sentence must come first.
        var screen = OpenScreen("""
            { "name": "Page", "rect": { "anchor": "bottomLeft", "at": [200, 100], "size": [400, 200] }, "Image": {}, "Mask": {},
              "ScrollView": { "content": "#Content" }, "children": [
                { "name": "Content", "rect": { "anchor": "stretchTop", "size": [0, 500] }, "children": [
                    { "name": "Word", "rect": { "anchor": "topLeft", "size": [60, 40] }, "Image": {}, "Button": {} },
                    { "name": "Sentence", "rect": { "anchor": "topRight", "at": [0, -100], "size": [60, 40] }, "Image": {}, "Button": {} } ] } ] },
            { "name": "Row", "rect": { "anchor": "bottomLeft", "at": [140, 130], "size": [60, 40] }, "Image": {}, "Button": {} }
            """);
        Focus.SelectByKeys(screen.GetBelow<Button>()!.Object);
        foreach (var next in (string[])["Sentence", "Row"])
        {
            Tap(Key.Down);
            Assert.Equal(next, Focus.Highlighted?.Object.Name);
        }
    }

    /// <summary>
    /// Fractional measures whose rounding could leave a rest that is never scrolled away, so that
    /// TakeStep would go on reporting a step.
    /// </summary>
    [Theory]
    [InlineData(344, 472.0909f, 0.5f)]
    [InlineData(298, 2707.6667f, 0.4f)]
    [InlineData(200, 2689.3635f, 0)]
    public void Steps_end_with_the_content_whatever_its_measures(float window, float content, float pivot)
    {
        var view = OpenView();
        view.Window.SizeDelta = new Vector2(200, window);
        (view.Content.Pivot, view.Content.SizeDelta) = (new Vector2(0.5f, pivot), new Vector2(0, content));
        view.VerticalPosition = 0.3f;

        var steps = 0;
        // Goes to one end, to the other and back. The limit of 1000 ends the loop if TakeStep
        // never returns false; steps counts all three ways together.
        foreach (var way in (int[])[-1, 1, -1])
            while (steps < 1000 && view.TakeStep(new Point(0, way)))
                steps++;
        Assert.InRange(steps, 3, 100);
    }

    [Fact]
    public void A_long_list_fills_only_the_rows_that_are_seen()
    {
        // Must exist before the screen opens, because the list refers to it as "Rows/Word".
        Write("Rows/Word.json", """{ "name": "Word", "rect": { "anchor": "stretchTop", "size": [0, 30] } }""");
        // Starts inactive, so that FillRow and RowCount are set before the list first fills its
        // rows.
        var view = OpenScreen("""
            { "name": "Window", "rect": { "anchor": "bottomLeft", "size": [200, 100] }, "Image": {}, "Mask": {}, "active": false,
              "ScrollView": { "content": "#Content" }, "RecyclingList": { "row": "Rows/Word", "spacing": 10 },
              "children": [ { "name": "Content", "rect": { "anchor": "stretchTop", "size": [0, 0] } } ] }
            """).Child("Window")!;
        var list = view.Get<RecyclingList>()!;
        var filled = new List<int>();
        // The name carries the index, which lets Seen tell which row an object shows at the
        // moment.
        list.FillRow = (row, index) =>
        {
            row.Name = $"{index}";
            filled.Add(index);
        };

        // Position is the upper edge of a row and 30 below it the lower one; a row counts as soon
        // as a part of it is inside the window. Sorted from the top down.
        string[] Seen() => [.. list.View.Content.Object.Children
            .Where(row => row.ActiveSelf && row.Rect.Position.Y > 0 && row.Rect.Position.Y - 30 < 100)
            .OrderByDescending(row => row.Rect.Position.Y).Select(row => row.Name)];

        list.RowCount = 1000;
        view.SetActive(true);
        Frames();
        Assert.Equal(["0", "1", "2"], Seen());
        // Rows stand 40 apart, so three are in sight, and two more are filled ahead.
        Assert.Equal([0, 1, 2, 3, 4], filled);

        filled.Clear();
        // Moves by 85 units: the content is 1000 * 40 - 10 high, and the window of 100 is not part
        // of the way. Sight then runs from 85 to 185, over rows 2 to 4, and only row 5 needs
        // filling.
        list.View.VerticalPosition -= 85 / (1000 * 40 - 10 - 100f);
        Assert.Equal(["2", "3", "4"], Seen());
        Assert.Equal([5], filled);

        // Brings the row to the middle of the window, with one neighbor on either side.
        list.ScrollTo(500);
        Assert.Equal(["499", "500", "501"], Seen());
        list.View.VerticalPosition = 0;
        Assert.Equal(["997", "998", "999"], Seen());

        list.Clear();
        Assert.Empty(Seen());
        // FillRow is still in place after Clear, and the new rows appear without a frame.
        list.RowCount = 2;
        Assert.Equal(["0", "1"], Seen());

        filled.Clear();
        // Fills the rows again although neither their number nor the position has changed.
        list.Refresh();
        Assert.Equal([0, 1], filled);
    }
}
