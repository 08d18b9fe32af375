/*
 * Formats a JSON tree by first rendering each node as a single line and breaking it up only when
 * that line is too long. The private Write does this recursively, with WriteLine for the one-line
 * form and ItemsOf to walk objects and arrays alike.
 */
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tools.Story;

/// <summary>Writes JSON in the style of hand-written content: short values stay on one line.</summary>
public static class ContentWriter
{
    private const int LongestLine = 150;

    private static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string Write(JsonObject content)
    {
        var text = new StringBuilder();
        Write(content, "", text);
        return text.Append('\n').ToString();
    }

    private static void Write(JsonNode? node, string indent, StringBuilder text)
    {
        var line = WriteLine(node);
        // Strings, numbers and null cannot be broken up, so they stay on one line at any length.
        if (indent.Length + line.Length <= LongestLine || node is not (JsonObject or JsonArray))
        {
            text.Append(line);
            return;
        }

        var (inner, separator) = (indent + "  ", "");
        text.Append(node is JsonObject ? '{' : '[');
        foreach (var (name, value) in ItemsOf(node))
        {
            // The separator is empty before the first item and a comma afterwards, so no comma
            // trails the last.
            text.Append(separator).Append('\n').Append(inner).Append(name);
            Write(value, inner, text);
            separator = ",";
        }

        text.Append('\n').Append(indent).Append(node is JsonObject ? '}' : ']');
    }

    private static string WriteLine(JsonNode? node) => node switch
    {
        JsonObject { Count: 0 } => "{}",
        JsonObject => $"{{ {string.Join(", ", ItemsOf(node).Select(item => item.Name + WriteLine(item.Value)))} }}",
        JsonArray => $"[{string.Join(", ", ItemsOf(node).Select(item => WriteLine(item.Value)))}]",
        null => "null",
        _ => node.ToJsonString(Plain),
    };

    /// <summary>
    /// Array items get an empty name, which lets Write append it without asking for the kind of
    /// node.
    /// </summary>
    private static IEnumerable<(string Name, JsonNode? Value)> ItemsOf(JsonNode node) => node is JsonObject named
        ? named.Select(item => ($"\"{item.Key}\": ", item.Value))
        : node.AsArray().Select(item => ("", item));
}
