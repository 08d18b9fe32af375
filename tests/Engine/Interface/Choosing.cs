/*
 * Drives a dropdown with pointer and keys and checks its value, its caption, the place of its list
 * and the changes it reports. OpenDropdown builds the widget from JSON and subscribes Heard to it;
 * a test then opens, chooses or cancels and compares Heard with the values that should have been
 * announced. Caption and Span read back what the user would see.
 */
namespace Tests.EngineTests;

public sealed class Choosing : InterfaceTest
{
    /// <summary>
    /// Shared by the tests, so OpenDropdown empties it before it builds a new dropdown.
    /// </summary>
    private static readonly List<int> Heard = [];

    /// <summary>
    /// The text in more lands inside the "Dropdown" object behind "row", so it must begin with a
    /// comma, as in , "value": 5.
    /// </summary>
    private Dropdown OpenDropdown(int y, int options, string more = "")
    {
        Heard.Clear();
        var dropdown = OpenScreen($$"""
            { "name": "Mode", "rect": { "anchor": "bottomLeft", "at": [100, {{y}}], "size": [200, 40] }, "Image": {},
              "Dropdown": { "caption": "#Caption", "options": [{{string.Join(',', Enumerable.Range(0, options).Select(i => $"\"Mode {i}\""))}}],
                "list": { "name": "List", "rect": { "size": [0, 170] }, "Image": {}, "ScrollView": { "content": "#Rows" }, "children": [
                    { "name": "Window", "rect": { "anchor": "stretch", "margin": 5 }, "Mask": {}, "children": [
                        { "name": "Rows", "rect": { "anchor": "stretchTop" }, "VerticalLayout": { "stretches": true, "fitsHeight": true } } ] } ] },
                "row": { "name": "Row", "rect": { "size": [100, 40] }, "Image": { "sprite": "faces/rest" }, "Toggle": { "onFace": "faces/on" }, "children": [
                    { "name": "Text", "rect": "stretch", "Label": {} } ] } {{more}} },
              "children": [ { "name": "Caption", "rect": "stretch", "Label": {} } ] }
            """).GetBelow<Dropdown>()!;
        dropdown.Changed.Subscribe(Heard.Add);
        return dropdown;
    }

    private static string Caption(Dropdown dropdown) => dropdown.Object.Child("Caption")!.Get<Label>()!.Text;

    /// <summary>
    /// Works only while the list is open, since it looks for it under a "Curtain" beside the
    /// dropdown. Gives the lower left corner and the size.
    /// </summary>
    private static string Span(Dropdown dropdown)
    {
        var list = dropdown.Object.Parent!.Child("Curtain/List")!.Rect;
        var corner = list.Position + list.Area.Min;
        return $"{corner.X},{corner.Y} {list.Size.X}x{list.Size.Y}";
    }

    [Fact]
    public void A_click_opens_the_list_and_another_chooses()
    {
        var dropdown = OpenDropdown(400, 3);
        Assert.Equal("Mode 0", Caption(dropdown));

        Click(150, 420);
        // Three rows of 40 and a margin of 5 at both ends make 130, hung below the dropdown: 400 -
        // 130 = 270.
        Assert.Equal("100,270 200x130", Span(dropdown));
        // 5 for the margin and 60 for one and a half rows hit the middle of the second row.
        Click(150, 400 - 5 - 60);
        Assert.Equal((1, "Mode 1", false), (dropdown.Value, Caption(dropdown), dropdown.IsOpen));
        Assert.Equal([1], Heard);

        // A click beside the open list closes it without a choice, and Space must not open it
        // again.
        Click(150, 420);
        Click(800, 20);
        Assert.False(dropdown.IsOpen);
        Assert.Equal([1], Heard);
        Tap(Key.Space);
        Assert.False(dropdown.IsOpen);
    }

    /// <summary>
    /// Nine rows need 370 but the list stays at 170. From 400 it hangs down to 230; at 50 there is
    /// no room below, so it stands on the upper edge, 50 + 40 = 90. A single row needs 50 and just
    /// fits below.
    /// </summary>
    [Theory]
    [InlineData(400, 9, "100,230 200x170")]
    [InlineData(50, 9, "100,90 200x170")]
    [InlineData(50, 1, "100,0 200x50")]
    public void The_list_opens_where_there_is_room(int y, int options, string span)
    {
        var dropdown = OpenDropdown(y, options);
        dropdown.Open();
        Frames();
        Assert.Equal(span, Span(dropdown));
    }

    [Fact]
    public void Keys_open_choose_and_cancel()
    {
        var dropdown = OpenDropdown(400, 9, """, "value": 5""");
        // The first Down only highlights the dropdown; Enter opens it with the current choice
        // highlighted.
        Tap(Key.Down);
        Tap(Key.Enter);
        Assert.Equal("Mode 5", Focus.Highlighted!.GetBelow<Label>()!.Text);

        Tap(Key.Down);
        Tap(Key.Down);
        Tap(Key.Enter);
        Assert.Equal(7, dropdown.Value);
        Assert.Same(dropdown, Focus.Highlighted);

        // Escape closes the list without a change, so 7 stays the only value heard.
        Tap(Key.Enter);
        Tap(Key.Escape);
        Assert.False(dropdown.IsOpen);
        Assert.Equal([7], Heard);
    }

    [Fact]
    public void None_can_be_chosen_and_texts_can_change()
    {
        var dropdown = OpenDropdown(400, 3, """, "value": -1""");
        Assert.Equal((-1, ""), (dropdown.Value, Caption(dropdown)));

        // Setting the same value twice is heard once.
        dropdown.Value = 2;
        dropdown.Value = 2;
        // New options keep the index and renew the caption.
        dropdown.SetOptions(["一", "二", "三"]);
        Assert.Equal((2, "三"), (dropdown.Value, Caption(dropdown)));
        // A silent change is not heard, and without options Open has no effect.
        dropdown.SetSilently(-1);
        dropdown.SetOptions(null);
        dropdown.Open();
        Assert.False(dropdown.IsOpen);
        Assert.Equal([2], Heard);
    }
}
