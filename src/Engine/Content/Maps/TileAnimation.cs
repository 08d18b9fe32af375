namespace Engine2D;

/// <summary>Moves a thing of a map in step with all its like.</summary>
internal sealed class TileAnimation(SpriteRenderer renderer, Tile tile) : Component
{
    protected override void OnUpdate() => renderer.Sprite = tile.At(Time.Now);
}
