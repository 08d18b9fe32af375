using Tools;

namespace UITools;

/// <summary>A panel that slides over the screen from the left, and leaves to the left again.</summary>
[AssetPath("Singletons/ScreenTransitionAnimator")]
public sealed class ScreenTransitionAnimator : SingletonFromAsset<ScreenTransitionAnimator>
{
    private const float StartPositionFadeInX = 0;
    private const float FinalPositionFadeInX = -2400;

    [Authored] private float _duration = 1;
    [Authored] private Easing _ease = Easing.OutQuad;
    [Authored] private RectTransform _object = null!;

    public float Duration => _duration;

    /// <summary>Covers the screen.</summary>
    public void FadeOut() => Slide(FinalPositionFadeInX, StartPositionFadeInX);

    /// <summary>Shows what is behind the panel.</summary>
    public void FadeIn() => Slide(StartPositionFadeInX, FinalPositionFadeInX).OnCompleted(Hide);

    public void Hide() => _object.Object.SetActive(false);

    public bool IsVisible() => _object.Object.ActiveInHierarchy;

    private Tween Slide(float from, float to)
    {
        _object.AnchoredPosition = new Vector2(from, 0);
        _object.Object.SetActive(true);
        return _object.MoveAnchoredXTo(to, _duration).Ease(_ease);
    }
}
