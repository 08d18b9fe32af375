/*
 * Checks how rows, columns and flows place their children and size themselves. A test builds boxes
 * with Box and Text, adds layouts through With, lets Frames or Canvas.LayOut do the work and
 * compares the result of Places. Words stands in for a text whose height depends on its width, so
 * that line breaks can be reckoned without a font. Impatient forces a layout in the middle of an
 * activation.
 */
namespace Tests.EngineTests;

public sealed class Layouts : InterfaceTest
{
    /// <summary>Words of 50 x 20 that break their line where the width ends.</summary>
    private sealed class Words : Component, IMeasured
    {
        private int _count = 1;

        public int Count
        {
            set
            {
                _count = value;
                // A new count changes the preferred size, which the layout learns only through
                // this request.
                Layout.Request();
            }
        }

        public float PreferredWidth => _count * 50;

        /// <summary>
        /// At least one word stands in a line, which also avoids a division by zero below a width
        /// of 50. Five words in 120: two to a line, three lines, 60 high.
        /// </summary>
        public float GetPreferredHeight(float width) => MathF.Ceiling(_count / Math.Max(1, MathF.Floor(width / 50))) * 20;
    }

    /// <summary>Lays out the canvas as soon as it is enabled, before its children are.</summary>
    private sealed class Impatient : Component
    {
        protected override void OnEnabled() => Canvas.LayOut();
    }

    /// <summary>
    /// The box starts at 1 x 1, so a right size in a test can only come from the layout.
    /// </summary>
    private SceneObject Text(int words, SceneObject parent)
    {
        var text = Box($"{words} words", 0, 0, 1, 1, parent);
        text.AddComponent<Words>().Count = words;
        return text;
    }

    private static T With<T>(SceneObject box, Action<T>? change = null) where T : Component, new()
    {
        var component = box.AddComponent<T>();
        change?.Invoke(component);
        return component;
    }

    /// <summary>Where the children stand, from the upper left of their parent: "x,y width x height".</summary>
    private static string[] Places(SceneObject parent) => [.. parent.Children.Where(child => child.ActiveSelf).Select(child =>
    {
        // Area is relative to the pivot, so the position is added. Heights are turned around to
        // count down from the parent's upper edge.
        var (rect, room) = (child.Rect, parent.Rect.Area);
        var corner = rect.LocalPosition + new Vector2(rect.Area.Left, rect.Area.Top);
        return $"{corner.X - room.Left},{room.Top - corner.Y} {rect.Size.X}x{rect.Size.Y}";
    })];

    /// <summary>
    /// The children take 40 + 10 + 60 = 110 of the 280 inside the padding. Centered, the first
    /// begins at 10 + 170 / 2 = 95; at the right, at 300 - 10 - 110 = 180.
    /// </summary>
    [Theory]
    [InlineData(Alignment.TopLeft, "10,10 40x20", "60,10 60x30")]
    [InlineData(Alignment.Center, "95,40 40x20", "145,35 60x30")]
    [InlineData(Alignment.BottomRight, "180,70 40x20", "230,60 60x30")]
    public void A_row_stands_where_its_alignment_says(Alignment alignment, string first, string second)
    {
        var row = Box("row", 0, 0, 300, 100);
        Box("a", 0, 0, 40, 20, row);
        // An inactive child must take neither width nor spacing.
        Box("hidden", 0, 0, 70, 20, row).SetActive(false);
        // The preferred size of the item wins over the 5 x 5 of its box.
        With<LayoutItem>(Box("b", 0, 0, 5, 5, row), item => (item.PreferredWidth, item.PreferredHeight) = (60, 30));
        With<HorizontalLayout>(row, layout => (layout.Padding, layout.Spacing, layout.Alignment) = (Padding.All(10), 10, alignment));
        Frames();

        Assert.Equal([first, second], Places(row));
    }

    [Fact]
    public void Flexible_children_share_what_the_others_leave()
    {
        var row = Box("row", 0, 0, 300, 50);
        Box("fixed", 0, 0, 60, 20, row);
        With<LayoutItem>(Box("one", 0, 0, 0, 20, row), item => item.FlexibleWidth = 1);
        With<LayoutItem>(Box("two", 0, 0, 0, 20, row), item => item.FlexibleWidth = 2);
        // The fixed child leaves 240, shared 1 : 2 as 80 and 160. Stretches gives the children the
        // full height of 50.
        With<HorizontalLayout>(row).Stretches = true;
        Frames();
        Assert.Equal(["0,0 60x50", "60,0 80x50", "140,0 160x50"], Places(row));

        // Now 30 are left, shared as 10 and 20; the widths given before must not count as needs.
        row.Rect.Size = new Vector2(90, 50);
        Frames();
        Assert.Equal(["0,0 60x50", "60,0 10x50", "70,0 20x50"], Places(row));
    }

    [Fact]
    public void Text_breaks_its_lines_and_pushes_down_what_follows()
    {
        var page = Box("page", 0, 0, 120, 10);
        var text = Text(5, page);
        Box("picture", 0, 0, 30, 30, page);
        // Two words fit into a line of 120, so five take three lines: 60 + 5 + 30 = 95 for the
        // page.
        With<VerticalLayout>(page, layout => (layout.FitsHeight, layout.Spacing) = (true, 5));
        Frames();
        Assert.Equal(["0,0 120x60", "0,65 30x30"], Places(page));
        Assert.Equal(95, page.Rect.Size.Y);

        text.Get<Words>()!.Count = 2;
        // Lays out at once, without a frame. Two words need one line: 20 + 5 + 30 = 55.
        Canvas.LayOut();
        Assert.Equal(["0,0 100x20", "0,25 30x30"], Places(page));
        Assert.Equal(55, page.Rect.Size.Y);
    }

    [Fact]
    public void An_inner_layout_takes_the_size_of_its_content_inside_an_outer_one()
    {
        var list = Box("list", 0, 0, 400, 300);
        var button = Box("button", 0, 0, 1, 1, list);
        Text(3, button);
        Box("next", 0, 0, 10, 10, list);
        // Three words are 150 x 20; with 8 at the sides and 6 above and below, the button becomes
        // 166 x 32, and the outer list must use that size.
        With<HorizontalLayout>(button, layout => (layout.FitsWidth, layout.FitsHeight, layout.Padding) = (true, true, new Padding(8, 6, 8, 6)));
        With<VerticalLayout>(list);
        Frames();

        Assert.Equal(["0,0 166x32", "0,32 10x10"], Places(list));
        Assert.Equal(["8,6 150x20"], Places(button));
    }

    [Fact]
    public void A_flow_goes_on_in_a_new_line()
    {
        var flow = Box("flow", 0, 0, 100, 200);
        foreach (var width in (int[])[40, 50, 60, 20])
            Box("word", 0, 0, width, 20, flow);
        // 40 + 10 + 50 fills the width of 100 exactly and still fits. The next line begins at 20 +
        // 4 = 24, and two lines make 44.
        With<FlowLayout>(flow, layout => (layout.Spacing, layout.LineSpacing, layout.FitsHeight) = (10, 4, true));
        Frames();

        Assert.Equal(["0,0 40x20", "50,0 50x20", "0,24 60x20", "70,24 20x20"], Places(flow));
        Assert.Equal(44, flow.Rect.Size.Y);
    }

    [Fact]
    public void A_steady_interface_allocates_nothing()
    {
        for (var i = 0; i < 20; i++)
        {
            var row = Picture("row", 0, i * 30, 300, 30);
            Text(2, row);
            Picture("icon", 0, 0, 20, 20, row);
            With<HorizontalLayout>(row);
        }

        // The first frames do the layout and the one-time allocations, so that only the steady
        // state is counted.
        Frames(3);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(10);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void What_appears_is_laid_out_even_if_somebody_asks_for_sizes_meanwhile()
    {
        var box = Box("Box", 0, 0, 100, 100);
        // Inactive while it is built, so that OnEnabled of Impatient runs only at the activation
        // below.
        box.SetActive(false);
        box.AddComponent<Impatient>();
        var row = Box("Row", 0, 0, 0, 20, box);
        With<HorizontalLayout>(row, layout => layout.FitsWidth = true);
        Text(3, row);
        Frames();

        // Impatient lays out before the row and its text are enabled. That early pass must not use
        // up the layout they need: 3 * 50 = 150.
        box.SetActive(true);
        Frames();
        Assert.Equal(150, row.Rect.Size.X);
    }
}
