using System.Text.Json;

namespace Engine2D;

/// <summary>A JSON value in a content file, with its line number for error messages.</summary>
internal sealed class ContentNode(string file, int line, string key, JsonValueKind kind)
{
    /// <summary>The file's path in the content folder, with its extension.</summary>
    public string File => file;

    public int Line => line;

    /// <summary>The name under which the surrounding object holds the value; empty in lists.</summary>
    public string Key => key;

    public JsonValueKind Kind => kind;

    public string Text { get; init; } = "";

    public double Number { get; init; }

    /// <summary>The elements of a list or the named values of an object.</summary>
    public ContentNode[] Items { get; init; } = [];

    public bool IsNull => kind == JsonValueKind.Null;
    public bool IsText => kind == JsonValueKind.String;
    public bool IsNumber => kind == JsonValueKind.Number;
    public bool IsList => kind == JsonValueKind.Array;
    public bool IsObject => kind == JsonValueKind.Object;

    public ContentNode? this[string name]
    {
        get
        {
            foreach (var item in Items)
                if (item.Key == name)
                    return item;

            return null;
        }
    }

    public string AsText() => IsText ? Text : throw Unfit("a text");

    public double AsNumber() => IsNumber ? Number : throw Unfit("a number");

    public bool AsBoolean() => kind switch
    {
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        _ => throw Unfit("true or false"),
    };

    public ContentNode[] AsList() => IsList ? Items : throw Unfit("a list [ ]");

    public ContentNode[] AsObject() => IsObject ? Items : throw Unfit("an object { }");

    public Vector2 AsVector() => IsList && Items.Length == 2
        ? new Vector2((float)Items[0].AsNumber(), (float)Items[1].AsNumber())
        : throw Unfit("two numbers [x, y]");

    /// <summary>The key as a string node, for dictionaries whose keys need parsing.</summary>
    public ContentNode KeyNode() => new(file, line, "", JsonValueKind.String) { Text = key };

    public ContentException Error(string message) => ContentException.At(file, line, message);

    /// <summary>The error for a value of the wrong JSON type.</summary>
    public ContentException Unfit(string wanted) =>
        Error(key.Length == 0 ? $"{this} stands where {wanted} belongs." : $"\"{key}\" needs {wanted}, not {this}.");

    public override string ToString() => kind switch
    {
        JsonValueKind.String => $"\"{Text}\"",
        JsonValueKind.Number => Number.ToString(System.Globalization.CultureInfo.InvariantCulture),
        JsonValueKind.True => "true",
        JsonValueKind.False => "false",
        JsonValueKind.Null => "null",
        JsonValueKind.Array => $"a list of {Items.Length}",
        _ => "an object",
    };
}
