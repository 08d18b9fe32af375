namespace UITools;

/// <summary>Keeps its rectangle where the player sees a place of the world, as far as that leaves its content in the window.</summary>
public sealed class WorldPointFollower : Component
{
    private const float Margin = 8;

    [Authored] private SceneObject _target = null!;
    [Authored] private RectTransform _content = null!;

    protected override void OnEnabled() => Follow();

    protected override void OnLateUpdate() => Follow();

    private void Follow()
    {
        if (Camera.Main is not { } camera)
            return;

        Rect.Position = camera.ToScreen(_target.Transform.Position);
        Rect.Position += WindowBounds.FindWayInside(_content, Margin);
    }
}
