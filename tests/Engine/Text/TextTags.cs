/*
 * Checks how tags in a text change what is shown, its colours, sizes, underlines and links. Style
 * sheets and sprites are read from files, so a test that uses them writes these first, with
 * AddStar or Write, and shows its label afterwards. The results are read back as plain text, in
 * which a sprite appears as an asterisk, or from the characters and their vertices. Tags that are
 * not understood stay in the text as written.
 */
using Tools.Pictures;

namespace Tests.EngineTests;

public sealed class TextTags : LabelTest
{
    /// <summary>
    /// Tags may close in another order than they opened. A style's opening and closing are read as
    /// tags themselves, so Loud adds its exclamation marks but no visible &lt;b&gt;, while an
    /// unknown style leaves just its content. An unknown sprite, key or colour leaves the whole tag
    /// standing.
    /// </summary>
    [Theory]
    [InlineData("a <b>b <i>c</b></i> <u=#D04648>d</u> <u color=#D04648>e</u> <s>f</s>", "a b c d e f")]
    [InlineData("<color=FadedRed>a</color><color=#D04648>b</color><alpha=#7F>c<size=80%>d</size><voffset=0.5em>e</voffset><space=-0.2em>f", "abcdef")]
    [InlineData("<nobr>a b</nobr><size=0%> </size><align=\"center\">c</align><align=right>d</align><link=w:a-b,c>e</link>", "a b cde")]
    [InlineData("a<br>b<page>c", "a\nbc")]
    [InlineData("<sprite name=Star><sprite name=\"Star\" color=#D04648>", "**")]
    [InlineData("<style=Loud>a</style> <style=Nobody>b</style>", "!a! b")]
    [InlineData("1 < 2 > 0 <3 <tooltip key=x>a</tooltip> <color=blueish>b <sprite name=Nobody>", "1 < 2 > 0 <3 <tooltip key=x>a</tooltip> <color=blueish>b <sprite name=Nobody>")]
    public void Tags_are_followed_and_all_else_is_shown_as_written(string text, string shown)
    {
        AddStar();
        Write("Text/Styles.json", """{ "type": "StyleSheet", "styles": { "Loud": { "opening": "<b>!", "closing": "!</b>" } } }""");

        Assert.Equal(shown, Read(Show(text)));
    }

    [Fact]
    public void Inserted_text_is_shown_as_it_is()
    {
        var name = "<b>Mi</b> <page><3";

        // Literal keeps the tags inside the name from being followed, while the <b> behind it
        // still works as a tag.
        Assert.Equal(name + "!", Read(Show($"{RichText.Literal(name)}<b>!</b>")));
    }

    /// <summary>
    /// Colour and opacity are tracked apart. Closing the colour tag gives d the label's colour
    /// back, but the alpha of 80, which is 128, lasts until the next alpha tag.
    /// </summary>
    [Fact]
    public void Characters_take_their_colours_from_the_nearest_tag()
    {
        var label = Show("a<color=#102030>b<alpha=#80>c</color>d<alpha=#FF>e");
        label.Color = new Color(200, 100, 50, 255);

        Assert.Equal(
            [new Color(200, 100, 50, 255), new Color(16, 32, 48, 255), new Color(16, 32, 48, 128), new Color(200, 100, 50, 128), new Color(200, 100, 50, 255)],
            label.Characters.ToArray().Select(character => label.Vertices[character.FirstVertex].Color));
    }

    /// <summary>
    /// Star is registered as a sign and Button as a picture, though both use the same image. A sign
    /// is tinted by the text, where a white tag changes nothing and another colour replaces the
    /// tint; a picture stays white, which means untinted.
    /// </summary>
    [Fact]
    public void Signs_take_the_colour_of_the_text_and_pictures_keep_their_own()
    {
        AddStar();
        var label = Show("<sprite name=Star><sprite name=Star color=#FFFFFF><sprite name=Star color=#102030><sprite name=Button>");
        label.Color = Color.Red;

        Assert.Equal(
            [Color.Red, Color.Red, new Color(16, 32, 48), Color.White],
            label.Characters.ToArray().Select(character => label.Vertices[character.FirstVertex].Color));
    }

    [Fact]
    public void A_sign_stays_with_the_word_before_it()
    {
        AddStar();
        // Slightly less than the full width forces a break. The same width serves the second text,
        // which is longer by a blank and so has to break too.
        var width = Show("The cat<sprite name=Star>").PreferredWidth - 2;
        Assert.Equal(["The", "cat*"], ReadLines(Show("The cat<sprite name=Star>", width)));
        Assert.Equal(["The", "cat *"], ReadLines(Show("The cat <sprite name=Star>", width)));
    }

    /// <summary>
    /// One em is the text size of 32, so 0.5em raises by 16 and 2em leaves 64 free. A blank of size
    /// 0% takes no width, which lets d and e touch.
    /// </summary>
    [Fact]
    public void Sizes_raises_and_spaces_count_in_sizes_of_the_text()
    {
        var label = Show("a<size=50%>b</size><voffset=0.5em>c</voffset><space=2em>d<size=0%> </size>e");

        Assert.Equal([32, 16], [Find(label, 'a').Size, Find(label, 'b').Size]);
        Assert.Equal(Find(label, 'a').Area.Bottom + 16, Find(label, 'c').Area.Bottom);
        Assert.Equal(Find(label, 'c').Area.Right + 64, Find(label, 'd').Area.Left);
        Assert.Equal(Find(label, 'd').Area.Right, Find(label, 'e').Area.Left);
    }

    [Fact]
    public void Underlines_run_through_blanks_in_one_piece()
    {
        var label = Show("a <u>b c</u> <u=#102030>d</u>");
        var (b, c, d) = (Find(label, 'b'), Find(label, 'c'), Find(label, 'd'));

        Assert.Equal(-1, Find(label, 'a').UnderlineVertex);
        Assert.Equal(b.UnderlineVertex, c.UnderlineVertex);
        // The underline is a single quad from the left of b to the right of c; two vertices after
        // its first one comes the opposite corner.
        Assert.Equal([b.Area.Left, c.Area.Right], [label.Vertices[b.UnderlineVertex].Position.X, label.Vertices[b.UnderlineVertex + 2].Position.X]);
        Assert.Equal(new Color(16, 32, 48), label.Vertices[d.UnderlineVertex].Color);
    }

    [Fact]
    public void A_click_finds_the_link_below_it()
    {
        var label = Show("Go <link=w:up-1,a>up</link> or <link=down>down</link>");

        Assert.Equal("w:up-1,a", label.FindLink(ScreenPlace('u'))?.Id);
        Assert.Equal("down", label.FindLink(ScreenPlace('w'))?.Id);
        Assert.Null(label.FindLink(ScreenPlace('G')));
        Assert.Equal(Find(label, 'G').Index, label.FindNearestCharacter(Vector2.Zero));

        // Four characters show "Go u", so the second link is hidden and can no longer be hit.
        label.VisibleCharacters = 4;
        Assert.Null(label.FindLink(ScreenPlace('w')));

        Vector2 ScreenPlace(char code) => label.Rect.ToWorld(Find(label, code).Area.Center);
    }

    private void AddStar()
    {
        Write("Sprites/icons.sprites", "sprite star 0 0 1 1");
        Png.Write(PathOf("Sprites/icons.png"), 1, 1, [Color.White]);
        // Loaded by name when a sprite tag is met, this has to exist before the label is shown.
        Write("Text/Sprites.json", """{ "type": "InlineSprites", "signs": { "Star": "icons/star" }, "sprites": { "Button": "icons/star" } }""");
    }
}
