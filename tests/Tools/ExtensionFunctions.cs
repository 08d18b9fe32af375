/*
 * Checks the extension methods for lists, random picks, dates, strings, numbers, colours,
 * exceptions and interface rectangles. The tests share no state and can be read on their own.
 * Where a method is random, the test repeats it or checks only what holds for each outcome.
 */
using System.Globalization;
using Tools;

namespace Tests.ToolsTests;

public sealed class ExtensionFunctions : GameTest
{
    /// <summary>
    /// Moving from 0 to 3 puts a before d, which stood at 3, so a ends at index 2: removing it
    /// first shifts the others to the left.
    /// </summary>
    [Theory]
    [InlineData(0, 3, "bcade")]
    [InlineData(3, 0, "dabce")]
    [InlineData(2, 2, "abcde")]
    public void Moved_elements_end_just_before_the_one_at_the_new_place(int from, int to, string expected)
    {
        List<char> list = [.. "abcde"];
        list.Move(from, to);

        Assert.Equal(expected, string.Concat(list));
    }

    [Fact]
    public void Shuffling_keeps_the_exceptions_in_their_places()
    {
        var orders = new HashSet<string>();
        // Three free letters have six orders, and 200 shuffles make it very unlikely that a fair
        // one misses any. The dashes must stay at indexes 1 and 4.
        for (var i = 0; i < 200; i++)
        {
            List<char> list = [.. "a-bc-"];
            list.Shuffle('-');
            orders.Add(string.Concat(list));
        }

        Assert.Equal(["a-bc-", "a-cb-", "b-ac-", "b-ca-", "c-ab-", "c-ba-"], orders.Order());
    }

    [Fact]
    public void Random_picks_are_never_the_same_element_twice()
    {
        int[] three = [1, 2, 3];

        // An array with too few elements gives null, whereas a list gives everything it has.
        Assert.Null(three.PickNRandomElements(5));
        Assert.Equal(three, three.ToList().PickNRandomElements(5).Order());
        Assert.Equal(2, three.PickNRandomElements(2)!.Distinct().Count());
        // An empty list gives the default of its element type, here 0, and does not throw.
        Assert.Equal((0, 7), (new List<int>().PickOneRandomElement(), new List<int> { 7 }.PickOneRandomElement()));
    }

    [Fact]
    public void Permutations_come_in_order_and_keep_what_must_stay()
    {
        static string Text(List<List<char>> permutations) => string.Join(' ', permutations.Select(order => string.Concat(order)));

        Assert.Equal("abc acb bac bca cab cba", Text("abc".ToList().GetPermutations()));
        // The predicate pins b to its index, so only a and c change places.
        Assert.Equal("abc cba", Text("abc".ToList().GetPermutations(letter => letter == 'b')));
        // Outer keeps what occurs in just one of the two: 2 and 3 are in both, which leaves 1 and
        // 4.
        Assert.Equal([1, 4], new[] { 1, 2, 2, 3 }.Outer([2, 3, 4]));
    }

    /// <summary>
    /// Units below the largest are written even when they are zero, as in "1h 0min 0s".
    /// </summary>
    [Theory]
    [InlineData("00:00:59", "59s")]
    [InlineData("00:01:30", "1min 30s")]
    [InlineData("01:00:00", "1h 0min 0s")]
    [InlineData("1.00:00:00", "1d 0h 0s")]
    public void Spans_begin_with_their_largest_unit(string span, string expected) =>
        Assert.Equal(expected, TimeSpan.Parse(span, CultureInfo.InvariantCulture).ToTimeString("en"));

    /// <summary>
    /// The first date is itself a Sunday and moves on by a whole week; the second is a Saturday and
    /// moves by one day. The time of day is dropped.
    /// </summary>
    [Theory]
    [InlineData("2026-03-01 10:20:30", "2026-03-08")]
    [InlineData("2026-03-07 10:20:30", "2026-03-08")]
    public void Weeks_end_at_the_next_Sunday(string date, string sunday) =>
        Assert.Equal(sunday, date.ToInvariantDateTime().RoundToWeek().ToInvariantShortString());

    /// <summary>
    /// A date without its time is not accepted and gives DateTime.MinValue instead of an exception.
    /// </summary>
    [Fact]
    public void Dates_are_only_read_whole() => Assert.Equal(DateTime.MinValue, "2026-03-01".ToInvariantDateTime());

    [Theory]
    [InlineData("a@b.jp", true)]
    [InlineData("a b@c.jp", false)]
    [InlineData("a@b", false)]
    [InlineData("a@@b.jp", false)]
    [InlineData("", false)]
    public void Addresses_have_one_at_sign_and_a_dot_behind_it(string text, bool isAddress) => Assert.Equal(isAddress, text.IsEmailAddress());

    [Fact]
    public void Marked_text_is_found_and_removed()
    {
        // The blanks on both sides of the removed part stay, which is why two are left.
        Assert.Equal("a  d", "a [x]b c[/x] d".WithoutTextInBrakets("x"));
        // Marks with nothing between them are not touched.
        Assert.Equal("[x][/x]", "[x][/x]".WithoutTextInBrakets("x"));
        Assert.Equal("ab", "[x]a[/x]b".WithoutBrakets("x"));
        Assert.Equal("一つ", "一[ひと]つ".RemoveContentInBrackets());
        // The pairs are applied one after the other to the result so far: "ab" becomes "1b", the
        // empty search text is skipped, and "1b" becomes "2b".
        Assert.Equal("2b", "ab".Replace([("a", "1"), ("", "9"), ("1", "2")]));
        Assert.Equal("a%20%2B%20%C3%A9", "a + é".ToEscapeURL());
    }

    [Fact]
    public void Numbers_and_colours_follow_their_limits()
    {
        Assert.True(1f.IsAlmostEqualTo(1.0001f));
        Assert.False(1f.IsAlmostEqualTo(1.0002f));
        // The whole number wraps round at 256: 300 − 256 = 44. The fraction below is rounded
        // instead, from 127.5 to 128.
        Assert.Equal(44, Color.White.ChangeAlpha(300).A);
        Assert.Equal(128, Color.White.ChangeAlpha(0.5f).A);

        // The device's culture decides the grouping, here with dots, and the number is rounded to
        // a whole one.
        Culture.Device = CultureInfo.GetCultureInfo("de-DE");
        Assert.Equal("1.234.568", 1234567.8.ToCultureString());
    }

    /// <summary>
    /// The long code carries 112 in its low half, as 0x70 is 112. It needs unchecked because the
    /// literal does not fit into an int.
    /// </summary>
    [Theory]
    [InlineData(112, true)]
    [InlineData(unchecked((int)0x80070070), true)]
    [InlineData(28, true)]
    [InlineData(5, false)]
    public void A_full_disk_is_recognised_on_every_system(int code, bool isFull) =>
        Assert.Equal(isFull, new IOException("", code).IsDiskFullException());

    [Fact]
    public void Edges_keep_their_distance_from_the_parent()
    {
        var (parent, child) = (new SceneObject("Parent", isInterface: true), new SceneObject("Child", isInterface: true));
        // Stretched anchors turn the four distances into a size: 100 − 10 − 20 = 70 wide and 60 −
        // 5 − 15 = 40 high.
        parent.Rect.Size = new Vector2(100, 60);
        child.SetParent(parent);
        (child.Rect.AnchorMin, child.Rect.AnchorMax, child.Rect.Pivot) = (Vector2.Zero, Vector2.One, new Vector2(0.2f, 0.7f));

        child.Rect.SetLeft(10);
        child.Rect.SetRight(20);
        child.Rect.SetTop(5);
        child.Rect.SetBottom(15);

        Assert.Equal(new Vector2(70, 40), child.Rect.Size);
        // The centre is the lower left distance plus half the size, measured from the parent's
        // centre at (50, 30), which gives (−5, 5). The child's pivot is off centre, so returning
        // the pivot's position would fail.
        Assert.Equal(0, child.Rect.GetRealCenterWorldPosition().DistanceTo(new Vector2(10 + 35 - 50, 15 + 20 - 30)), 3);
    }
}
