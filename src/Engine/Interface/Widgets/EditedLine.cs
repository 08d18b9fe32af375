namespace Engine2D;

/// <summary>A line of text with a caret, changed as the keys of a keyboard do it. Whatever is selected lies between the caret and its other end.</summary>
internal sealed class EditedLine
{
    public string Text { get; private set; } = "";

    /// <summary>The place of the character that follows.</summary>
    public int Caret { get; private set; }

    public int OtherEnd { get; private set; }

    public int Start => Math.Min(Caret, OtherEnd);

    public int End => Math.Max(Caret, OtherEnd);

    public string Selected => Text[Start..End];

    /// <summary>Takes another text; the caret stays before the same characters where they are still there.</summary>
    public void Replace(string text)
    {
        var following = Text[Caret..];
        Text = text;
        MoveTo(text.EndsWith(following, StringComparison.Ordinal) ? text.Length - following.Length : Caret);
    }

    public void MoveTo(int place, bool selects = false)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (!selects)
            OtherEnd = Caret;
    }

    public void SelectAll() => (OtherEnd, Caret) = (0, Text.Length);

    /// <summary>Puts a text in place of the selection, as much of it as a limit allows; 0 is none.</summary>
    public void Insert(string text, int limit)
    {
        var room = limit > 0 ? Math.Max(0, limit - Text.Length + End - Start) : int.MaxValue;
        if (text.Length > room)
            text = text[..(room > 0 && char.IsHighSurrogate(text[room - 1]) ? room - 1 : room)];

        var place = Start + text.Length;
        Text = Text[..Start] + text + Text[End..];
        MoveTo(place);
    }

    /// <summary>Removes the selection, or without one everything up to a place.</summary>
    public void Delete(int upTo)
    {
        if (Start == End)
            MoveTo(upTo, selects: true);
        Insert("", limit: 0);
    }

    /// <summary>The place a whole character further on.</summary>
    public int After(int place) => Math.Min(Text.Length, place + (IsPair(place) ? 2 : 1));

    public int Before(int place) => Math.Max(0, place - (IsPair(place - 2) ? 2 : 1));

    private bool IsPair(int place) => place >= 0 && place + 1 < Text.Length && char.IsSurrogatePair(Text, place);
}
