/*
 * Checks which links of a text are highlighted after a click and what the selector tells its
 * subscribers. The constructor builds a label with a TMPLinkSelector and a TMPLinkHighlighter and
 * records both kinds of notice in one list, so their order can be compared. Clicks are aimed
 * through the label's own layout, and the highlighting is read from the label's text, into which
 * the highlighter writes style tags.
 */
using Tests.EngineTests;
using TextTools;

namespace Tests.TextToolsTests;

public sealed class LinksInTexts : InterfaceTest
{
    /// <summary>
    /// Links 0 and 3 share an id, link 2 lists the ids of both words, and link 3 has a style inside
    /// it that highlighting must preserve.
    /// </summary>
    private const string Written = "<link=w:sea>umi</link> <link=w:sky>sora</link> <link=w:sea,w:sky>umi sora</link> <link=w:sea>u<style=Important>m</style>i</link> end";

    private readonly Label _label;
    private readonly List<string> _heard = [];

    public LinksInTexts()
    {
        var text = Box("Text", 100, 300, 1000, 40);
        _label = text.AddComponent<Label>();
        _label.Text = Written;
        text.AddComponent<TMPLinkSelector>();
        text.AddComponent<TMPLinkHighlighter>();
        var selector = text.Get<TMPLinkSelector>()!;
        selector.OnLinkClicked.Subscribe(click => _heard.Add("+" + click.LinkInfo!.Value.Id));
        selector.OnLinkUnselected.Subscribe(id => _heard.Add("-" + id));
        Frames();
    }

    /// <summary>The links in order: those that are highlighted are 1.</summary>
    private string Highlighted => string.Concat(TMPLinkHighlighter.MatchesAllLinks(_label.Text)
        .Select(static link => link.Value.Split("<style=Selected>").Length - 1));

    /// <summary>
    /// Aims at the centre of the link's first character, converted from the label's space to the
    /// world, and then lets frames pass so that the label's text is up to date.
    /// </summary>
    private void ClickOn(int link)
    {
        var (x, y) = _label.Rect.ToWorld(_label.Characters[_label.Links[link].First].Area.Center);
        Click(x, y);
        Frames(2);
    }

    [Fact]
    public void A_click_selects_a_link_and_all_that_mean_the_same()
    {
        ClickOn(0);
        Assert.Equal("1001", Highlighted);
        ClickOn(0);
        Assert.Equal("1001", Highlighted);
        // Link 2 names sea and sky, so all four light up. The reverse does not hold: clicking sea
        // alone leaves link 2 dark.
        ClickOn(2);
        Assert.Equal("1111", Highlighted);
        ClickOn(1);
        Assert.Equal("0100", Highlighted);

        Click(1000, 100);
        Frames(2);
        Assert.Equal(Written, _label.Text);
        // The first notice has nothing after its sign, as no link was selected before the first
        // click. Take leaves the later notices unchecked.
        Assert.Equal(["-", "+w:sea", "-w:sea", "-w:sea", "+w:sea", "-w:sea"], _heard.Take(6));
    }

    [Fact]
    public void A_click_tells_where_its_character_is()
    {
        var clicks = new List<TMPLinkClickInfo>();
        _label.Get<TMPLinkSelector>()!.OnLinkClicked.Subscribe(clicks.Add);
        // Takes the third character of the link, so a position measured from the start of the link
        // would fail.
        var area = _label.Characters[_label.Links[2].First + 2].Area;
        var (x, y) = _label.Rect.ToWorld(area.Center);

        Click(x, y);
        Click(1090, 310);

        var click = Assert.Single(clicks);
        Assert.Equal((area.Width, area.Height), (click.Width, click.Height));
        // The position is the middle of the character's left edge: half a width left of the
        // centre, at the same height.
        Assert.Equal(new Vector2(x - area.Width / 2, y), click.Position);
        Assert.True(default(TMPLinkClickInfo).IsEmpty());
    }
}
