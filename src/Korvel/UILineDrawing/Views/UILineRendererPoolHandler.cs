/*
 * Empties a returned line and stops its animation, so that reuse starts blank.
 */
using Tools;

namespace UILineDrawing;

public sealed class UILineRendererPoolHandler : MonoPoolHandler<UILineRenderer>
{
    protected override void OnReturnedToPool(UILineRenderer element)
    {
        element.Clear();
        base.OnReturnedToPool(element);
    }
}
