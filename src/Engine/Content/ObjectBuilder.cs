/*
 * Turns content nodes into trees of scene objects in two passes. BuildScene and Build each start a
 * builder; Create and Apply then call each other down the nodes, setting an object's own values at
 * once but only noting named places and component values in lists. FillAll works through those
 * lists and must come last, when the roots, parents and components are all there. A "use" runs a
 * nested builder with its own tree and lists to its end, so the values of the node that uses the
 * template land on top of a finished copy.
 */
namespace Engine2D;

/// <summary>
/// Builds scene objects from content: first the whole tree with its components, then all authored values, so that references find
/// their targets. No component runs until the caller adds the result to a scene.
/// </summary>
internal sealed class ObjectBuilder
{
    /// <summary>
    /// The keys that Apply handles itself. They serve only for spelling suggestions here, so a new
    /// case in Apply needs its name added by hand.
    /// </summary>
    private static readonly string[] OwnNames =
        ["name", "tag", "layer", "active", "at", "depth", "scale", "rotation", "rect", "use", "parts", "children"];

    private readonly Template? _template;
    /// <summary>
    /// Links the builders of nested templates, innermost first; null for a scene or a template
    /// built on its own.
    /// </summary>
    private readonly ObjectBuilder? _user;
    private readonly ObjectScope.Tree _tree = new();
    private readonly List<(Component Component, ContentNode Values, ObjectScope Scope)> _unfilled = [];
    private readonly List<(SceneObject Object, Vector2 Place)> _unplaced = [];
    /// <summary>
    /// Stays null in the builder of a template, so a named place works only in nodes of the scene
    /// file itself, even if that scene has a map.
    /// </summary>
    private TileMap? _map;

    private ObjectBuilder(Template? template = null, ObjectBuilder? user = null) => (_template, _user) = (template, user);

    /// <summary>Makes the objects of one scene file, with those that show its map.</summary>
    public static IReadOnlyList<SceneObject> BuildScene(ContentNode scene)
    {
        var builder = new ObjectBuilder();
        // The map comes before the objects because FindPlace needs it as soon as an object's "at"
        // holds a name.
        if (scene["map"] is { } map)
            builder.AddMap((TileMap)Assets.Refer(typeof(TileMap), map), scene["parts"]);
        foreach (var node in scene["objects"]?.AsList() ?? [])
            builder._tree.Roots.Add(builder.Create(node, isInterface: false));
        builder.FillAll();
        return builder._tree.Roots;
    }

    /// <summary>Builds one copy of a template. <paramref name="user"/> is the builder of the file that uses it.</summary>
    public static SceneObject Build(Template template, bool isInterface, ObjectBuilder? user = null)
    {
        // If A uses B and B uses A, the second build of A meets the first one two steps up and
        // stops. Without this check the nesting would never end.
        for (var above = user; above != null; above = above._user)
            if (above._template == template)
                throw template.Node.Error("This template uses itself.");

        var builder = new ObjectBuilder(template, user);
        var made = builder.Create(template.Node, isInterface, template.Name);
        builder._tree.Roots.Add(made);
        builder.FillAll();
        return made;
    }

    private void AddMap(TileMap map, ContentNode? parts)
    {
        _map = map;
        var shown = MapBuilder.Build(map);
        _tree.Roots.Add(shown);
        ApplyParts(parts, shown);
    }

    /// <summary>An object with a "rect", or a descendant of one, is an interface object.</summary>
    private SceneObject Create(ContentNode node, bool isInterface, string name = "Object")
    {
        node.AsObject();
        // Settled before the object exists, since the constructor takes it. It is also handed to
        // the template, so a "rect" on the using node makes the template's root an interface
        // object too.
        isInterface |= node["rect"] != null;
        var made = node["use"] is { } use
            ? Build((Template)Assets.Refer(typeof(Template), use), isInterface, this)
            : new SceneObject(name, isInterface);
        Apply(node, made);
        return made;
    }

    /// <summary>Applies the node's values to the object, overriding those from its template.</summary>
    private void Apply(ContentNode node, SceneObject to)
    {
        // Kept with the component values noted below, so that FillAll later reads them from the
        // viewpoint of this object.
        var scope = new ObjectScope(_tree, to);
        foreach (var value in node.AsObject())
        {
            switch (value.Key)
            {
                case "name":
                    to.Name = value.AsText();
                    break;
                case "tag":
                    to.Tag = value.AsText();
                    break;
                case "layer":
                    to.Layer = Layers.Index(value.AsText());
                    break;
                case "active":
                    to.SetActive(value.AsBoolean());
                    break;
                case "at" when to.Transform is RectTransform:
                    throw value.Error("The place of an interface object stands in its \"rect\".");
                // The name is looked up now, but the move waits for FillAll: the place is a scene
                // position, and a child gets its parent only after Create returns.
                case "at" when value.IsText:
                    _unplaced.Add((to, FindPlace(value)));
                    break;
                case "at":
                    to.Transform.LocalPosition = value.AsVector();
                    break;
                case "depth":
                    to.Transform.LocalDepth = (float)value.AsNumber();
                    break;
                case "scale":
                    to.Transform.LocalScale = value.IsNumber ? new Vector2((float)value.Number) : value.AsVector();
                    break;
                case "rotation":
                    to.Transform.LocalRotation = (float)value.AsNumber();
                    break;
                case "rect":
                    RectContent.Apply(value, to.Rect);
                    break;
                // Create reads this key before the object is made. The empty case keeps it from
                // being taken for a component.
                case "use":
                    break;
                case "parts":
                    ApplyParts(value, to);
                    break;
                case "children":
                    // The child's values were set as local ones before it had a parent, so they
                    // must be kept as they are, relative to the new parent.
                    foreach (var child in value.AsList())
                        Create(child, to.Transform is RectTransform).SetParent(to, keepWorldPlacement: false);
                    break;
                default:
                    AddComponents(value, to, scope);
                    break;
            }
        }
    }

    /// <summary>
    /// Changes objects that already exist below this one and creates none; null parts change
    /// nothing.
    /// </summary>
    private void ApplyParts(ContentNode? parts, SceneObject of)
    {
        foreach (var part in parts?.AsObject() ?? [])
            Apply(part, of.Child(part.Key) ?? throw NoPart(part, of));
    }

    /// <summary>The position of the map object with that name.</summary>
    private Vector2 FindPlace(ContentNode name)
    {
        if (_map == null)
            throw name.Error("Only a scene with a \"map\" has places with names.");

        // Two matches are enough to tell a clear name from an unclear one. With "door/out" and
        // "gate/out" on the map, "out" may be either; two objects that are both "door/out" can't
        // be told apart by name at all.
        return _map.FindAll(name.Text).Take(2).ToArray() switch
        {
            [] => throw name.Error($"\"{_map.Path}\" has no place \"{name.Text}\"{Spelling.Suggest(name.Text, PlaceNames(_map))}"),
            [var only] => only.Position,
            [var first, var second] => throw name.Error(first.ToString() == second.ToString()
                ? $"\"{_map.Path}\" has several places \"{first}\"."
                : $"\"{name.Text}\" may be \"{first}\" or \"{second}\"."),
            _ => default,
        };
    }

    /// <summary>
    /// Offers both spellings that FindAll accepts, such as "out" and "door/out".
    /// </summary>
    private static IEnumerable<string> PlaceNames(TileMap map) =>
        map.Objects.Where(place => place.Name.Length > 0).SelectMany<MapObject, string>(place => [place.Name, place.ToString()]);

    /// <summary>Finds the object's components of the named class, or adds them; a list means several components.</summary>
    private void AddComponents(ContentNode value, SceneObject to, ObjectScope scope)
    {
        if (char.IsLower(value.Key[0]) && !ContentTypes.Names(typeof(Component)).Contains(value.Key))
            throw value.Error($"An object has no \"{value.Key}\"{Spelling.Suggest(value.Key, [.. OwnNames, .. ContentTypes.Names(typeof(Component))])}");

        var type = ContentTypes.Find(value.Key, typeof(Component), value);
        // Matched by exact type and then by position: if a template brought two and the list holds
        // three, the first two are filled again and the third is added. A single value reaches
        // only the first.
        var present = to.Components.Where(component => component.GetType() == type).ToArray();
        var wanted = value.IsList ? value.Items : [value];
        for (var i = 0; i < wanted.Length; i++)
        {
            var component = i < present.Length ? present[i] : to.AddComponent((Component)Activator.CreateInstance(type, nonPublic: true)!);
            _unfilled.Add((component, wanted[i], scope));
        }
    }

    private void FillAll()
    {
        // All parents are set by now, so the scene position holds whatever the depth in the tree.
        foreach (var (placed, place) in _unplaced)
            placed.Transform.Position = place;
        foreach (var (component, values, scope) in _unfilled)
            AuthoredFields.Of(component.GetType()).Fill(component, values.AsObject(), scope);
    }

    private static ContentException NoPart(ContentNode part, SceneObject within) =>
        part.Error($"\"{within.Name}\" has no part \"{part.Key}\"{Spelling.Suggest(part.Key, PathsBelow(within))}");

    /// <summary>
    /// Goes down depth first, each object before its children: a "door" with a child "lamp" gives
    /// "door" and "door/lamp".
    /// </summary>
    private static IEnumerable<string> PathsBelow(SceneObject above) =>
        above.Children.SelectMany(child => PathsBelow(child).Select(path => $"{child.Name}/{path}").Prepend(child.Name));
}
