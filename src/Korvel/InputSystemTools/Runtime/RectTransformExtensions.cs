namespace InputSystemTools;

public static class RectTransformExtensions
{
    /// <summary>Moves a rectangle, anchored at the lower left of its canvas, to the pointer position.</summary>
    public static void SetAtMousePosition(this RectTransform rect, RectTransform canvasRect) =>
        rect.AnchoredPosition = InputUtils.GetMouseUIPosition() * canvasRect.Size / new Vector2(Screen.Width, Screen.Height);
}
