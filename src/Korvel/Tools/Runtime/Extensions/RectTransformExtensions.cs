/*
 * Each setter derives both corner offsets from the anchored position, size and pivot, replaces one
 * coordinate, and has SetCorners convert them back, so the other three edges stay put.
 */
namespace Tools;

/// <summary>Sets how far the edges of a rectangle lie inside its anchors.</summary>
public static class RectTransformExtensions
{
    public static void SetLeft(this RectTransform rt, float left) => SetCorners(rt, LowerLeft(rt) with { X = left }, UpperRight(rt));

    /// <summary>
    /// The corner offset grows outwards while the inset grows inwards, hence the minus: an inset of
    /// 10 stores X = -10.
    /// </summary>
    public static void SetRight(this RectTransform rt, float right) => SetCorners(rt, LowerLeft(rt), UpperRight(rt) with { X = -right });

    public static void SetTop(this RectTransform rt, float top) => SetCorners(rt, LowerLeft(rt), UpperRight(rt) with { Y = -top });

    public static void SetBottom(this RectTransform rt, float bottom) => SetCorners(rt, LowerLeft(rt) with { Y = bottom }, UpperRight(rt));

    private static Vector2 LowerLeft(RectTransform rt) => rt.AnchoredPosition - rt.SizeDelta * rt.Pivot;

    private static Vector2 UpperRight(RectTransform rt) => rt.AnchoredPosition + rt.SizeDelta * (Vector2.One - rt.Pivot);

    private static void SetCorners(RectTransform rt, Vector2 lowerLeft, Vector2 upperRight)
    {
        // The size must be written first, because the position below is computed from it.
        rt.SizeDelta = upperRight - lowerLeft;
        rt.AnchoredPosition = lowerLeft + rt.SizeDelta * rt.Pivot;
    }
}
