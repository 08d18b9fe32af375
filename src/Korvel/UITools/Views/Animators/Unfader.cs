/*
 * Fades a canvas group from opaque to transparent each time the object is enabled.
 */
namespace UITools;

/// <summary>Starts opaque whenever it is shown, then fades out.</summary>
public sealed class Unfader : Component
{
    [Authored] private float _duration = 0.35f;

    private CanvasGroup _canvas = null!;
    private Tween? _fade;

    protected override void OnCreated() => _canvas = this.Get<CanvasGroup>()!;

    protected override void OnEnabled()
    {
        _canvas.Alpha = 1;
        _fade = _canvas.FadeTo(0, _duration);
    }

    protected override void OnDisabled()
    {
        // A fade still running would go on lowering the alpha restored below.
        _fade?.Kill();
        _canvas.Alpha = 1;
    }
}
