using System.Globalization;

namespace Engine2D;

/// <summary>The custom properties of a map or of one of its objects.</summary>
public sealed class MapProperties
{
    private readonly Dictionary<string, MapElement> _byName = [];

    internal MapProperties(MapElement owner)
    {
        foreach (var property in owner["properties"]?.Children ?? [])
            _byName[property.Text("name")] = property;
    }

    public IReadOnlyCollection<string> Names => _byName.Keys;

    /// <summary>The text of a property; null if it is not set.</summary>
    public string? this[string name] =>
        _byName.TryGetValue(name, out var property) ? property.Text("value", property.Content) : null;

    public bool IsTrue(string name) => this[name] == "true";

    public float Number(string name, float otherwise = 0) =>
        this[name] is not { } text ? otherwise
        : float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number
        : throw Error(name, $"\"{name}\" needs a number, not \"{text}\".");

    /// <summary>Creates an error located at a property in the map file.</summary>
    public ContentException Error(string name, string message) => _byName[name].Error(message);
}
