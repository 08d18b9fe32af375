/*
 * Loads the objects of each .tmx file directly in content/Maps when a MapSpots is constructed, and
 * answers questions about them from memory afterwards. Spots keep ordinal file order and, within a
 * map, document order, so results don't depend on the file system. Each spot remembers the line of
 * its element, which MapSpot.Error puts into its message.
 */
using System.Xml.Linq;

namespace Tools.Story;

/// <summary>A place that a map marks.</summary>
public sealed record MapSpot(string Map, string Kind, string Name, IReadOnlyDictionary<string, string> Properties, int Line)
{
    /// <summary>The key of the location to which a map belongs.</summary>
    public static string LocationOf(string map) => map.Split('_')[0];

    /// <summary>A property that the spot must have.</summary>
    public string this[string property] => Properties.GetValueOrDefault(property) ?? throw Error($"The property \"{property}\" is missing.");

    /// <summary>
    /// Returns the exception, so that a caller can throw it or collect it with others.
    /// </summary>
    public ContentException Error(string fault) => new($"content/Maps/{Map}.tmx line {Line}: {Kind}/{Name}: {fault}");
}

/// <summary>The spots of all maps.</summary>
public sealed class MapSpots(string content)
{
    private readonly OrderedDictionary<string, MapSpot[]> _byMap = new(
        Directory.GetFiles(Path.Combine(content, "Maps"), "*.tmx").Order(StringComparer.Ordinal).Select(static file => KeyValuePair.Create(Path.GetFileNameWithoutExtension(file), Read(file))));

    public bool HasMap(string map) => _byMap.ContainsKey(map);

    /// <summary>
    /// Gives an empty array for an unknown map too; HasMap tells that case from a map without
    /// spots.
    /// </summary>
    public MapSpot[] Of(string map) => _byMap.GetValueOrDefault(map, []);

    public bool Has(string map, string kind, string name) => Array.Exists(Of(map), spot => spot.Kind == kind && spot.Name == name);

    public IEnumerable<MapSpot> All(string kind) => _byMap.Values.SelectMany(spots => spots.Where(spot => spot.Kind == kind));

    /// <summary>
    /// An object without "type" and "class" is skipped, and one without a name gets "". Without
    /// SetLineInfo, the line numbers would be 0.
    /// </summary>
    private static MapSpot[] Read(string file) =>
    [
        .. from spot in XDocument.Load(file, LoadOptions.SetLineInfo).Descendants("object")
           let kind = (string?)spot.Attribute("type") ?? (string?)spot.Attribute("class")
           where kind != null
           select new MapSpot(Path.GetFileNameWithoutExtension(file), kind, (string?)spot.Attribute("name") ?? "", ReadProperties(spot), ((System.Xml.IXmlLineInfo)spot).LineNumber),
    ];

    /// <summary>
    /// A property without a value is stored as null, which the indexer of MapSpot then reports as
    /// missing.
    /// </summary>
    private static Dictionary<string, string> ReadProperties(XElement spot) =>
        spot.Descendants("property").ToDictionary(static property => (string)property.Attribute("name")!, static property => (string)property.Attribute("value")!);
}
