namespace Engine2D;

/// <summary>A line of a text, by its first and last character.</summary>
public readonly record struct TextLine(int First, int Last);

/// <summary>A page of a text, by its first and last character.</summary>
public readonly record struct TextPage(int First, int Last);

/// <summary>Characters between blanks, which move together in animations.</summary>
public readonly record struct TextWord(int First, int Last);

/// <summary>A clickable link, by its id and its first and last character.</summary>
public readonly record struct TextLink(string Id, int First, int Last);
