/*
 * Derives pages, links and words from the typeset lines and the pieces, as inclusive index ranges.
 * Each pass clears its list, then grows the last range or adds another. Lay calls them after
 * SetType, since FindPages reads the typesetter's lines.
 */
namespace Engine2D;

public sealed partial class TextLayout
{
    private void FindPages()
    {
        _lines.Clear();
        _pages.Clear();
        foreach (ref readonly var line in _typesetter.Lines)
        {
            _lines.Add(new TextLine(line.First, line.Last));
            // The first line must start a page, or `_pages[^1]` would fail on the empty list.
            if (line.StartsPage)
                _pages.Add(new TextPage(line.First, line.Last));
            else
                _pages[^1] = _pages[^1] with { Last = line.Last };
        }
    }

    private void FindLinks()
    {
        _links.Clear();
        var open = -1;
        for (var i = 0; i < _reader.Pieces.Count; i++)
        {
            var link = _reader.Pieces[i].Style.Link;
            // Only adjacent pieces extend a link; after a plain piece the same index opens a
            // second entry.
            if (link >= 0 && link == open)
                _links[^1] = _links[^1] with { Last = i };
            else if (link >= 0)
                _links.Add(new TextLink(_reader.Links[link], i, i));
            open = link;
        }
    }

    private void FindWords()
    {
        _words.Clear();
        var (inWord, group) = (false, 0);
        for (var i = 0; i < _reader.Pieces.Count; i++)
        {
            var piece = _reader.Pieces[i];
            var isBlank = piece.Code == '\n' || LineBreaks.IsBlank(piece.Code);
            // A change of group starts a new word even without a blank.
            if (!isBlank && inWord && piece.Style.Group == group)
                _words[^1] = _words[^1] with { Last = i };
            else if (!isBlank)
                _words.Add(new TextWord(i, i));
            (inWord, group) = (!isBlank, piece.Style.Group);
        }
    }
}
