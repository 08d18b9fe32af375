namespace Engine2D;

/// <summary>An invisible cover over a whole canvas while something like a dropdown list is open. A press on it closes that.</summary>
internal sealed class Curtain : TouchArea, IPointerDown, ICancel
{
    private Action _close = null!;

    public static SceneObject Above(Canvas canvas, Action close)
    {
        var curtain = new SceneObject("Curtain", isInterface: true);
        curtain.AddComponent<Canvas>().SortingOrder = canvas.SortingOrder;
        curtain.AddComponent<Curtain>()._close = close;
        (curtain.Rect.AnchorMin, curtain.Rect.AnchorMax) = (Vector2.Zero, Vector2.One);
        curtain.SetParent(canvas.Object, keepWorldPlacement: false);
        return curtain;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Over == Object)
            _close();
    }

    public bool OnCancel()
    {
        _close();
        return true;
    }
}
