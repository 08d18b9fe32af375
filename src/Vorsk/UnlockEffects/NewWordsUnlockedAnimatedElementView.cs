/*
 * A pooled element is placed, grown and moved by one tween sequence, whose last step hands the
 * object back to the pool handler above it. Show therefore has to set again whatever an earlier
 * use left behind: text, colour, position, scale and active state.
 */
using Tools;

/// <summary>One word or kanji that appears, lingers and flies to its target, then returns to the parent pool.</summary>
public sealed class NewWordsUnlockedAnimatedElementView : Component
{
    public const float AnimationDuration = 3;
    public const float AnimationDelta = 0.7f;
    /// <summary>
    /// The longest time the element takes to grow to full size, not a pause before it.
    /// </summary>
    public const float SpawnDelayMax = 0.2f;
    public const Easing AnimationEase = Easing.InQuint;

    public void Show(string text, bool isKanji, RectTransform startArea, RectTransform target)
    {
        var label = this.GetBelow<Label>(includeInactive: true)!;
        (label.Text, label.Color) = (text, isKanji ? ColorConstants.KanjiColor : DB16ColorPalette.Peppermint);
        Rect.LocalPosition = startArea.GetRandomLocalPositionInside();
        Rect.LocalScale = Vector2.Zero;
        Object.SetActive(true);

        // Gives 2.3 to 3.7 seconds, so elements launched together arrive apart.
        var flight = Chance.Between(AnimationDuration - AnimationDelta, AnimationDuration + AnimationDelta);
        new Sequence()
            .Append(Rect.ScaleTo(1, Chance.Between(0, SpawnDelayMax)))
            .Append(Rect.MoveTo(target.GetRealCenterWorldPosition(), flight))
            .Call(() => this.GetAbove<PrefabBasedPoolHandler>()!.Release(Object))
            .Ease(AnimationEase)
            .AddTo(this);
    }
}
