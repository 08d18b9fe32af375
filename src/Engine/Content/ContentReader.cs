/*
 * Turns the UTF-8 text of a JSON file into a tree of ContentNodes in one forward pass. Read checks
 * the encoding, moves to the root token and calls ReadValue, which recurses through ReadMembers
 * and ReadElements. All levels share the reader position, the line count and one list of
 * unfinished nodes, so tokens must be handled strictly in file order. Syntax errors leave as
 * ContentExceptions with file and line.
 */
using System.Runtime.InteropServices;
using System.Text.Json;
using System.Text.Unicode;

namespace Engine2D;

/// <summary>Reads JSON with comments into nodes that know their line. Safe on any thread.</summary>
internal ref struct ContentReader
{
    /// <summary>
    /// Deeper nesting raises a JsonException, which also bounds the recursion of ReadValue.
    /// </summary>
    private static readonly JsonReaderOptions Options = new() { CommentHandling = JsonCommentHandling.Skip, MaxDepth = 512 };

    private readonly string _file;
    private readonly ReadOnlySpan<byte> _text;
    /// <summary>
    /// Used as a stack: each open list or object owns the nodes from its own start index to the
    /// end.
    /// </summary>
    private readonly List<ContentNode> _unfinished = [];
    private readonly HashSet<string> _keys = [];
    /// <summary>
    /// A mutable struct; if the field were readonly, Read would advance only a copy.
    /// </summary>
    private Utf8JsonReader _json;
    private int _line = 1;
    /// <summary>
    /// The offset in bytes up to which line breaks have been counted.
    /// </summary>
    private int _counted;

    private ContentReader(string file, ReadOnlySpan<byte> text)
    {
        _file = file;
        _text = text;
        _json = new Utf8JsonReader(text, Options);
    }

    /// <summary>Reads a file in the content folder, given with its extension.</summary>
    public static ContentNode Read(string file) => Read(file, ContentFolder.Read(file));

    public static ContentNode Read(string file, ReadOnlySpan<byte> text)
    {
        if (text.StartsWith("\uFEFF"u8))
            text = text[3..];
        // The JSON reader doesn't validate the bytes inside strings, and decoding them later could
        // throw something other than the JsonException caught below.
        if (!Utf8.IsValid(text))
            throw ContentException.At(file, 1, "This file is not UTF-8.");

        try
        {
            var reader = new ContentReader(file, text);
            reader._json.Read();
            var root = reader.ReadValue("", 1);
            // Throws if anything but white space or comments follows the root value.
            reader._json.Read();
            return root;
        }
        catch (JsonException fault)
        {
            // Cuts off the position that the library appends to its message. Its line numbers
            // start at 0, hence the 1 added below.
            var reason = fault.Message.Split(" LineNumber:")[0];
            throw ContentException.At(file, (int)(fault.LineNumber ?? 0) + 1, reason, fault);
        }
    }

    private ContentNode ReadValue(string key, int line)
    {
        // An empty key means the root or a list element, whose line is that of its own token. A
        // named value keeps the line of its name.
        if (key.Length == 0)
            line = CountLine();

        switch (_json.TokenType)
        {
            case JsonTokenType.StartObject:
                return new ContentNode(_file, line, key, JsonValueKind.Object) { Items = ReadMembers() };
            case JsonTokenType.StartArray:
                return new ContentNode(_file, line, key, JsonValueKind.Array) { Items = ReadElements() };
            case JsonTokenType.String:
                return new ContentNode(_file, line, key, JsonValueKind.String) { Text = ReadText() };
            case JsonTokenType.Number:
                return new ContentNode(_file, line, key, JsonValueKind.Number) { Number = _json.GetDouble() };
            case JsonTokenType.True:
                return new ContentNode(_file, line, key, JsonValueKind.True);
            case JsonTokenType.False:
                return new ContentNode(_file, line, key, JsonValueKind.False);
            default:
                return new ContentNode(_file, line, key, JsonValueKind.Null);
        }
    }

    private ContentNode[] ReadMembers()
    {
        var first = _unfinished.Count;
        while (_json.Read() && _json.TokenType != JsonTokenType.EndObject)
        {
            var (key, line) = (ReadText(), CountLine());
            // ReadValue would take a member with an empty key for a list element.
            if (key.Length == 0)
                throw ContentException.At(_file, line, "A value has an empty name.");

            _json.Read();
            _unfinished.Add(ReadValue(key, line));
        }

        var members = Finish(first);
        if (members.Length < 2)
            return members;

        // Cleared only now, after all members are read, because nested objects use the same set.
        _keys.Clear();
        foreach (var member in members)
            if (!_keys.Add(member.Key))
                throw member.Error($"\"{member.Key}\" stands here twice.");

        return members;
    }

    private ContentNode[] ReadElements()
    {
        var first = _unfinished.Count;
        while (_json.Read() && _json.TokenType != JsonTokenType.EndArray)
            _unfinished.Add(ReadValue("", 0));
        return Finish(first);
    }

    /// <summary>
    /// The raw bytes equal the text only if it has no escapes.
    /// </summary>
    private readonly string ReadText() => _json.ValueIsEscaped ? _json.GetString()! : NameTable.Get(_json.ValueSpan);

    private readonly ContentNode[] Finish(int first)
    {
        // For [1, [2, 3]] the inner list starts at index 1, takes 2 and 3 and leaves 1 for the
        // outer list. The copy must come before the removal, which changes the memory under the
        // span.
        var items = CollectionsMarshal.AsSpan(_unfinished)[first..].ToArray();
        _unfinished.RemoveRange(first, items.Length);
        return items;
    }

    private int CountLine()
    {
        // Scans only the bytes since the last call: if a token at offset 0 is followed by one at
        // offset 4 with a line break between them, the line goes from 1 to 2.
        var between = _text[_counted..(int)_json.TokenStartIndex];
        _counted += between.Length;
        for (var end = between.IndexOf((byte)'\n'); end >= 0; end = between.IndexOf((byte)'\n'))
        {
            _line++;
            between = between[(end + 1)..];
        }

        return _line;
    }
}
