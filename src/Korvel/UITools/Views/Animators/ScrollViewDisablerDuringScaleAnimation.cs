namespace UITools;

/// <summary>Keeps a list still while its panel grows or shrinks, and fills its rows again afterwards.</summary>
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
