namespace Engine2D;

/// <summary>Animates a tile object in sync with all others of the same tile.</summary>
internal sealed class TileAnimation(SpriteRenderer renderer, Tile tile) : Component
{
    protected override void OnUpdate() => renderer.Sprite = tile.At(Time.Now);
}
