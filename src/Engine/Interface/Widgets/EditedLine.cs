namespace Engine2D;

/// <summary>A line of text with a caret and keyboard editing. The selection lies between the caret and an anchor.</summary>
internal sealed class EditedLine
{
    public string Text { get; private set; } = "";

    /// <summary>The index of the character after the caret.</summary>
    public int Caret { get; private set; }

    public int OtherEnd { get; private set; }

    public int Start => Math.Min(Caret, OtherEnd);

    public int End => Math.Max(Caret, OtherEnd);

    public string Selected => Text[Start..End];

    /// <summary>Replaces the text. If the new text ends with what followed the caret, the caret stays before that.</summary>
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

    /// <summary>Replaces the selection with as much of the text as the length limit allows; 0 means no limit.</summary>
    public void Insert(string text, int limit)
    {
        var room = limit > 0 ? Math.Max(0, limit - Text.Length + End - Start) : int.MaxValue;
        if (text.Length > room)
            text = text[..(room > 0 && char.IsHighSurrogate(text[room - 1]) ? room - 1 : room)];

        var place = Start + text.Length;
        Text = Text[..Start] + text + Text[End..];
        MoveTo(place);
    }

    /// <summary>Deletes the selection or, if there is none, the text between the caret and <paramref name="upTo"/>.</summary>
    public void Delete(int upTo)
    {
        if (Start == End)
            MoveTo(upTo, selects: true);
        Insert("", limit: 0);
    }

    /// <summary>The index of the next character, stepping over surrogate pairs.</summary>
    public int After(int place) => Math.Min(Text.Length, place + (IsPair(place) ? 2 : 1));

    public int Before(int place) => Math.Max(0, place - (IsPair(place - 2) ? 2 : 1));

    private bool IsPair(int place) => place >= 0 && place + 1 < Text.Length && char.IsSurrogatePair(Text, place);
}
