namespace UITools;

/// <summary>Fits its canvas to the width of the screen, or to the height where the screen is wider than 16:9.</summary>
public sealed class AdaptativeCanvasScaler : Component
{
    public const float BaseScreenRatio = 16 / 9f;

    /// <summary>0 fits the width, 1 the height.</summary>
    [Authored] private float _matchHighScreen;

    [Authored] private float _matchLargeScreen = 1;

    public static bool IsMatchingWithHeight() => Screen.Width / (float)Screen.Height > BaseScreenRatio;

    protected override void OnCreated()
    {
        var match = IsMatchingWithHeight() ? _matchLargeScreen : _matchHighScreen;
        this.Get<Canvas>()!.Scaling = match < 0.5f ? CanvasScaling.MatchWidth : CanvasScaling.MatchHeight;
    }
}
