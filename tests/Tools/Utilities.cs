/*
 * Calls static helpers for ids, mail, dates, words, pictures and colours with small inputs and
 * compares the whole results, including their order. The tests do not depend on each other and
 * open no scene; Start is the one value that several checks share.
 */
using System.Globalization;
using Tools;

namespace Tests.ToolsTests;

public sealed class Utilities : GameTest
{
    /// <summary>
    /// The last day of a month with a time of day, so the date series show whether the time is
    /// dropped and where a month begins.
    /// </summary>
    private static readonly DateTime Start = new(2026, 1, 31, 10, 20, 30);

    [Fact]
    public void Ids_are_unique_and_tell_the_time()
    {
        var year = Time.UtcNow.Year.ToString(CultureInfo.InvariantCulture);

        Assert.Equal(53, Utils.GenerateUniqueId().Length);
        Assert.NotEqual(Utils.GenerateUniqueId(), Utils.GenerateUniqueId());
        Assert.StartsWith(year, Utils.GenerateUniqueId(10));
        // A negative length gives an empty id and does not throw.
        Assert.Equal((10, 20, 0), (Utils.GenerateUniqueId(10).Length, Utils.GenerateUniqueId(20).Length, Utils.GenerateUniqueId(-1).Length));
        // In an id of 20 characters the year begins at the fourth, while in one of 10 it comes
        // first.
        Assert.StartsWith(year, Utils.GenerateUniqueId(20)[3..]);
    }

    /// <summary>
    /// The first three letters and the last one of the name stay, and three stars replace whatever
    /// lies between, here the two letters "ik". A name of four letters, a text without exactly one
    /// @ and null come back unchanged.
    /// </summary>
    [Theory]
    [InlineData("yukiko@mail.jp", "yuk***o@mail.jp")]
    [InlineData("yuki@mail.jp", "yuki@mail.jp")]
    [InlineData("yukiko", "yukiko")]
    [InlineData("yukiko@@mail.jp", "yukiko@@mail.jp")]
    [InlineData(null, null)]
    public void Addresses_are_shown_in_part(string? email, string? shown) => Assert.Equal(shown, Utils.PartiallyHideEmail(email));

    [Fact]
    public void Letters_go_to_the_mail_program()
    {
        Utils.SendEmail("help@game.jp", "a b", "1+1");

        // Subject and body are escaped, a space as %20 and a plus as %2B, while the address stays
        // as it is.
        Assert.Equal(["mailto:help@game.jp?subject=a%20b&body=1%2B1"], OpenedLinks);
    }

    [Fact]
    public void Series_of_dates_end_at_or_after_their_end()
    {
        static string Text(DateTime[] dates) => string.Join(' ', dates.Select(date => date.ToInvariantShortString()));

        // The months start on the first of Start's month and go on to the first date not before
        // the end, so 15 February leads to 1 March.
        Assert.Equal("2026-01-01 2026-02-01 2026-03-01", Text(DateTimeUtils.GenerateMonthlyDateArray(Start, new(2026, 2, 15))));
        // Weeks count from Start's own day, and an end that is hit exactly closes the series.
        Assert.Equal("2026-01-31 2026-02-07 2026-02-14", Text(DateTimeUtils.GenerateWeeklyDateArray(Start, new(2026, 2, 14))));
        Assert.Equal("2026-01-31", Text(DateTimeUtils.GenerateDailyDateArray(Start, Start.Date, 1)));
        // An end before the start still gives the first day, so the series is not empty.
        Assert.Equal("2026-01-31", Text(DateTimeUtils.GenerateDailyDateArray(Start, new(2025, 1, 1), 1)));
        Assert.Equal(Start, DateTimeUtils.CreateFromSeconds(Start.ToSeconds()));
    }

    [Fact]
    public void Other_words_are_made_of_the_characters_of_one()
    {
        // The two equal letters are not told apart, so there are 3 words and not 3! = 6.
        Assert.Equal(["aab", "aba", "baa"], StringOperations.GetUniquePermutations("aab", excludeInput: false));
        Assert.Equal(["aba", "baa"], StringOperations.GetUniquePermutations("aab", excludeInput: true));
        Assert.Empty(StringOperations.GetUniquePermutations("", excludeInput: false));

        // Here equal words are kept: swapping the two equal characters gives the same word twice.
        // A word with a character that the predicate matches gives nothing.
        Assert.Equal(["アア", "アア"], StringOperations.PermutationsWithout("アア", character => character == 'ー'));
        Assert.Empty(StringOperations.PermutationsWithout("アー", character => character == 'ー'));

        // Each non-empty choice of letters in their old order, 2^3 - 1 = 7 for three letters.
        // Equal results are kept, so "aa" without itself gives "a" twice.
        Assert.Equal(["abc", "ab", "ac", "a", "bc", "b", "c"], StringOperations.GetAllCombinationsFromRemovingCharacters("abc", excludeInput: false));
        Assert.Equal(["a", "a"], StringOperations.GetAllCombinationsFromRemovingCharacters("aa", excludeInput: true));
    }

    [Fact]
    public void A_place_in_a_picture_is_found_where_the_picture_is_shown()
    {
        var shown = new SceneObject("Picture", isInterface: true).Rect;
        shown.Size = new Vector2(200, 50);

        // The position is measured from the middle at the scale that fits the height, 50 / 10 = 5:
        // (10 - 5) * 5 = 25 and (5 - 5) * 5 = 0.
        Assert.Equal(new Vector2(25, 0), RectTransformUtils.GetLocalPositionInsideImage(new Vector2(10, 5), new Vector2(10, 10), shown));
        // The size is scaled on each axis by itself: 5 / 10 * 200 = 100 and 5 / 10 * 50 = 25.
        Assert.Equal(new Vector2(100, 25), RectTransformUtils.GetLocalSizeInsideImage(new Vector2(5, 5), new Vector2(10, 10), shown));
    }

    [Fact]
    public void Sprites_merge_from_their_lower_left_corner()
    {
        static SpriteWithColor Layer(Color tint, int width, int height, params Color[] pixels) => new(
            new Sprite { Name = "", Texture = new Texture(width, height, pixels), Source = new Rectangle(0, 0, width, height) }, tint);
        var (none, grey) = (default(Color), new Color(100, 100, 100));

        var merged = SpriteUtils.MergeSprites([
            Layer(Color.White, 2, 2, grey, none, grey, grey),
            Layer(Color.Red, 1, 1, Color.White),
            Layer(Color.Blue, 2, 1, none, Color.White)]);

        // Rows run from top to bottom, so the lower left pixel has index 2. Red lands there,
        // Blue's second pixel lands on index 3, and Blue's first, being clear, leaves the red one
        // visible. The white pixels take on the tint of their layer.
        Assert.Equal([grey, none, Color.Red, Color.Blue], merged!.Pixels);
        Assert.Null(SpriteUtils.MergeSprites([]));
        // Doubling repeats each pixel, so the top row of two becomes a row of four.
        Assert.Equal([grey, grey, none, none], TextureUtils.ScaleTexture(merged, 2).Pixels[..4]);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.25f, 127)]
    [InlineData(1, 255)]
    public void Gradients_spread_their_colours_evenly(float position, int red)
    {
        // At 0.25 the colour is halfway from black to red, 255 / 2 = 127.5, which is cut to 127.
        var gradient = new Gradient([new(0, Color.Black), new(0.5f, Color.Red), new(1, Color.White)]);

        Assert.Equal(red, gradient.Evaluate(position).R);
    }
}
