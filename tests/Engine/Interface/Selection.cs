/*
 * Checks where the highlight goes when arrows, letter keys, a gamepad or the pointer move it, and
 * which widgets each may reach. A test opens a screen from authored text, feeds input through the
 * inherited helpers and reads the name of the highlighted object. Where nothing is highlighted
 * yet, the first key or dpad push only lights a starting widget; later ones move on from there.
 */
namespace Tests.EngineTests;

public sealed class Selection : InterfaceTest
{
    /// <summary>
    /// The entry ends in a comma, so several can be joined, or put after other entries, without a
    /// separator.
    /// </summary>
    private static string ButtonAt(string name, int x, int y) => $$"""
        { "name": "{{name}}", "rect": { "anchor": "bottomLeft", "at": [{{x}}, {{y}}], "size": [100, 40] },
          "Image": { "sprite": "faces/rest" }, "Button": { "highlightedFace": "faces/hover" } },
        """;

    /// <summary>
    /// Rows and columns are slightly off: c1 lies 10 lower than its row, b2 20 further right than
    /// b1, and wide between two columns. Keys must therefore pick the nearest widget instead of an
    /// aligned one. Up from wide finds a2, 100 to the side, before b2, which is 120 away.
    /// </summary>
    private SceneObject OpenGrid() => OpenScreen(
        ButtonAt("a1", 0, 600) + ButtonAt("b1", 200, 600) + ButtonAt("c1", 400, 590)
        + ButtonAt("a2", 0, 500) + ButtonAt("b2", 220, 500)
        + ButtonAt("wide", 100, 400));

    private static string? Highlighted() => Focus.Highlighted?.Object.Name;

    [Theory]
    [InlineData("a1", Key.Right, "b1")]
    [InlineData("b1", Key.Right, "c1")]
    [InlineData("b1", Key.D, "c1")]
    [InlineData("a1", Key.S, "a2")]
    [InlineData("c1", Key.Left, "b1")]
    [InlineData("c1", Key.Right, "c1")]
    [InlineData("a1", Key.Down, "a2")]
    [InlineData("c1", Key.Down, "b2")]
    [InlineData("b2", Key.Up, "b1")]
    [InlineData("a2", Key.Down, "wide")]
    [InlineData("wide", Key.Up, "a2")]
    public void Arrows_move_to_what_lies_there(string from, Key key, string to)
    {
        var screen = OpenGrid();
        // Spends the press that only brings up a highlight, before the start is set.
        Tap(Key.Up);
        Focus.Select(screen.Child(from));

        Tap(key);
        Assert.Equal(to, Highlighted());
        // Exactly one face may be lit, so the button that was left must have changed back.
        Assert.Equal([to], screen.Children.Where(child => Face(child) == "hover").Select(child => child.Name));
    }

    [Fact]
    public void A_gamepad_reaches_and_presses_everything_the_mouse_does()
    {
        var clicked = "";
        foreach (var button in OpenGrid().GetAllBelow<Button>())
            button.Clicked.Subscribe(_ => clicked += button.Object.Name);
        var gamepad = PlugInGamepad();

        Push(gamepad.Find("dpad")!, 0, -1);
        // Back to neutral, so that the next push counts as a new one.
        Push(gamepad.Find("dpad")!, 0, 0);
        Tap(gamepad.Find("south")!);
        Push(gamepad.Find("dpad")!, 0, -1);
        Tap(gamepad.Find("south")!);

        Assert.Equal("a1a2", clicked);
    }

    [Fact]
    public void Covered_disabled_and_hidden_widgets_are_left_out()
    {
        var screen = OpenGrid();
        screen.Child("b1")!.Get<Button>()!.Interactable = false;
        screen.Child("a2")!.SetActive(false);
        // Covers b2 but leaves wide free. With b1 disabled and a2 inactive, Down from a1 lands on
        // wide, and Right from a1 passes over b1 to c1.
        Picture("curtain", 100, 450, 400, 100).AddComponent<CanvasGroup>();
        Root.Get<Canvas>()!.SortingOrder = 1;
        Tap(Key.Down);
        Assert.Equal("a1", Highlighted());

        Tap(Key.Down);
        Assert.Equal("wide", Highlighted());
        Tap(Key.Up);
        Tap(Key.Right);
        Assert.Equal("c1", Highlighted());
    }

    [Fact]
    public void Keys_begin_with_no_way_out_and_never_reach_what_only_a_click_means()
    {
        OpenScreen("""
            { "name": "space", "rect": "stretch", "TouchArea": {}, "Button": { "keyReach": "none" } },
            { "name": "leave", "rect": { "anchor": "topLeft", "size": [40, 40] }, "Image": {}, "Button": { "keyReach": "notFirst" } },
            """ + ButtonAt("a", 0, 500) + ButtonAt("b", 200, 500));

        // The keys are tapped one by one while the names are joined. The second Right and second
        // Left find nothing and stay put.
        Assert.Equal("a b b a a leave", string.Join(' ', new[] { Key.Down, Key.Right, Key.Right, Key.Left, Key.Left, Key.Up }.Select(key =>
        {
            Tap(key);
            return Highlighted();
        })));
    }

    [Fact]
    public void Keys_pass_a_disabled_widget_by_and_do_not_go_on_to_the_way_out_behind_it()
    {
        var screen = OpenScreen("""
            { "name": "leave", "rect": { "anchor": "topLeft", "size": [40, 40] }, "Image": {}, "Button": { "keyReach": "notFirst" } },
            """ + ButtonAt("done", 0, 500) + ButtonAt("open", 300, 500) + ButtonAt("word", 0, 300));
        screen.Child("done")!.Get<Button>()!.Interactable = false;
        Focus.SelectByKeys(screen.Child("word")!);
        Tap(Key.Up);
        Assert.Equal("open", Highlighted());

        // With both buttons of the row disabled, only the way out is left above.
        screen.Child("open")!.Get<Button>()!.Interactable = false;
        Focus.SelectByKeys(screen.Child("word")!);
        Tap(Key.Up);
        Assert.Equal("leave", Highlighted());
    }

    [Fact]
    public void Only_one_widget_looks_chosen_by_mouse_or_keys()
    {
        OpenGrid();
        MovePointer(250, 620);
        Assert.Equal("b1", Highlighted());

        Tap(Key.Left);
        Assert.Equal("a1", Highlighted());
        // The pointer rested on b1 all along; it takes over again only once it moves, if only by
        // one.
        MovePointer(251, 620);
        Assert.Equal("b1", Highlighted());
    }

    [Fact]
    public void A_click_leaves_nothing_for_the_submit_key_to_repeat()
    {
        var clicks = 0;
        var screen = OpenGrid();
        screen.Child("a1")!.Get<Button>()!.Clicked.Subscribe(_ => clicks++);
        Focus.Select(screen.Child("a1"));
        Tap(Key.Enter);
        Assert.Equal(1, clicks);

        Click(50, 620);
        // A repeat by Enter would make this three.
        Tap(Key.Enter);
        Assert.Equal(2, clicks);
    }
}
