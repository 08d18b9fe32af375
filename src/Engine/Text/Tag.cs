namespace Engine2D;

/// <summary>A tag as it stands in a text: &lt;name&gt;, &lt;name=value&gt; or &lt;name attribute=value ...&gt;.</summary>
internal readonly ref struct Tag
{
    private readonly ReadOnlySpan<char> _attributes;

    private Tag(ReadOnlySpan<char> inside)
    {
        Length = inside.Length + 2;
        IsClosing = inside[0] == '/';
        if (IsClosing)
            inside = inside[1..];

        var end = inside.IndexOfAny('=', ' ');
        Name = end < 0 ? inside : inside[..end];
        if (end >= 0 && inside[end] == '=')
            Value = inside[(end + 1)..].Trim('"');
        else if (end >= 0)
            _attributes = inside[end..];
    }

    public ReadOnlySpan<char> Name { get; }

    public ReadOnlySpan<char> Value { get; }

    public bool IsClosing { get; }

    /// <summary>The characters that the tag takes in the text.</summary>
    public int Length { get; }

    /// <summary>Reads the tag at the start of a text.</summary>
    public static bool TryRead(ReadOnlySpan<char> text, out Tag tag)
    {
        tag = default;
        if (text.Length < 3 || text[0] != '<')
            return false;

        var end = text[1..].IndexOfAny("<>\n");
        if (end < 1 || text[end + 1] != '>')
            return false;

        tag = new Tag(text.Slice(1, end));
        return true;
    }

    /// <summary>The value of an attribute, with quotes or without; empty when there is none.</summary>
    public ReadOnlySpan<char> Attribute(ReadOnlySpan<char> name)
    {
        foreach (var range in _attributes.Split(' '))
        {
            var attribute = _attributes[range];
            if (attribute.StartsWith(name) && attribute[name.Length..].StartsWith("="))
                return attribute[(name.Length + 1)..].Trim('"');
        }

        return default;
    }
}
