namespace Minigames;

/// <summary>Makes the camera on its object render after the world's camera.</summary>
public sealed class MinigameCameraDepthHandler : Component
{
    private Camera _camera = null!;

    protected override void OnCreated() => _camera = this.Get<Camera>()!;

    protected override void OnEnabled() => _camera.Depth = 99;

    protected override void OnDisabled() => _camera.Depth = -1;
}
