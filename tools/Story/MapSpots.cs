using System.Xml.Linq;

namespace Tools.Story;

/// <summary>A place that a map marks.</summary>
public sealed record MapSpot(string Map, string Kind, string Name, IReadOnlyDictionary<string, string> Properties)
{
    /// <summary>The key of the location to which a map belongs.</summary>
    public static string LocationOf(string map) => map.Split('_')[0];

    /// <summary>All places of one kind, on all maps.</summary>
    public static IEnumerable<MapSpot> All(string kind, string content)
    {
        // The story can be told before there is any map.
        var maps = new DirectoryInfo(Path.Combine(content, "Maps"));
        return maps.Exists ? maps.GetFiles("*.tmx").OrderBy(static file => file.Name, StringComparer.Ordinal).SelectMany(Read) : [];

        IEnumerable<MapSpot> Read(FileInfo file) =>
            from spot in XDocument.Load(file.FullName).Descendants("object")
            where (string?)spot.Attribute("type") == kind
            select new MapSpot(Path.GetFileNameWithoutExtension(file.Name), kind, (string?)spot.Attribute("name") ?? "", ReadProperties(spot));
    }

    private static Dictionary<string, string> ReadProperties(XElement spot) =>
        spot.Descendants("property").ToDictionary(static property => (string)property.Attribute("name")!, static property => (string)property.Attribute("value")!);
}
