namespace Tools;

/// <summary>Converts an image's pixel coordinates to the local coordinates of the rectangle that shows it.</summary>
public static class RectTransformUtils
{
    /// <summary>The local position of a pixel, for an image that keeps its aspect ratio inside the rectangle.</summary>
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

    /// <summary>The local size of a region of the image, for an image that fills the whole rectangle.</summary>
    public static Vector2 GetLocalSizeInsideImage(Vector2 originalSize, Vector2 originalImageSize, RectTransform imageRectTransform) =>
        originalSize / originalImageSize * imageRectTransform.Size;
}
