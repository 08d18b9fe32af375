namespace Engine2D;

/// <summary>Shows a thing of a map in the same frame as all its like.</summary>
internal sealed class TileAnimation(SpriteRenderer renderer, Tile tile) : Component
{
    protected override void OnUpdate() => renderer.Sprite = tile.At(Time.Now);
}

/// <summary>Moves a strip sideways over and over. It is drawn twice in a row, so its place stays covered.</summary>
internal sealed class TileDrift(float speed, float width, Vector2 start) : Component
{
    protected override void OnUpdate()
    {
        var way = (float)(speed * Time.Now % width);
        Transform.LocalPosition = start + new Vector2(way > 0 ? way - width : way, 0);
    }
}
