using System.Text.RegularExpressions;

namespace TextTools;

/// <summary>
/// Highlights the selected link of its label, and all related links. The highlight is markup in the text, so it is lost when the
/// label's text changes.
/// </summary>
public sealed partial class TMPLinkHighlighter : Component
{
    [Authored] private string _styleTag = "Selected";

    private TMPLinkSelector _scaner = null!;

    public void AddSelectedStyle(string linkId) => _scaner.Text.Text = SelectAllLinksFromId(_scaner.Text.Text, linkId);

    public void RemoveSelectedStyle(string linkId) => _scaner.Text.Text = RemoveAllLinksFromId(_scaner.Text.Text, linkId);

    /// <summary>Matches every link in a text: group 1 is its id, group 2 its content.</summary>
    public static MatchCollection MatchesAllLinks(string text) => Links().Matches(text);

    public string SelectAllLinksFromId(string text, string linkId) =>
        ChangeLinks(text, linkId, (id, shown) => shown.WithStyle(_styleTag).Link(id));

    public string RemoveAllLinksFromId(string text, string linkId) =>
        ChangeLinks(text, linkId, (id, shown) => RemoveHighlight(shown).Link(id));

    /// <summary>
    /// A link id may be a comma-separated list. Selecting such a link also selects the links to each of its items, but not the
    /// other way round.
    /// </summary>
    public static bool IsRelatedToId(string linkId, string selectedLinkId) =>
        linkId == selectedLinkId
        || (selectedLinkId.Contains(',') && linkId.Split(',').Intersect(selectedLinkId.Split(',')).Any());

    protected override void OnCreated() => _scaner = this.Get<TMPLinkSelector>()!;

    /// <summary>The highlight is applied a frame after the click, once the previous selection has been removed.</summary>
    protected override void OnEnabled()
    {
        _scaner.OnLinkClicked.QuietFrames(1).Subscribe(OnClicked).AddToEnabled(this);
        _scaner.OnLinkUnselected.Subscribe(RemoveSelectedStyle).AddToEnabled(this);
    }

    private void OnClicked(TMPLinkClickInfo click)
    {
        if (click.LinkInfo is { } link)
            AddSelectedStyle(link.Id);
    }

    /// <summary>The highlight is the outermost style of a link, which may hold others.</summary>
    private string RemoveHighlight(string shown) => Regex.Replace(shown, $"^<style={_styleTag}>(.*)</style>$", "$1");

    private static string ChangeLinks(string text, string linkId, Func<string, string, string> change)
    {
        var changed = text;
        foreach (Match link in MatchesAllLinks(text))
            if (IsRelatedToId(link.Groups[1].Value, linkId))
                changed = changed.Replace(link.Value, change(link.Groups[1].Value, link.Groups[2].Value));

        return changed;
    }

    [GeneratedRegex(@"<link=([\w,/:|’-]+)>(.*?)<\/link>")]
    private static partial Regex Links();
}
