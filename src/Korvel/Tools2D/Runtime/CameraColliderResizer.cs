/*
 * Copies the camera's width and height into the box collider on the same object at start and on
 * each update, so a changed view size reaches the collider.
 */
using Tools;

namespace Tools2D;

/// <summary>Resizes a camera's box collider to match its view.</summary>
public sealed class CameraColliderResizer : Component
{
    private Camera _camera = null!;
    private BoxCollider _boxCollider = null!;

    protected override void OnStarted()
    {
        (_camera, _boxCollider) = (this.Get<Camera>()!, this.Get<BoxCollider>()!);
        Resize();
    }

    protected override void OnUpdate() => Resize();

    private void Resize() => _boxCollider.Size = new Vector2(_camera.GetWidth(), _camera.GetHeight());
}
