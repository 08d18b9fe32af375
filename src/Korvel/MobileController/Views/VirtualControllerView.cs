/*
 * Sets the opacity of its canvas group from the touch state of the controller above it.
 */
namespace MobileController;

/// <summary>Dims the controller while it is not touched.</summary>
public sealed class VirtualControllerView : Component
{
    [Authored] private float _defaultAlpha = 0.5f;

    private CanvasGroup _canvasGroup = null!;

    /// <summary>
    /// Must run before the subscription in OnStarted, whose callback uses the group.
    /// </summary>
    protected override void OnCreated() => _canvasGroup = this.Get<CanvasGroup>()!;

    protected override void OnStarted() => this.GetAbove<IVirtualController>()!.IsActive
        .Subscribe(isActive => _canvasGroup.Alpha = isActive ? 1 : _defaultAlpha)
        .AddTo(this);
}
