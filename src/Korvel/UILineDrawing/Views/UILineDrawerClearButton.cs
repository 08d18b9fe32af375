/*
 * A click lifts the pen and returns the drawer's lines to its pool.
 */
using UITools;

namespace UILineDrawing;

public sealed class UILineDrawerClearButton : BasicButton
{
    [Authored] private UILineDrawer _lineDrawer = null!;

    public override void ClickAction() => _lineDrawer.Clear();
}
