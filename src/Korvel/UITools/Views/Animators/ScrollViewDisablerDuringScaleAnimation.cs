namespace UITools;

/// <summary>Disables a scroll view while its panel's scale is animated, and refreshes its rows afterwards.</summary>
public sealed class ScrollViewDisablerDuringScaleAnimation : Component
{
    protected override void OnCreated()
    {
        var scrollView = this.Get<ScrollView>()!;
        var list = this.Get<RecyclingList>();
        this.GetAbove<ScaleAnimator>()!.IsAnimating.Subscribe(isAnimating =>
        {
            scrollView.Enabled = !isAnimating;
            if (!isAnimating)
                list?.Refresh();
        }).AddTo(this);
    }
}
