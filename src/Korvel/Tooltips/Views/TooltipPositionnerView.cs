/*
 * Repositions the box whenever the model above it changes, choosing the pivot and alignment from
 * where the target lies on the screen.
 */
using Tools;

namespace Tooltips;

/// <summary>Places its tooltip's box next to the target point, on the side towards the centre of the screen.</summary>
public sealed class TooltipPositionnerView : Component
{
    [Authored] private RectTransform _tooltipTransform = null!;
    [Authored] private HorizontalLayout _horizontalLayout = null!;

    /// <summary>
    /// The numbers matter, because ToX halves them to get the pivot: 0, 0.5 and 1.
    /// </summary>
    private enum HorizontalPivot
    {
        Left = 0,
        Middle = 1,
        Right = 2,
    }

    protected override void OnStarted() => this.ListenAbove<TooltipModel>().Subscribe(Place).AddTo(this);

    private void Place(TooltipModel? model)
    {
        // The container holds null until the tooltip first opens.
        if (model == null)
            return;

        // Y grows upwards, so a target in the lower half gets the box above it, with the box's
        // bottom edge as pivot.
        var isAbove = model.ClickPosition.Y < Screen.Height / 2;
        var pivot = PivotAt(model.ClickPosition.X);
        _tooltipTransform.Pivot = new Vector2(ToX(pivot), isAbove ? 0 : 1);
        _tooltipTransform.Position = model.ClickPosition + new Vector2(0, isAbove ? model.VerticalOffset : -model.VerticalOffset);
        _horizontalLayout.Alignment = ToAlignment(pivot);
    }

    /// <summary>
    /// On a screen 1200 wide, x below 400 is Left and above 800 is Right; 400 and 800 themselves
    /// are Middle.
    /// </summary>
    private static HorizontalPivot PivotAt(float x) =>
        x < Screen.Width / 3 ? HorizontalPivot.Left
        : x > 2 * Screen.Width / 3 ? HorizontalPivot.Right
        : HorizontalPivot.Middle;

    private static float ToX(HorizontalPivot pivot) => (int)pivot / 2f;

    private static Alignment ToAlignment(HorizontalPivot pivot) => pivot switch
    {
        HorizontalPivot.Left => Alignment.TopLeft,
        HorizontalPivot.Right => Alignment.TopRight,
        _ => Alignment.Top,
    };
}
