namespace Tools;

/// <summary>Finds places of a picture in the rectangle that shows it.</summary>
public static class RectTransformUtils
{
    /// <summary>The local point of a pixel, when the picture keeps its proportions inside the rectangle.</summary>
    public static Vector2 GetLocalPositionInsideImage(Vector2 positionOnImage, Vector2 originalImageSize, RectTransform imageRectTransform)
    {
        var shown = imageRectTransform.Size;
        var ratio = shown.X / shown.Y / (originalImageSize.X / originalImageSize.Y);
        if (ratio > 1)
            shown.X /= ratio;
        else
            shown.Y *= ratio;
        return (positionOnImage / originalImageSize - imageRectTransform.Pivot) * shown;
    }

    /// <summary>The size of a part of the picture, when that fills the whole rectangle.</summary>
    public static Vector2 GetLocalSizeInsideImage(Vector2 originalSize, Vector2 originalImageSize, RectTransform imageRectTransform) =>
        originalSize / originalImageSize * imageRectTransform.Size;
}
