using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Engine2D;

/// <summary>An XML element of a map file, with its line number for error messages.</summary>
internal sealed class MapElement(string file, XElement element)
{
    /// <summary>The file's path in the content folder, with its extension.</summary>
    public string File => file;

    public int Line => ((IXmlLineInfo)element).LineNumber;

    public string Name => element.Name.LocalName;

    public string Content => element.Value;

    public IEnumerable<MapElement> Children => element.Elements().Select(child => new MapElement(file, child));

    /// <summary>The first child element with that name, or null.</summary>
    public MapElement? this[string name] => element.Element(name) is { } child ? new MapElement(file, child) : null;

    public static MapElement Read(string file, string kind)
    {
        try
        {
            using var text = new MemoryStream(ContentFolder.Read(file));
            var root = new MapElement(file, XDocument.Load(text, LoadOptions.SetLineInfo).Root!);
            return root.Name == kind ? root : throw root.Error($"This should be a <{kind}>, not a <{root.Name}>.");
        }
        catch (XmlException fault)
        {
            throw ContentException.At(file, Math.Max(1, fault.LineNumber), fault.Message, fault);
        }
    }

    public bool Has(string attribute) => element.Attribute(attribute) != null;

    public string Text(string attribute, string otherwise = "") => element.Attribute(attribute)?.Value ?? otherwise;

    public float Number(string attribute, float otherwise = 0) =>
        !Has(attribute) ? otherwise
        : float.TryParse(Text(attribute), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number
        : throw Error($"\"{attribute}\" needs a number, not \"{Text(attribute)}\".");

    /// <summary>A tile number, whose highest bits are its flip flags.</summary>
    public uint TileNumber(string attribute) =>
        uint.TryParse(Text(attribute), CultureInfo.InvariantCulture, out var number) ? number
        : throw Error($"\"{attribute}\" needs the number of a tile, not \"{Text(attribute)}\".");

    public ContentException Error(string message) => ContentException.At(file, Line, message);
}
