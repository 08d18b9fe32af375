/*
 * Checks what a label makes of its text: vertices, line breaks, sizes, alignment and fonts. A test
 * puts a label up with Show, changes properties or the box, runs frames where needed, and reads
 * characters, lines or vertices back. Sizes are in canvas units, in which a line of default text
 * is 32 high and a further one adds 40; multiplied by the canvas scale they become screen pixels.
 * The screen size is shared state, so tests that need another one set it before showing the label,
 * and Dispose puts it back.
 */
namespace Tests.EngineTests;

public sealed class Labels : LabelTest
{
    /// <summary>
    /// xUnit disposes the test object after every case, so a case that resized the screen does not
    /// hand its size on to the next one.
    /// </summary>
    public override void Dispose()
    {
        Screen.Resize(1280, 720);
        base.Dispose();
    }

    [Fact]
    public void Characters_can_be_moved_and_coloured_until_they_are_restored()
    {
        var label = Show("abc");
        // An inked character takes four vertices, so index 4 is the first corner of 'b'.
        var (place, color) = (label.Vertices[4].Position, label.Vertices[4].Color);

        label.Vertices[4].Position += new Vector2(3, 5);
        label.Vertices[4].Color = Color.Red;
        Frames();
        Assert.Equal((place + new Vector2(3, 5), Color.Red), (label.Vertices[4].Position, label.Vertices[4].Color));

        label.Restore();
        Assert.Equal((place, color), (label.Vertices[4].Position, label.Vertices[4].Color));
    }

    [Fact]
    public void The_preferred_size_shows_everything()
    {
        var label = Show("The quick brown fox<br>jumps", width: 100);
        var (width, height) = (label.PreferredWidth, label.GetPreferredHeight(label.PreferredWidth));
        label.Rect.Size = new Vector2(width, height);

        Assert.Equal(["The quick brown fox", "jumps"], ReadLines(label));
        Assert.Equal(height, label.Rect.Area.Top - Find(label, 'j').Area.Bottom);

        // Two units less no longer hold the first line, which breaks in two. That makes three
        // lines, 32 + 40 + 40 = 112 high.
        label.Rect.Size = new Vector2(width - 2, height);
        Assert.Equal(3, label.Lines.Length);
        Assert.Equal(112, label.PreferredHeight);
    }

    /// <summary>
    /// The last box is lower than even a line of 16, yet 16 is expected: on this screen the fitting
    /// stops there and lets the text overflow.
    /// </summary>
    [Theory]
    [InlineData(600, 40, 32)]
    [InlineData(200, 40, 16)]
    [InlineData(20, 10, 16)]
    public void A_text_takes_the_largest_size_that_fits(float width, float height, float size)
    {
        var label = Show("The quick brown fox", width, height);
        label.FitsSize = true;

        Assert.Equal(size, label.Characters[0].Size);
    }

    /// <summary>
    /// The box is 600 by 200 and heights count upwards. The two characters measure 64 by 32, so in
    /// the middle they start at (600 - 64) / 2 = 268 with their top at 100 + 16 = 116. Flush pushes
    /// them to opposite edges.
    /// </summary>
    [Theory]
    [InlineData(TextAlignment.Left, VerticalAlignment.Top, 0, 200)]
    [InlineData(TextAlignment.Center, VerticalAlignment.Middle, 268, 116)]
    [InlineData(TextAlignment.Right, VerticalAlignment.Bottom, 536, 32)]
    [InlineData(TextAlignment.Flush, VerticalAlignment.Top, 0, 200)]
    public void A_text_stands_where_it_is_aligned(TextAlignment alignment, VerticalAlignment vertical, float left, float top)
    {
        var label = Show("日本");
        (label.Alignment, label.VerticalAlignment) = (alignment, vertical);

        Assert.Equal(new Vector2(left, top), new Vector2(Find(label, '日').Area.Left, Find(label, '日').Area.Top));
        Assert.Equal(alignment == TextAlignment.Flush ? 600 : left + 64, Find(label, '本').Area.Right);
    }

    /// <summary>
    /// A dot is a sixteenth of the character size in screen pixels, so 1.5 stands for 24 pixels and
    /// 3 for 48.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 2)]
    [InlineData(1920, 1080, 3)]
    [InlineData(2560, 1440, 4)]
    [InlineData(1024, 768, 1.5f)]
    [InlineData(1600, 900, 2.5f)]
    public void Dots_are_whole_or_half_pixels_on_every_screen(int width, int height, float dot)
    {
        Screen.Resize(width, height);
        var label = Show("日 Fish 0.5");
        Frames();

        var scale = label.Canvas!.Scale;
        foreach (var character in label.Characters)
        {
            Assert.Equal(dot * 16, character.Size * scale);
            // Rounding to three decimals removes float noise, so that the remainder is zero for a
            // whole pixel.
            Assert.Equal(0, MathF.Round(character.Area.Left * scale, 3) % 1);
            Assert.Equal(0, MathF.Round(character.Area.Top * scale, 3) % 1);
        }
    }

    /// <summary>
    /// The factor works on the size in pixels and the result is rounded to a whole pixel, not to a
    /// half dot: at 1920 by 1080 the default text has 48 pixels, and 48 * 0.8 = 38.4 gives 38.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 0.8f, 26)]
    [InlineData(1280, 720, 1.25f, 40)]
    [InlineData(1920, 1080, 0.8f, 38)]
    [InlineData(1024, 600, 0.8f, 19)]
    [InlineData(640, 360, 0.8f, 13)]
    public void The_size_that_the_player_chose_does_not_snap_to_whole_dots(int width, int height, float factor, int pixels)
    {
        Screen.Resize(width, height);
        var label = Show("日 Fish");
        (label.FontSize, label.SizeFactor) = (32 * factor, factor);
        Frames();

        Assert.All(label.Characters.ToArray(), character => Assert.Equal(pixels, character.Size * label.Canvas!.Scale));
    }

    [Fact]
    public void Japanese_is_smooth_and_never_bold_while_letters_are_dotted()
    {
        Assert.All("ぼシ漢。", character => Assert.NotNull(Fonts.Find(character).Outline));
        Assert.All("aÉ7ōī", character => Assert.Null(Fonts.Find(character).Outline));
        Assert.NotEqual(Fonts.Find('l').Advance, Fonts.Find('I').Advance);
        Assert.True(Fonts.Find('\u202F').IsBlank);

        var label = Show("漢<b>漢</b>");
        var (plain, bold) = (label.Characters[0].FirstVertex, label.Characters[1].FirstVertex);
        // Equal texture coordinates show that the bold tag picks no other picture for a kanji.
        Assert.Equal(label.Vertices[plain].Uv, label.Vertices[bold].Uv);
    }

    /// <summary>
    /// From 1280 by 720 upwards a reading has half the pixels of its kanji. Smaller screens keep it
    /// larger than in proportion: 640 by 360 would give 8 but 11 is expected.
    /// </summary>
    [Theory]
    [InlineData(640, 360, 11)]
    [InlineData(1024, 600, 13)]
    [InlineData(1280, 720, 16)]
    [InlineData(1920, 1080, 24)]
    [InlineData(2560, 1440, 32)]
    public void Readings_grow_with_the_screen(int width, int height, int size)
    {
        Screen.Resize(width, height);
        var label = Show(Ruby("水", "みず"));
        Frames();

        Assert.Equal(size, Find(label, 'み').Size * label.Canvas!.Scale);
    }

    [Fact]
    public void A_fitting_text_also_shrinks_in_the_smallest_window()
    {
        Screen.Resize(640, 360);
        var label = Show("Wednesday", width: 140);
        label.FitsSize = true;
        Frames();

        Assert.Equal(["Wednesday"], ReadLines(label));
    }

    [Fact]
    public void Content_describes_labels_and_layouts_ask_them_for_their_size()
    {
        var screen = OpenScreen("""
            { "name": "Column", "rect": { "anchor": "topLeft", "size": [200, 400] }, "VerticalLayout": {}, "children": [
                { "name": "Title", "rect": {}, "Label": { "text": "Hello there, traveller", "fontSize": 32, "color": "FadedRed", "fontStyle": ["bold"], "alignment": "center" } },
                { "name": "Line", "rect": {}, "Label": { "text": "x" } }
            ] }
            """);
        var title = screen.Children[0].Children[0].Get<Label>()!;
        var line = screen.Children[0].Children[1].Get<Label>()!;
        // The title wraps once in the column of 200, which gives 32 + 40 = 72.
        Assert.Equal([72, 32], [title.Rect.Size.Y, line.Rect.Size.Y]);

        line.Text = "x<br>x<br>x";
        Frames();
        Assert.Equal(112, line.Rect.Size.Y);
    }

    [Fact]
    public void Typing_and_standing_still_make_no_garbage()
    {
        var label = Show($"<style=Loud>{Ruby("東京", "とうきょう")}</style> <u>is</u> <color=FadedRed>large</color>.");
        // The first run lets buffers grow and code compile, so the second one measures the steady
        // state alone.
        Type();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Type();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Type()
        {
            // Counting up to and including the length covers the empty text as well as the full
            // one.
            for (var i = 0; i <= label.Characters.Length; i++)
            {
                label.VisibleCharacters = i;
                label.Restore();
                Canvas.LayOut();
            }
        }
    }
}
