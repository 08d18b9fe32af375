namespace Engine2D;

/// <summary>
/// Builds the objects that show a map. The layers "flat", "world" and "above" select the sorting layer of their objects. Tile
/// layers are drawn on the ground, or over characters if they come after "world". Objects in the layer "solid" become colliders.
/// </summary>
internal sealed class MapBuilder
{
    private const string SolidLayer = "solid";

    /// <summary>How often the last row of cells is repeated below the map, where the camera sinks to make room for a panel.</summary>
    private const int RowsBelow = 4;

    private static readonly Material Shining = new(MaterialKind.Tint, lit: false);

    private readonly TileMap _map;
    private readonly SceneObject _root;
    private readonly SceneMap _sceneMap;

    /// <summary>Orders taken from the map file are negative, so that objects added by a scene are drawn on top.</summary>
    private int _order;

    private MapBuilder(TileMap map)
    {
        _map = map;
        _root = new SceneObject("Map");
        _sceneMap = (SceneMap)_root.AddComponent(new SceneMap { Map = map });
        _order = -map.Layers.Count - map.Objects.Count;
    }

    public static SceneObject Build(TileMap map)
    {
        var builder = new MapBuilder(map);
        builder.AddLayers();
        builder.AddLight();
        builder.AddBackdrop();
        return builder._root;
    }

    private void AddLayers()
    {
        var cells = SortingLayer.Ground;
        foreach (var layer in _map.Layers)
        {
            var holder = Add(_root, layer.Name);
            if (layer.Cells.Length > 0)
            {
                AddCells(holder, layer, cells);
                continue;
            }

            var sorting = Enum.TryParse<SortingLayer>(layer.Name, ignoreCase: true, out var named) ? named : SortingLayer.World;
            if (layer.Name == "world")
                cells = SortingLayer.Above;
            foreach (var mapObject in layer.Objects)
            {
                if (layer.Name == SolidLayer)
                    AddSolid(holder, mapObject);
                else if (mapObject.Number != 0)
                    AddThing(holder, mapObject, sorting, layer.IsInDrawingOrder && sorting != SortingLayer.World ? _order++ : 0);
            }
        }
    }

    private void AddCells(SceneObject holder, MapLayer layer, SortingLayer sorting)
    {
        holder.Transform.LocalPosition = _map.ToScene(layer.Offset + new Vector2(0, _map.Height * TileMap.CellSize));
        var renderer = holder.AddComponent<TileLayerRenderer>();
        (renderer.Layer, renderer.Order) = (sorting, _order++);
        for (var row = 0; row < _map.Height + RowsBelow; row++)
        {
            for (var column = 0; column < _map.Width; column++)
            {
                var number = layer.Cells[Math.Min(row, _map.Height - 1) * _map.Width + column];
                if (number == 0)
                    continue;

                var kind = _map.KindOf(number) ?? throw new ContentException(
                    $"content/{_map.Path}.tmx: the layer \"{layer.Name}\" has an unknown tile in column {column + 1}, row {row + 1}.");
                renderer.Place(column, _map.Height - 1 - row, kind.Tile, TileMap.FlipsOf(number));
            }
        }
    }

    private void AddThing(SceneObject holder, MapObject thing, SortingLayer sorting, int order)
    {
        var kind = _map.KindOf(thing.Number) ?? throw thing.Error("This shows an unknown tile.");
        var flips = TileMap.FlipsOf(thing.Number);
        if (flips.HasFlag(TileFlips.Diagonal))
            throw thing.Error("Objects of a map can't be turned.");

        var sprite = kind.Sprite;
        // Unnamed decoration is named by its sprite path, which no reference can match, so it never shadows the scene's own
        // objects.
        var shown = Add(holder, thing.Name.Length > 0 ? thing.Name : kind.SpritePath);
        var renderer = shown.AddComponent<SpriteRenderer>();
        (renderer.Sprite, renderer.FlipX, renderer.FlipY) = (sprite, flips.HasFlag(TileFlips.X), flips.HasFlag(TileFlips.Y));
        (renderer.Layer, renderer.Order) = (sorting, order);
        shown.Transform.LocalScale = thing.Area.Size / renderer.Size;
        PutCorner(renderer, thing.Area.Min);
        var raised = thing.Properties.Number("raised") / TileMap.CellSize;
        renderer.Raised = raised + shown.Transform.Position.Y - thing.Area.Bottom;
        if (thing.Properties.Number("drift") is var drift and not 0)
            AddDrift(renderer, thing.Area, drift / TileMap.CellSize);
        if (kind.Shines)
            renderer.Material = Shining;
        if (kind.Tile.IsAnimated)
            shown.AddComponent(new TileAnimation(renderer, kind.Tile));
        if (kind.Shadow != null && raised == 0 && sorting == SortingLayer.World)
            AddShadow(renderer, kind.Shadow, thing);
        _sceneMap.Add(thing, shown);
    }

    private static void AddDrift(SpriteRenderer renderer, Area area, float speed)
    {
        (renderer.Fill, renderer.Size) = (SpriteFill.Tiled, new Vector2(area.Width * 2, area.Height));
        PutCorner(renderer, area.Min);
        renderer.Object.AddComponent(new TileDrift(speed, area.Width, renderer.Transform.LocalPosition));
    }

    /// <summary>Walls get a shadow along their whole base; everything else gets a round one.</summary>
    private void AddShadow(SpriteRenderer of, string size, MapObject thing)
    {
        var kind = _map.KindNamed("/shadow_" + size) ?? throw thing.Error($"There is no tile for the shadow \"{size}\".");
        var renderer = Add(of.Object, "Shadow").AddComponent<SpriteRenderer>();
        (renderer.Sprite, renderer.Layer) = (kind.Sprite, SortingLayer.Flat);
        const float pixel = 1f / TileMap.CellSize;
        var foot = thing.Area.Min;
        if (size == "wall")
        {
            (renderer.Fill, renderer.Size) = (SpriteFill.Tiled, new Vector2(thing.Area.Width - 8 * pixel, renderer.Size.Y));
            PutCorner(renderer, foot + new Vector2(6 * pixel, -renderer.Size.Y));
            return;
        }

        var lower = size == "small" ? 0 : 1;
        var left = MathF.Floor((thing.Area.Width - renderer.Size.X) / pixel / 2) + lower;
        PutCorner(renderer, foot + new Vector2(left, -1 - lower) * pixel);
    }

    /// <summary>The class selects the collision layer ("water" gives "Water"), so that bodies can filter by it; no class means "Walls".</summary>
    private void AddSolid(SceneObject holder, MapObject solid)
    {
        var name = solid.Kind.Length == 0 ? "Walls" : solid.Kind == "wall" ? "Walls" : char.ToUpperInvariant(solid.Kind[0]) + solid.Kind[1..];
        var group = holder.Child(name);
        if (group == null)
        {
            group = Add(holder, name);
            group.Layer = Layers.Index(name);
        }

        solid.AddCollider(group, isTrigger: false);
    }

    /// <summary>A map with an "ambient" colour gets an ambient light and lamps. The lamps restore full brightness, but no more.</summary>
    private void AddLight()
    {
        if (_map.Properties["ambient"] is not { } ambient)
            return;

        var color = ColorNames.Find(ambient) ?? throw _map.Properties.Error("ambient", $"\"{ambient}\" is no colour #RRGGBB.");
        _root.AddComponent<AmbientLight>().Color = color;
        var holder = Add(_root, "lights");
        foreach (var lamp in _map.OfKind("light"))
        {
            var light = Add(holder, "Light").AddComponent<PointLight>();
            light.Transform.LocalPosition = lamp.Position;
            light.OuterRadius = lamp.Properties.Number("radius", 48) / TileMap.CellSize;
            light.InnerRadius = light.OuterRadius / 3;
            light.Color = new Color(255 - color.R, 255 - color.G, 255 - color.B);
        }
    }

    /// <summary>A map's optional "backdrop" sprite shows where it has no ground.</summary>
    private void AddBackdrop()
    {
        if (_map.Properties["backdrop"] is { } sprite)
            Add(_root, "Backdrop").AddComponent<Backdrop>().Sprite =
                Assets.Find<Sprite>(sprite) ?? throw _map.Properties.Error("backdrop", Assets.Missing(typeof(Sprite), sprite));
    }

    /// <summary>Moves an object so that its sprite, wherever its pivot is, has its lower left corner at a point.</summary>
    private static void PutCorner(SpriteRenderer renderer, Vector2 corner)
    {
        var sprite = renderer.Sprite!;
        var pivot = new Vector2(renderer.FlipX ? 1 - sprite.Pivot.X : sprite.Pivot.X, renderer.FlipY ? 1 - sprite.Pivot.Y : sprite.Pivot.Y);
        var pixels = pivot * renderer.Size * sprite.PixelsPerUnit;
        renderer.Transform.Position = corner
            + new Vector2(View.Round(pixels.X), View.Round(pixels.Y)) / sprite.PixelsPerUnit * renderer.Transform.LocalScale;
    }

    private static SceneObject Add(SceneObject parent, string name)
    {
        var made = new SceneObject(name);
        made.SetParent(parent, keepWorldPlacement: false);
        return made;
    }
}
