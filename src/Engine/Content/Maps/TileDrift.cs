namespace Engine2D;

/// <summary>Scrolls a strip sideways in a loop. It is drawn twice, side by side, so that no gap appears.</summary>
internal sealed class TileDrift(float speed, float width, Vector2 start) : Component
{
    protected override void OnUpdate()
    {
        var way = (float)(speed * Time.Now % width);
        Transform.LocalPosition = start + new Vector2(way > 0 ? way - width : way, 0);
    }
}
