/*
 * Keeps one indicator that moves with the interactor's target and is reused from target to target.
 * OnStarted combines the target with the interactor's enabled state, and Refresh passes each
 * settled result to Show or Hide. Both animate the scale through the shared _scaling tween, so
 * each kills the previous one before starting its own.
 */
namespace RPG2D.Views;

/// <summary>Shows an indicator above the current interaction target.</summary>
public sealed class CurrentInteractionTargetIndicatorView : Component
{
    /// <summary>The height of the indicator above the centre of its target.</summary>
    private const float StandardDeltaY = 1.25f;

    [Authored] private Template _indicatorPrefab = null!;
    [Authored] private Easing _showAnimationEase = Easing.OutExponential;
    [Authored] private float _showAnimationDuration = 0.3f;
    [Authored] private Easing _hideAnimatonEase = Easing.OutExponential;
    [Authored] private float _hideAnimationDuration = 0.15f;

    private SceneObject? _indicatorInstance;
    private SpriteRenderer _indicatorSpriteRenderer = null!;
    private Tween? _scaling;

    /// <summary>The interactable that the indicator points at.</summary>
    public IInteractable? Interactable { get; private set; }

    public static Vector2 GetDeltaPosition(IInteractable interactable)
    {
        if (interactable.Image is not { } image)
            return new Vector2(0, StandardDeltaY);

        // The offset from the pivot to the middle of the image, in scene units: a 32 by 32 image
        // with 16 pixels per unit and pivot (0.5, 0) gives (0, 1), so the result is (0, 2.25).
        var middle = image.Size * (new Vector2(0.5f) - image.Pivot) / image.PixelsPerUnit;
        return middle + new Vector2(0, StandardDeltaY);
    }

    protected override void OnStarted()
    {
        var interactor = this.Get<Interactor>()!;
        interactor.Target
            .Derive(interactor.Enabled, static (target, isEnabled) => isEnabled ? target : null)
            .QuietFrames(1)
            .Subscribe(Refresh)
            .AddTo(this);
    }

    private void Refresh(IInteractable? target)
    {
        if (target is { Transform.Object.IsDestroyed: false })
            Show(target);
        else
            Hide();
    }

    private void Show(IInteractable interactable)
    {
        Interactable = interactable;
        // The indicator is a child of its target and is destroyed along with it, so a new copy may
        // be needed.
        if (!_indicatorInstance.Exists())
        {
            _indicatorInstance = _indicatorPrefab.Copy(interactable.Transform.Object);
            _indicatorSpriteRenderer = _indicatorInstance.GetBelow<SpriteRenderer>(includeInactive: true)!;
        }

        var place = _indicatorInstance.Transform;
        _indicatorInstance.SetParent(interactable.Transform.Object);
        (place.LocalPosition, place.LocalDepth, place.Rotation) = (GetDeltaPosition(interactable), 0, 0);
        _indicatorSpriteRenderer.Color = interactable.Color;
        // A hide that is still running would otherwise deactivate the indicator when it completes.
        _scaling?.Kill();
        _indicatorInstance.SetActive(true);
        place.LocalScale = Vector2.Zero;
        _scaling = place.ScaleTo(1, _showAnimationDuration).Ease(_showAnimationEase);
    }

    private void Hide()
    {
        // Cleared at once, although the indicator stays visible until it has shrunk.
        Interactable = null;
        if (_indicatorInstance is not { IsDestroyed: false } indicator)
            return;

        _scaling?.Kill();
        _scaling = indicator.Transform.ScaleTo(0, _hideAnimationDuration).Ease(_hideAnimatonEase).OnCompleted(() => indicator.SetActive(false));
    }
}
