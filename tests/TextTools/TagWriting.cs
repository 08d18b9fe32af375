/*
 * Pins down the exact markup that the text extensions write and the way style tags are replaced by
 * their definitions. The first test compares strings that are already built when its rows are
 * created, so a failing extension shows up as a differing row. The second runs ReplaceStyles
 * against a small sheet made in the test.
 */
using Tests.EngineTests.Content;
using TextTools;

namespace Tests.TextToolsTests;

/// <summary>Texts are put together in many places; links, tooltips and animations rely on one form of every tag.</summary>
public sealed class TagWriting : ContentTest
{
    /// <summary>
    /// Alpha cuts off its fraction: 0.5 of 255 is 127.5 and gives 7F, which is 127. Color drops the
    /// alpha of 40. The "$1" must arrive literally, not as a reference to a regex group. In the
    /// last row, "abd" is compared with "abcd" place by place: d stands where c belongs and turns
    /// red, and the missing fourth letter becomes a red underscore.
    /// </summary>
    public static TheoryData<string, string> Written => new()
    {
        { "x".Size(0.8f), "<size=80%>x</size>" },
        { "x".VOffset(0.25f), "<voffset=0.25em>x</voffset>" },
        { "x".Space(0.5f, before: true), "<space=0.5em>x" },
        { "x".Space(-1.5f, before: false), "x<space=-1.5em>" },
        { "x".Alpha(0.5f), "<alpha=#7F>x" },
        { "x".Color(new Color(255, 0, 0, 40)), "<color=#FF0000>x</color>" },
        { "x".Underline(Color.Black), "<u=#000000>x</u>" },
        { "x".NonBreaking(), "<nobr>x</nobr><size=0%> </size>" },
        { "x".Center(), "<align=\"center\">x</align>" },
        { "x".WithStyle(DayOfWeek.Monday), "<style=Monday>x</style>" },
        { "A".AppendSprite("Speaker"), "A<sprite name=\"Speaker\" color=#FFFFFF>" },
        { "a".Link("1").ReplaceLinkId("$1"), "<link=$1>a</link>" },
        { $"{"a".Link("1")}b{"c".Link("2")}".RemoveAllLinks(), "abc" },
        { $"{"a".WithStyle("A")}{"b".WithStyle("B")}".RemoveStyle("A"), "a<style=B>b</style>" },
        { "a\nb".WithStyle("A").RemoveAllStyles(), "<style=A>a\nb</style>" },
        { TextUtils.FormatWrongAnswer("abd", "abcd", Color.Red, '_'), "ab<color=#FF0000>d</color><color=#FF0000>_</color>" },
    };

    [Theory]
    [MemberData(nameof(Written))]
    public void Every_tag_has_one_form(string text, string expected) => Assert.Equal(expected, text);

    /// <summary>
    /// Nested styles are each closed with their own ending. A style that the sheet lacks loses its
    /// tags but keeps its content, a closing tag without an opening one disappears, and a lone
    /// "&lt;" is left as it is.
    /// </summary>
    [Theory]
    [InlineData("a<style=Loud>b</style>c", "a<b>b</b>c")]
    [InlineData("<style=Loud>a<style=Red>b</style>c</style>", "<b>a<color=Red>b</color>c</b>")]
    [InlineData("<style=Gone>a</style>b", "ab")]
    [InlineData("<style=Loud>a</style> 1 < 2", "<b>a</b> 1 < 2")]
    [InlineData("<i>a</i></style>", "<i>a</i>")]
    public void Styles_are_written_out(string text, string expected)
    {
        var sheet = new StyleSheet(new()
        {
            ["Loud"] = new StyleDefinition("<b>", "</b>"),
            ["Red"] = new StyleDefinition("<color=Red>", "</color>"),
        });

        Assert.Equal(expected, text.ReplaceStyles(sheet));
    }
}
