/*
 * Checks how the JSON of a scene or template becomes objects, components and field values.
 * Villager has private authored fields of many kinds and shows them through properties. A test
 * writes a scene, opens it with OpenScene, fetches a villager by name with Find and compares what
 * it holds. The tests of faults and of maps use Villager as well, and some expect messages with
 * its field names, so renaming a field here breaks those.
 */
namespace Tests.EngineTests.Content;

public enum Mood
{
    Calm,
    VeryHappy,
}

/// <summary>
/// The values are single bits, so a list in content can be combined: ["left", "top"] gives 1 | 4 =
/// 5.
/// </summary>
[Flags]
public enum Sides
{
    Left = 1,
    Right = 2,
    Top = 4,
}

public interface IGreeter
{
    string Greeting { get; }
}

/// <summary>
/// Abstract, so content has to choose a subclass by "type"; without one, the fault suggests
/// "WalkStep".
/// </summary>
public abstract class ErrandStep
{
    /// <summary>
    /// Private in the base class, but still filled for a WalkStep from the key "order".
    /// </summary>
    [Authored] private int _order;

    public int Order => _order;
}

public sealed class WalkStep : ErrandStep
{
    [Authored] private Vector2 _to;

    public Vector2 To => _to;
}

/// <summary>
/// Coins has no default, so content must give it, while Note may be left out. As a record it
/// compares by value, which lets a test expect new Price(5).
/// </summary>
public sealed record Price(int Coins, string Note = "fair");

/// <summary>Has a field of every kind that content can write.</summary>
public sealed class Villager : Component, IGreeter
{
    /// <summary>
    /// Content may write the key with or without the underscore. A field that is not mentioned
    /// keeps the value given here.
    /// </summary>
    [Authored] private string _greeting = "hello";
    [Authored] private int _age;
    [Authored] private float? _height;
    [Authored] private Mood _mood;
    [Authored] private Sides _sides;
    [Authored] private Color _color = Color.White;
    [Authored] private Vector2 _size;
    [Authored] private List<string> _words = [];
    [Authored] private int[] _numbers = [];
    [Authored] private Dictionary<Mood, Price> _prices = [];
    [Authored] private Optional<int> _limit;
    [Authored] private LayerMask _sees;
    [Authored] private TimeSpan _nap;
    [Authored] private IReadOnlyList<ErrandStep> _errands = [];
    [Authored] private SceneObject? _home;
    [Authored] private Transform? _bed;
    /// <summary>
    /// "#Name" names an object, but a field of a component type takes that component from it; an
    /// object without a Villager is a fault.
    /// </summary>
    [Authored] private Villager? _friend;
    /// <summary>
    /// An interface works as well: the reference takes the component of the object that implements
    /// it.
    /// </summary>
    [Authored] private IGreeter? _greeter;
    /// <summary>
    /// A list of calls from content, each with a target, a method or property and perhaps an
    /// argument. Meet runs them.
    /// </summary>
    [Authored] private EventCalls _onMet = new();

    public string Greeting => _greeting;
    public int Met { get; private set; }
    public Villager? Friend => _friend;
    public SceneObject? Home => _home;
    public Transform? Bed => _bed;
    public IGreeter? Greeter => _greeter;

    /// <summary>
    /// The order is fixed, since the test lists its expected values in the same one. Reading this
    /// needs a price for VeryHappy, because the dictionary throws for a missing key.
    /// </summary>
    public object?[] Values =>
        [_age, _height, _mood, _sides, _color, _size, _limit, _sees, _nap, _numbers.Sum(), string.Join(' ', _words), _prices[Mood.VeryHappy]];

    public IReadOnlyList<ErrandStep> Errands => _errands;

    public void Meet() => _onMet.Invoke();

    /// <summary>
    /// Takes an argument so that an event can hand it over by "with".
    /// </summary>
    public void Count(int times) => Met += times;
}

public sealed class SceneContent : ContentTest
{
    /// <summary>
    /// The argument true includes inactive objects, which the tests of "Ghost" and "Ben" need.
    /// Single throws unless exactly one villager has the name.
    /// </summary>
    private static Villager Find(string name) => Scenes.FindAll<Villager>(true).Single(villager => villager.Object.Name == name);

    [Fact]
    public void Objects_stand_where_the_file_puts_them()
    {
        var scene = OpenScene("""
            // A comment may stand anywhere.
            {
                "name": "House", "tag": "Home", "layer": "Buildings", "at": [3, 4], "scale": 2, "depth": 7,
                "children": [
                    { "name": "Door", "at": [1, -1], "rotation": 90 },
                    { "name": "Ghost", "active": false, "Villager": { "enabled": false } }
                ]
            },
            { "name": "Panel", "rect": { "anchor": "topRight", "at": [-8, -8], "size": [200, 100] }, "children": [
                { "name": "Title", "rect": { "anchor": "stretchTop", "size": [0, 30], "margin": [10, 0, 20, 0] } },
                { "name": "Body" }
            ] }
            """);

        var house = scene.Roots[0];
        Assert.Equal(("House", "Home", Layers.Index("Buildings"), 7f), (house.Name, house.Tag, house.Layer, house.Transform.Depth));
        // The parent's scale counts for the child's place: (3, 4) + 2 * (1, -1) = (5, 2).
        Assert.Equal(new Vector2(5, 2), house.Child("Door")!.Transform.Position);
        Assert.Equal(90, house.Child("Door")!.Transform.Rotation);
        Assert.False(house.Child("Ghost")!.ActiveSelf);
        Assert.False(Find("Ghost").Enabled);

        var panel = scene.Roots[1].Rect;
        // "topRight" sets both the anchor and the pivot to (1, 1), so "at" is the distance between
        // the two corners.
        Assert.Equal((new Vector2(-8, -8), Vector2.One, Vector2.One), (panel.AnchoredPosition, panel.AnchorMin, panel.Pivot));
        // A stretched width comes from the parent less the margins at left and right: 200 - 10 -
        // 20 = 170. The height is taken from "size".
        Assert.Equal(new Vector2(170, 30), panel.Object.Child("Title")!.Rect.Size);
        // The panel's right edge lies at -8 and its left edge at -208; the title begins 10 further
        // in, at -198.
        Assert.Equal(-200 + 10 - 8, panel.Object.Child("Title")!.Rect.Position.X + panel.Object.Child("Title")!.Rect.Area.Left);
        // "Body" has no "rect" of its own but gets one, because its parent has one.
        Assert.NotNull(panel.Object.Child("Body")!.Rect);
    }

    [Fact]
    public void Fields_take_values_of_every_kind()
    {
        OpenScene("""
            { "name": "Aki", "Villager": {
                "_greeting": "やあ", "age": 41, "height": 1.5, "mood": "veryHappy", "sides": ["left", "top"], "color": "#102030",
                "size": [2, 3.5], "words": ["a", "b"], "numbers": [1, 2, 3], "prices": { "veryHappy": { "coins": 5 } },
                "limit": 9, "sees": ["Default"], "nap": "00:20",
                "errands": [{ "type": "WalkStep", "order": 1, "to": [4, 5] }]
            } }
            """);

        var aki = Find("Aki");
        Assert.Equal("やあ", aki.Greeting);
        // Some values change their form on the way: "#102030" gives 16, 32, 48, "00:20" is hours
        // and minutes, and the price without a note equals one with the default note. The numbers
        // are compared by their sum, 6, and the words as one joined text.
        Assert.Equal(
            [
                41, 1.5f, Mood.VeryHappy, Sides.Left | Sides.Top, new Color(16, 32, 48), new Vector2(2, 3.5f), new Optional<int>(9),
                Layers.Mask("Default"), TimeSpan.FromMinutes(20), 6, "a b", new Price(5),
            ],
            aki.Values);
        Assert.Equal(new Vector2(4, 5), Assert.IsType<WalkStep>(Assert.Single(aki.Errands)).To);
        Assert.Equal(1, aki.Errands[0].Order);
    }

    [Fact]
    public void A_sound_of_the_scene_plays_by_itself()
    {
        // The sound is copied from the real content folder, since the test needs a true OGG file.
        File.Copy(Path.Combine(ContentFolder.Find(), "Sounds/ui_click.ogg"), PathOf("Drip.ogg"));
        OpenScene("""{ "name": "Pond", "AudioSource": { "clip": "Drip", "loop": true, "volume": 0.5, "group": "sounds", "playsWhenEnabled": true } }""");

        Seconds(1);
        // "loop" keeps the source playing after a second, however short the clip is.
        Assert.True(Scenes.FindAll<AudioSource>().Single().IsPlaying);
        Write("Noise.ogg", "no sound at all");
        Assert.Equal("content/Noise.ogg is no OGG file with Vorbis sound.", Assert.Throws<ContentException>(() => Assets.Load<AudioClip>("Noise")).Message);
    }

    [Fact]
    public void References_find_the_nearest_object_of_that_name()
    {
        // The search starts near the object that asks. "#Child" from East finds East's own child
        // and from West the one inside "Room", although both have the same name. "#" alone is the
        // asking object, and a path such as "#East/Child" reaches into another tree.
        OpenScene("""
            { "name": "East", "Villager": { "friend": "#Child", "home": "#West/Bed", "greeter": "#" }, "children": [
                { "name": "Child", "Villager": { "bed": "#Bed" } },
                { "name": "Bed" }
            ] },
            { "name": "West", "Villager": { "friend": "#Child" }, "children": [
                { "name": "Room", "children": [{ "name": "Child", "Villager": { "friend": "#East/Child" } }] },
                { "name": "Bed" }
            ] }
            """);

        var (east, west) = (Find("East"), Find("West"));
        Assert.Same(east.Object.Child("Child"), east.Friend!.Object);
        Assert.Same(west.Object.Child("Bed"), east.Home);
        Assert.Same(east, east.Greeter);
        Assert.Same(east.Object.Child("Bed")!.Transform, east.Friend.Bed);
        Assert.Same(west.Object.Child("Room/Child"), west.Friend!.Object);
        Assert.Same(east.Friend, west.Friend.Friend);
    }

    [Fact]
    public void Events_call_methods_and_set_properties()
    {
        OpenScene("""
            { "name": "Aki", "Villager": { "onMet": [
                { "target": "#Ben", "call": "Count", "with": 3 },
                { "target": "#Ben", "call": "Villager.Enabled", "with": false },
                { "target": "#Ben", "call": "SetActive", "with": false }
            ] } },
            { "name": "Ben", "Villager": {} }
            """);

        // The calls run in the order of the file: Count(3), then the component is switched off by
        // its property, then the whole object.
        Find("Aki").Meet();

        var ben = Find("Ben");
        Assert.Equal((3, false, false), (ben.Met, ben.Enabled, ben.Object.ActiveSelf));
    }

    [Fact]
    public void A_used_template_takes_other_values()
    {
        Write("World/Family.json", """
            { "name": "Parent", "Villager": { "age": 40, "greeting": "template", "friend": "#Child" }, "children": [
                { "name": "Child", "Villager": { "friend": "#Parent" } }
            ] }
            """);
        // What the scene writes wins over the template, and the template's other values stay. The
        // part is addressed by its name in the template, "Child", although the same entry renames
        // it to "Kid".
        OpenScene("""
            { "use": "World/Family", "name": "A", "at": [1, 2], "Villager": { "greeting": "scene" }, "children": [{ "name": "Cat" }],
              "parts": { "Child": { "name": "Kid", "Villager": { "greeter": "#B" } } } },
            { "use": "World/Family", "name": "B" }
            """);

        var (a, b) = (Find("A"), Find("B"));
        Assert.Equal(("scene", "template"), (a.Greeting, b.Greeting));
        // The scene's own children come after those of the template.
        Assert.Equal(["Kid", "Cat"], a.Object.Children.Select(child => child.Name));
        // References inside the template hold after both objects were renamed, and they stay
        // within their own copy: A's friend is A's child, and B's is B's.
        Assert.Same(a.Object.Child("Kid"), a.Friend!.Object);
        Assert.Same(a, a.Friend.Friend);
        // A reference written in "parts" belongs to the scene, so "#B" finds an object outside the
        // template.
        Assert.Same(b, a.Friend.Greeter);
        Assert.Same(b.Object.Child("Child"), b.Friend!.Object);
    }

    [Fact]
    public void Copies_of_a_template_are_alive_and_refer_to_themselves()
    {
        Write("World/Pair.json", """{ "Villager": { "friend": "#Other" }, "children": [{ "name": "Other", "Villager": {} }] }""");
        var template = Assets.Load<Template>("World/Pair");
        var parent = Scenes.Add(new SceneObject("parent", isInterface: true));

        var (first, second) = (template.Copy<Villager>(parent), template.Copy<Villager>());

        // The file gives no name, so the copy is called after the file. It is running as soon as
        // Copy returns, without a frame.
        Assert.Equal(("Pair", parent, true), (first.Object.Name, first.Object.Parent, first.IsRunning));
        // Below an interface parent, even the template's inner object gets a rect; the copy
        // without a parent goes into the active scene with a plain transform.
        Assert.NotNull(first.Friend!.Rect);
        Assert.Same(second.Object.Child("Other"), second.Friend!.Object);
        Assert.Same(Scenes.Active, second.Object.Scene);
        Assert.IsNotType<RectTransform>(second.Transform);
    }

    [Fact]
    public void A_copied_template_finds_those_who_are_in_the_scene()
    {
        // "@" looks through the open scenes when the copy is made, whereas "#" looks within the
        // same file.
        Write("World/Letter.json", """{ "Villager": { "greeter": "@Aki", "home": "@Shop" } }""");
        OpenScene("""
            { "name": "Aki", "active": false, "Villager": {} }, { "name": "House", "children": [{ "name": "Aki", "Villager": {} }, { "name": "Shop" }] }
            """);
        var letter = Assets.Load<Template>("World/Letter").Copy<Villager>();
        // The "Aki" at the root is inactive and is passed over for the active one below "House".
        Assert.Equal(("House/Aki", "House/Shop"), (((Villager)letter.Greeter!).Object.Path(), letter.Home!.Path()));

        // A second "Shop" that lives on between scenes must not displace the one of the open
        // scene.
        new SceneObject("Shop").SurviveSceneLoads();
        Assert.Equal("House/Shop", Assets.Load<Template>("World/Letter").Copy<Villager>().Home!.Path());

        Scenes.OpenEmpty();
        // The empty scene has no "Aki", so the copy fails. The check below still reports nothing,
        // since who will be in the scene can't be told from the file.
        Assert.Contains("no object \"Aki\"", Assert.Throws<ContentException>(() => Assets.Load<Template>("World/Letter").Copy()).Message);
        Assert.Empty(ContentCheck.FindFaults());
    }
}
