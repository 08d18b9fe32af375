/*
 * Checks where a label breaks its text into lines and pages, and how it numbers characters, words
 * and visible vertices. Tests show a text in a box of known width or height and compare the lines,
 * or the positions of single characters, with values worked out from a character size of 32 and a
 * reading size of 16. Indices count the characters left after the tags are read, and the ends of
 * words and pages are inclusive.
 */
namespace Tests.EngineTests;

public sealed class TextPages : LabelTest
{
    /// <summary>
    /// A bar separates the expected lines, and blanks at a break are dropped. A Japanese character
    /// is 32 wide, so 128 holds four: 「いいえ would fit, but then the closing bracket would open a
    /// line, so え moves down with it.
    /// </summary>
    [Theory]
    [InlineData("The cat sat down", 150, "The cat|sat down")]
    [InlineData("Wonderfully", 100, "Wonde|rfully")]
    [InlineData("grand-père", 120, "grand-|père")]
    [InlineData("with -masu", 120, "with|-masu")]
    [InlineData("a <nobr>cat sat</nobr> down", 150, "a cat sat|down")]
    [InlineData("今日は、いい日です。", 128, "今日は、|いい日で|す。")]
    [InlineData("「はい」「いいえ」", 128, "「はい」|「いい|え」")]
    [InlineData("ねこはニャー！", 160, "ねこは|ニャー！")]
    [InlineData("Please say こんにちは to him", 280, "Please say|こんにちは to him")]
    [InlineData("今日は いい日です。", 192, "今日は|いい日です。")]
    [InlineData("え いい日です。", 160, "え いい日|です。")]
    [InlineData("いい日です 。", 160, "いい日で|す 。")]
    [InlineData("one\n\ntwo ", 600, "one||two")]
    public void Lines_end_where_readers_expect_it(string text, float width, string lines) =>
        Assert.Equal(lines.Split('|'), ReadLines(Show(text, width)));

    [Fact]
    public void Kanji_stay_with_their_reading_and_the_line_leaves_room_for_it()
    {
        var label = Show($"あいう{Ruby("東京", "とうきょう")}です<br>あ<br>い", width: 128);

        Assert.Equal(["あいう", "東京とうきょうです", "あ", "い"], ReadLines(label));
        var (first, kyo, reading) = (Find(label, 'あ'), Find(label, '京'), Find(label, 'と'));
        Assert.True(reading.Area.Bottom >= kyo.Area.Top - 1, "The reading touches its kanji.");
        Assert.True(reading.Area.Top <= first.Area.Bottom, "The reading touches the line above.");
        // The reading is centred over the pair, whose middle is the right edge of 東. Its own end
        // is reached from 'き' plus two characters of 16, because 'う' also stands earlier in the
        // text.
        Assert.Equal(Find(label, '東').Area.Right, (reading.Area.Left + Find(label, 'き').Area.Right + 2 * 16) / 2, 4f);

        var tops = label.Lines.ToArray().Select(line => CharacterAt(label, line.First).Area.Top).ToArray();
        // The line with the reading lies 40 + 16 = 56 below the one above; the others keep 40.
        Assert.Equal([56, 40, 40], [tops[0] - tops[1], tops[1] - tops[2], tops[2] - tops[3]]);
    }

    /// <summary>
    /// Three reading characters are 48 wide over a kanji of 32, so neighbours would overlap by 16
    /// if the kanji did not give way. A blank between them adds its own width of 8.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData(" ", 8)]
    public void Long_readings_move_their_kanji_apart(string between, float gap)
    {
        var label = Show($"{Ruby("百", "ひゃく")}{between}{Ruby("十", "じゅう")}{between}円");

        Assert.Equal(gap, Find(label, 'じ').Area.Left - Find(label, 'く').Area.Right);
        Assert.Equal(Find(label, '十').Area.Center.X, Find(label, 'ゅ').Area.Center.X, 1f);
        Assert.True(Find(label, '円').Area.Left >= Find(label, '十').Area.Right);
    }

    [Fact]
    public void A_text_has_as_many_pages_as_it_needs_and_shows_one()
    {
        var label = Show("a\nb\nc<page>" + string.Join('\n', Enumerable.Repeat("x", 24)), height: 80);
        label.IsPaged = true;

        // A height of 80 holds two lines, 32 + 40 = 72. That makes one page for a and b, one for
        // c, and twelve for the 24 lines of x.
        Assert.Equal(14, label.PageCount);
        Assert.Equal([new TextPage(0, 3), new TextPage(4, 4), new TextPage(5, 8)], label.Pages[..3].ToArray());
        Assert.Equal("ab", ReadVisible(label));

        label.Page = 2;
        Assert.Equal("c", ReadVisible(label));
        Assert.Equal(label.Rect.Area.Top, Find(label, 'c').Area.Top);

        // A page past the end is not clamped to the last one but shows nothing.
        label.Page = 99;
        Assert.Equal("", ReadVisible(label));

        label.IsPaged = false;
        label.Page = 1;
        Assert.Equal(27, ReadVisible(label).Length);
    }

    [Fact]
    public void Only_inked_characters_up_to_the_limit_are_visible()
    {
        var label = Show("a b\0c<sprite name=Nobody>");

        label.VisibleCharacters = 5;
        Assert.Equal("abc", ReadVisible(label));
        // The limit counts blanks and the null character too, so five reach as far as c.
        // Characters without ink, or past the limit, have -1 and use up no vertices.
        Assert.Equal([0, -1, 4, -1, 8, -1], label.Characters[..6].ToArray().Select(character => character.FirstVertex));

        label.VisibleCharacters = 0;
        Assert.Equal(0, label.Vertices.Length);
    }

    [Fact]
    public void Words_and_places_in_the_source_are_known()
    {
        var label = Show("<b>One</b> two,  three");

        Assert.Equal([new TextWord(0, 2), new TextWord(4, 7), new TextWord(10, 14)], label.Words.ToArray());
        // The source index counts the tags as well: 't' is character 4 of the shown text but
        // stands at 11 in the source.
        Assert.Equal(11, Find(label, 't').SourceIndex);
    }

    private static TextCharacter CharacterAt(Label label, int index) => label.Characters[index];
}
