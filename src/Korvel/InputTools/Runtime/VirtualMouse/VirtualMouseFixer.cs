namespace InputTools;

/// <summary>Scales the speed of the virtual mouse to the screen, keeps it on the screen, and undoes the scale of the canvas.</summary>
public sealed class VirtualMouseFixer : Component
{
    public static readonly Vector2 ReferenceScreenSize = new(1980, 1080);

    private VirtualMouse _virtualMouse = null!;
    private Canvas _canvas = null!;

    protected override void OnCreated()
    {
        _virtualMouse = this.Get<VirtualMouse>()!;
        _canvas = this.GetAbove<Canvas>()!;
        FixCursorSpeed();
    }

    protected override void OnUpdate() => Transform.LocalScale = new Vector2(1 / _canvas.Scale);

    protected override void OnLateUpdate() => _virtualMouse.KeepInsideScreen();

    private void FixCursorSpeed() => _virtualMouse.CursorSpeed =
        (int)(Math.Max(Screen.Width / ReferenceScreenSize.X, Screen.Height / ReferenceScreenSize.Y) * _virtualMouse.CursorSpeed);
}
