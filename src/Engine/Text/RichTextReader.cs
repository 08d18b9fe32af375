/*
 * Turns marked-up text into a flat list of characters, each with the style in force where it
 * stands. Read resets the state and hands the text to ReadPart, which tries a tag at each position
 * and otherwise adds one character. Tags that can be closed go onto a list of open tags, from
 * which Settle works out the current style after a change. A style tag sends its markup through
 * ReadPart again, with the position of the tag in the source. Pieces and Links are cleared and
 * refilled by the next Read, so their contents last only until then.
 */
using System.Globalization;
using System.Text;

namespace Engine2D;

/// <summary>Parses a text with tags into characters with their styles.</summary>
internal sealed class RichTextReader
{
    /// <summary>Styles may use other styles, but not endlessly.</summary>
    private const int DeepestStyle = 8;

    /// <summary>
    /// In the order of opening, which decides whose value wins in Settle.
    /// </summary>
    private readonly List<OpenTag> _open = [];
    /// <summary>
    /// The style without tags, from which Settle starts.
    /// </summary>
    private CharacterStyle _plain;
    private CharacterStyle _style;
    private StyleSheet? _styleSheet;
    /// <summary>
    /// Not part of the style: it has no closing tag and holds until the next alpha tag, whatever
    /// else is closed.
    /// </summary>
    private byte _alpha;
    /// <summary>
    /// Space and page start wait here for the next character; Add hands them over and resets them.
    /// </summary>
    private float _space;
    private bool _startsPage;
    /// <summary>
    /// The number of the latest unbreakable group; 0 in a style means no group.
    /// </summary>
    private int _groups;
    private int _depth;

    /// <summary>
    /// The part of the style that a tag governs. Closing tags find their partner by it, and Settle
    /// takes just this part from the stored style.
    /// </summary>
    private enum Aspect
    {
        Bold,
        Italic,
        Underline,
        Strikethrough,
        Color,
        Size,
        Raise,
        Group,
        Alignment,
        Link,
        Style,
    }

    /// <summary>
    /// Style holds the complete style at the time of opening, with the tag's own change. Named is
    /// set for a known style tag, whose closing markup is needed later.
    /// </summary>
    private readonly record struct OpenTag(Aspect Aspect, CharacterStyle Style, StyleDefinition? Named = null);

    public List<TextPiece> Pieces { get; } = [];

    /// <summary>The ids of links, in the order of their opening tags.</summary>
    public List<string> Links { get; } = [];

    public void Read(string text, FontStyle font, TextAlignment alignment, StyleSheet? styleSheet)
    {
        Pieces.Clear();
        Links.Clear();
        _open.Clear();
        _plain = _style = new CharacterStyle { Font = font, Alignment = alignment };
        _styleSheet = styleSheet;
        (_alpha, _space, _startsPage, _groups, _depth) = (255, 0, false, 0, 0);
        ReadPart(text, null);
    }

    /// <summary>Parses the text itself or, if <paramref name="position"/> is given, the expansion of the style tag at that position.</summary>
    private void ReadPart(ReadOnlySpan<char> text, int? position)
    {
        for (var i = 0; i < text.Length;)
        {
            // A tag that is not accepted falls through, so its bracket is added as a character and
            // reading goes on right behind it.
            if (Tag.TryRead(text[i..], out var tag) && Apply(tag, position ?? i))
            {
                i += tag.Length;
                continue;
            }

            // Surrogate pairs become one character and advance by 2. A lone surrogate yields the
            // replacement character and advances by 1, so the loop cannot stall.
            Rune.DecodeFromUtf16(text[i..], out var rune, out var length);
            Add(RichText.Shown(rune.Value), position ?? i);
            i += length;
        }
    }

    private void Add(int code, int position, Sprite? sprite = null)
    {
        Pieces.Add(new TextPiece(code, position, _style, _alpha, _space, _startsPage, sprite));
        (_space, _startsPage) = (0, false);
    }

    /// <summary>False for an unknown tag, which is then shown as written.</summary>
    private bool Apply(in Tag tag, int position) => tag.IsClosing ? ApplyClosing(tag, position) : ApplyOpening(tag, position);

    /// <summary>
    /// A value that can't be read makes the tag unknown: "size=50%" opens a size of 0.5, while
    /// "size=50" lacks its unit and is refused.
    /// </summary>
    private bool ApplyOpening(in Tag tag, int position)
    {
        switch (tag.Name)
        {
            case "b":
                return Open(Aspect.Bold, _style);
            case "i":
                return Open(Aspect.Italic, _style);
            case "s":
                return Open(Aspect.Strikethrough, _style);
            case "u":
                // Without a readable colour the underline still opens, and its colour stays null.
                return Open(Aspect.Underline, _style with { UnderlineColor = ReadColor(tag.Value) ?? ReadColor(tag.Attribute("color")) });
            case "color":
                return ReadColor(tag.Value) is { } color && Open(Aspect.Color, _style with { Color = color });
            case "alpha":
                return ReadAlpha(tag.Value);
            case "size":
                return ReadNumber(tag.Value, "%") is { } percent && Open(Aspect.Size, _style with { Size = Math.Max(0, percent / 100) });
            case "voffset":
                // The raise is fixed in terms of the size at opening: 0.5em within a size of 50%
                // gives 0.25, even if the size is closed first.
                return ReadNumber(tag.Value, "em") is { } raise && Open(Aspect.Raise, _style with { Raise = raise * _style.Size });
            case "space":
                return MoveOn(ReadNumber(tag.Value, "em"));
            case "nobr":
                // A group within a group keeps the outer number, so the whole stays together.
                return Open(Aspect.Group, _style with { Group = _style.Group != 0 ? _style.Group : ++_groups });
            case "align":
                return ReadAlignment(tag.Value) is { } alignment && Open(Aspect.Alignment, _style with { Alignment = alignment });
            case "link":
                // Equal ids get separate entries, so the index in the style identifies the tag,
                // not the id.
                Links.Add(tag.Value.ToString());
                return Open(Aspect.Link, _style with { Link = Links.Count - 1 });
            case "style":
                return OpenStyle(tag.Value.ToString(), position);
            case "sprite":
                return AddSprite(tag, position);
            case "br":
                Add('\n', position);
                return true;
            case "page":
                return _startsPage = true;
            default:
                return false;
        }
    }

    private bool ApplyClosing(in Tag tag, int position)
    {
        Aspect? aspect = tag.Name switch
        {
            "b" => Aspect.Bold,
            "i" => Aspect.Italic,
            "s" => Aspect.Strikethrough,
            "u" => Aspect.Underline,
            "color" => Aspect.Color,
            "size" => Aspect.Size,
            "voffset" => Aspect.Raise,
            "nobr" => Aspect.Group,
            "align" => Aspect.Alignment,
            "link" => Aspect.Link,
            "style" => Aspect.Style,
            _ => null,
        };
        if (aspect == null)
            return false;

        // Closes the latest tag of this kind, even if others were opened after it.
        var last = _open.FindLastIndex(open => open.Aspect == aspect);
        // A closing tag without a partner is swallowed, not shown.
        if (last < 0)
            return true;

        var named = _open[last].Named;
        // Removed before the closing markup is read, so that a style tag closed in there can't
        // match this entry again.
        _open.RemoveAt(last);
        Settle();
        // Tags opened by the opening markup are still open here; the closing markup has to close
        // them.
        ReadStyle(named?.Closing, position);
        return true;
    }

    private bool Open(Aspect aspect, CharacterStyle style)
    {
        _open.Add(new OpenTag(aspect, style));
        Settle();
        return true;
    }

    /// <summary>Recomputes the current style from the open tags, which may be closed in any order.</summary>
    private void Settle()
    {
        // Starting afresh lets tags overlap: if bold is opened within a colour and the colour is
        // closed first, the text goes on bold in the colour from before.
        _style = _plain;
        foreach (var open in _open)
            _style = open.Aspect switch
            {
                Aspect.Bold => _style with { Font = _style.Font | FontStyle.Bold },
                Aspect.Italic => _style with { Font = _style.Font | FontStyle.Italic },
                Aspect.Strikethrough => _style with { Font = _style.Font | FontStyle.Strikethrough },
                Aspect.Underline => _style with { Font = _style.Font | FontStyle.Underline, UnderlineColor = open.Style.UnderlineColor },
                Aspect.Color => _style with { Color = open.Style.Color },
                Aspect.Size => _style with { Size = open.Style.Size },
                Aspect.Raise => _style with { Raise = open.Style.Raise },
                Aspect.Group => _style with { Group = open.Style.Group },
                Aspect.Alignment => _style with { Alignment = open.Style.Alignment },
                Aspect.Link => _style with { Link = open.Style.Link },
                _ => _style,
            };
    }

    private bool MoveOn(float? space)
    {
        // Adds up over consecutive tags: 1em and 0.5em at size 1 make 1.5.
        _space += (space ?? 0) * _style.Size;
        return space != null;
    }

    /// <summary>An unknown style shows its text plainly.</summary>
    private bool OpenStyle(string name, int position)
    {
        var style = (_styleSheet ?? StyleSheet.Default)?.Find(name);
        // Recorded even if the style is unknown, so that its closing tag finds its own partner and
        // not that of an outer style.
        _open.Add(new OpenTag(Aspect.Style, _style, style));
        ReadStyle(style?.Opening, position);
        return true;
    }

    private void ReadStyle(string? definition, int position)
    {
        // Ends the expansion of styles that use themselves: the ninth nested level adds no markup.
        if (definition == null || _depth == DeepestStyle)
            return;

        _depth++;
        ReadPart(definition, position);
        _depth--;
    }

    private bool AddSprite(in Tag tag, int position)
    {
        if (InlineSprites.Find(tag.Attribute("name").ToString(), out var isSign) is not { } sprite)
            return false;

        // White changes no colour, so it is the same as none.
        var style = _style;
        // A sign without a colour of its own keeps that of the text; other sprites get white, so
        // that the text's colour doesn't tint them.
        if (ReadColor(tag.Attribute("color")) is { } color && color != Color.White)
            _style.Color = color;
        else if (!isSign)
            _style.Color = Color.White;
        Add(RichText.Sprite, position, sprite);
        // The colour was meant for the sprite alone; it was set without an open tag, so it is put
        // back by hand.
        _style = style;
        return true;
    }

    /// <summary>
    /// Takes exactly two hexadecimal digits after the sign: "#80" gives 128.
    /// </summary>
    private bool ReadAlpha(ReadOnlySpan<char> value) =>
        value.Length == 3 && value[0] == '#' && byte.TryParse(value[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out _alpha);

    /// <summary>
    /// The unit is required, and the invariant culture keeps the decimal point the same in every
    /// locale.
    /// </summary>
    private static float? ReadNumber(ReadOnlySpan<char> value, string unit) =>
        value.EndsWith(unit) && float.TryParse(value[..^unit.Length], NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : null;

    private static TextAlignment? ReadAlignment(ReadOnlySpan<char> value) => value switch
    {
        "left" => TextAlignment.Left,
        "center" => TextAlignment.Center,
        "right" => TextAlignment.Right,
        "justified" => TextAlignment.Justified,
        "flush" => TextAlignment.Flush,
        _ => null,
    };

    private static Color? ReadColor(ReadOnlySpan<char> value) => value.IsEmpty ? null : ColorNames.Find(value.ToString());
}
