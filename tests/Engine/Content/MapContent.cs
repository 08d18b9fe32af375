/*
 * Checks how a tmx map becomes objects in a scene. The constructor writes a sprite sheet and a
 * tileset; WriteMap adds a map of four by four cells, and a scene refers to it by "map". The map
 * counts pixels downwards from its top left, the scene counts units upwards from the bottom left,
 * with 16 pixels to a unit. A point (x, y) of the map therefore stands at (x / 16, 4 - y / 16),
 * and the expected numbers follow from that.
 */
namespace Tests.EngineTests.Content;

/// <summary>A scene shows its map and puts things at places that the map names.</summary>
public sealed class MapContent : ContentTest
{
    /// <summary>
    /// The name "out" stands here twice, as a door and as a mark, so it has to be written
    /// "door/out" or "mark/out", while "aki" and "lamp" are enough alone. The lamp's gid is
    /// 2147483648 + 2: the highest bit mirrors the tile from left to right, and 2 is the tile
    /// itself.
    /// </summary>
    private const string Objects = """
        <objectgroup name="flat" draworder="index"><object gid="2" x="0" y="64" width="16" height="16"/></objectgroup>
        <objectgroup name="world">
         <object name="lamp" gid="2147483650" x="16" y="48" width="16" height="16">
          <properties><property name="raised" type="int" value="8"/></properties>
         </object>
        </objectgroup>
        <objectgroup name="solid">
         <object x="0" y="0" width="16" height="32"/>
         <object type="water" x="32" y="16"><polygon points="0,0 32,0 32,48"/></object>
        </objectgroup>
        <objectgroup name="spots">
         <object name="out" type="door" x="16" y="32" width="32" height="16">
          <properties><property name="to" value="town"/><property name="spawn" type="int" value="2"/></properties>
         </object>
         <object name="out" type="mark" x="0" y="0"><point/></object>
         <object name="aki" type="talk" x="40" y="56"><point/></object>
        </objectgroup>
        """;

    /// <summary>
    /// The base constructor has already set the folder, so Write works here. A tile names its
    /// sprite by its "type", and the sheet's file name is part of that name, as in "town/lamp".
    /// </summary>
    public MapContent()
    {
        Write("Sprites/town.sprites", "sprite grass 0 0 16 16\nsprite lamp 16 0 16 16 pivot 16 8");
        File.WriteAllBytes(PathOf("Sprites/town.png"), Convert.FromBase64String(
            "iVBORw0KGgoAAAANSUhEUgAAACAAAAAQCAYAAAB3AH1ZAAAAJElEQVR42mP436DwfyAxw6gDRh0w6oBRB4w6YNQBow4YaAcAAISlPExn1dp6AAAAAElFTkSuQmCC"));
        Write("Maps/Tiles/town.tsx", """
            <tileset name="town">
             <tile id="0" type="town/grass"/>
             <tile id="1" type="town/lamp"/>
            </tileset>
            """);
    }

    [Fact]
    public void Things_stand_at_the_places_of_the_map()
    {
        WriteMap(Objects);
        // "parts" reaches an object of the map by layer and name, and "#lamp" finds the same
        // object from within the scene.
        Write("Scenes/Test.json", """
            {
              "map": "Maps/Square",
              "parts": { "world/lamp": { "tag": "Lit" } },
              "objects": [
                { "name": "Aki", "at": "aki", "children": [{ "name": "Hat", "at": [0, 1] }] },
                { "name": "Door", "at": "door/out", "Villager": { "home": "#lamp" } }
              ]
            }
            """);

        var scene = Scenes.OpenOnTopNow("Scenes/Test");
        var map = Scenes.Find<SceneMap>()!;

        // The point at (40, 56) becomes (2.5, 0.5), and the hat stands one unit above it.
        Assert.Equal(new Vector2(2.5f, 1.5f), scene.Roots.Single(root => root.Name == "Aki").Child("Hat")!.Transform.Position);
        // A place with a size puts things at its middle: the door covers x from 1 to 3 and y from
        // 1 to 2, so its centre is (2, 1.5).
        Assert.Equal(new Vector2(2, 1.5f), Scenes.Find<Villager>()!.Transform.Position);
        Assert.Equal("Lit", Scenes.Find<Villager>()!.Home!.Tag);

        var door = map.Map.Find("door/out")!;
        // "spawn" is read as a number, while "width" is no property of the door and gives the
        // fallback 7.
        Assert.Equal(("town", 2f, 7f), (door.Properties["to"], door.Properties.Number("spawn"), door.Properties.Number("width", 7)));
        Assert.Equal(new Area(new Vector2(1, 1), new Vector2(2, 1)), door.Area);
    }

    [Fact]
    public void Things_sort_by_their_foot_wherever_their_pivot_is()
    {
        var map = OpenMap(Objects);

        var lamp = map.ObjectOf(map.Map.Find("lamp")!)!.Get<SpriteRenderer>()!;

        // The tile's lower left corner is (1, 1). Its pivot lies at the right edge at half height;
        // mirrored, it moves to the left edge, which gives (1, 1.5).
        Assert.Equal((new Vector2(1, 1.5f), true, SortingLayer.World), (lamp.Transform.Position, lamp.FlipX, lamp.Layer));
        // Raised holds the half unit from foot to pivot plus the map's 8 pixels, another half. So
        // the lamp sorts at 1.5 - 1 = 0.5, half a unit below its foot.
        Assert.Equal(0.5f, lamp.Transform.Position.Y - lamp.Raised);
        Assert.Equal(SortingLayer.Flat, map.Object.Child("flat")!.Children[0].Get<SpriteRenderer>()!.Layer);
    }

    [Fact]
    public void Solid_shapes_block_on_the_layer_of_their_class()
    {
        var map = OpenMap(Objects);

        var wall = map.Object.Child("solid/Walls")!.Get<Collider>()!;
        var water = map.Object.Child("solid/Water")!.Get<Collider>()!;

        Assert.Equal((new Area(new Vector2(0, 2), new Vector2(1, 2)), false), (wall.Bounds, wall.IsTrigger));
        // The water is a triangle with corners (2, 3), (4, 3) and (4, 0). At height 1 its slanted
        // side lies at x = 3.33, so 3.9 is inside and 2.1 outside, though both are within its
        // bounding box.
        Assert.Equal((true, false), (water.Contains(new Vector2(3.9f, 1)), water.Contains(new Vector2(2.1f, 1))));
        Assert.Equal("Water", Layers.Name(water.Object.Layer));
    }

    [Fact]
    public void A_map_may_name_the_cell_where_the_scene_has_its_origin()
    {
        var map = OpenMap(Objects, """<properties><property name="originX" value="2"/><property name="originY" value="1"/></properties>""");

        // originX counts cells from the left and originY from the top. With 2 and 1, the map's top
        // left corner moves from (0, 4) to (-2, 1) and its bottom left from (0, 0) to (-2, -3).
        Assert.Equal(new Vector2(-2, 1), map.Map.Find("mark/out")!.Position);
        Assert.Equal(new Vector2(-2, -3), map.Object.Child("ground")!.Transform.Position);
    }

    /// <summary>
    /// The tileset has only the tiles 1 and 2, which makes gid 9 unknown.
    /// </summary>
    [Theory]
    [InlineData("""<object gid="9" x="0" y="0"/>""", "This shows an unknown tile.")]
    [InlineData("""<object x="0" y="0"><ellipse/></object>""", "An object of a map is a point, a rectangle, a polygon or a tile, not a <ellipse>.")]
    [InlineData("""<object x="a" y="0"/>""", "\"x\" needs a number, not \"a\".")]
    [InlineData("""<object gid="2" x="0" y="0" width="16" height="16"><properties><property name="raised" value="high"/></properties></object>""",
        "\"raised\" needs a number, not \"high\".")]
    public void Faults_of_objects_are_told_with_their_place(string mapObject, string message)
    {
        WriteMap($"<objectgroup name=\"world\">{mapObject}</objectgroup>");

        Assert.Equal("content/Maps/Square.tmx line 9: " + message, Assert.Single(ContentCheck.FindFaults()));
    }

    [Fact]
    public void Wrong_names_are_told_with_the_right_ones()
    {
        WriteMap(Objects);
        Write("Scenes/A.json", """{ "map": "Maps/Sqare" }""");
        Write("Scenes/B.json", """{ "map": "Maps/Square", "objects": [{ "at": "akki" }] }""");
        Write("Scenes/C.json", """{ "map": "Maps/Square", "objects": [{ "at": "out" }] }""");
        Write("Scenes/D.json", """{ "objects": [{ "at": "aki" }] }""");
        // No map refers to this tileset, yet it is checked too; its fault comes after those of the
        // scenes.
        Write("Maps/Tiles/wood.tsx", """<tileset><tile id="0" type="town/gras"/></tileset>""");

        Assert.Equal(
            [
                "content/Scenes/A.json line 1: There is no TileMap \"Maps/Sqare\"; did you mean \"Maps/Square\"?",
                "content/Scenes/B.json line 1: \"Maps/Square\" has no place \"akki\"; did you mean \"aki\"?",
                "content/Scenes/C.json line 1: \"out\" may be \"door/out\" or \"mark/out\".",
                "content/Scenes/D.json line 1: Only a scene with a \"map\" has places with names.",
                "content/Maps/Tiles/wood.tsx line 1: There is no Sprite \"town/gras\"; did you mean \"town/grass\"?",
            ],
            ContentCheck.FindFaults());
    }

    /// <summary>
    /// The properties go right behind the opening tag of the map, on its first line, so they don't
    /// move the lines of the objects.
    /// </summary>
    private SceneMap OpenMap(string objects, string properties = "")
    {
        WriteMap(objects, properties);
        Write("Scenes/Map.json", """{ "map": "Maps/Square" }""");
        Scenes.OpenOnTopNow("Scenes/Map");
        return Scenes.Find<SceneMap>()!;
    }

    /// <summary>Writes a map of four by four cells.</summary>
    private void WriteMap(string objects, string properties = "") => Write("Maps/Square.tmx", $"""
        <map orientation="orthogonal" width="4" height="4" tilewidth="16" tileheight="16">{properties}
         <tileset firstgid="1" source="Tiles/town.tsx"/>
         <layer name="ground"><data encoding="csv">
        1,1,1,1,
        1,0,0,1,
        1,0,0,1,
        1,1,1,1
        </data></layer>
        {objects}
        </map>
        """);
}
