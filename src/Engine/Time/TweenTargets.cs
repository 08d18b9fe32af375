/*
 * Wraps single properties of engine types in a getter and a setter, gives them to Tween.To with
 * the end value, and binds the tween to its target through EndWith. Transforms pass their Object
 * for that, the other types pass themselves. PunchScale and Shake go through Swing instead, which
 * returns to the starting value. Setters for one axis read the other axis at the moment of
 * writing, so tweens of different axes can run side by side.
 */
namespace Engine2D;

/// <summary>Tweens for the engine's own types. Each ends when its target is destroyed.</summary>
public static class TweenTargets
{
    /// <summary>
    /// Works on Position, so the place must be given in the same space as that property, not as
    /// LocalPosition.
    /// </summary>
    public static ValueTween<Vector2> MoveTo(this Transform transform, Vector2 place, double seconds) =>
        Tween.To(() => transform.Position, position => transform.Position = position, place, seconds).EndWith(transform.Object);

    /// <summary>
    /// Writes both axes, so a single-axis tween running on the same transform competes with it, and
    /// the one updated last in a frame wins.
    /// </summary>
    public static ValueTween<Vector2> MoveLocalTo(this Transform transform, Vector2 place, double seconds) =>
        Tween.To(() => transform.LocalPosition, position => transform.LocalPosition = position, place, seconds).EndWith(transform.Object);

    /// <summary>
    /// Y is read again at each write rather than kept from the start; a jump on Y by MoveLocalYTo
    /// or other code therefore survives.
    /// </summary>
    public static ValueTween<float> MoveLocalXTo(this Transform transform, float x, double seconds) =>
        Tween.To(() => transform.LocalPosition.X, value => transform.LocalPosition = new(value, transform.LocalPosition.Y), x, seconds)
            .EndWith(transform.Object);

    /// <summary>
    /// The counterpart for Y: it keeps whatever X is at the moment of writing.
    /// </summary>
    public static ValueTween<float> MoveLocalYTo(this Transform transform, float y, double seconds) =>
        Tween.To(() => transform.LocalPosition.Y, value => transform.LocalPosition = new(transform.LocalPosition.X, value), y, seconds)
            .EndWith(transform.Object);

    /// <summary>
    /// The end is an absolute scale for both axes, not a factor. From (1, 2) to 1.5, a share of 0.5
    /// gives (1.25, 1.75), so uneven scales even out on the way.
    /// </summary>
    public static ValueTween<Vector2> ScaleTo(this Transform transform, float scale, double seconds) =>
        Tween.To(() => transform.LocalScale, value => transform.LocalScale = value, new Vector2(scale), seconds).EndWith(transform.Object);

    /// <summary>
    /// Changes the proportions, as Y keeps its current scale. A punch on the same transform would
    /// overwrite this, since it sets both axes.
    /// </summary>
    public static ValueTween<float> ScaleXTo(this Transform transform, float scale, double seconds) =>
        Tween.To(() => transform.LocalScale.X, value => transform.LocalScale = new(value, transform.LocalScale.Y), scale, seconds)
            .EndWith(transform.Object);

    /// <summary>
    /// Joined with ScaleXTo in a sequence, it can give each axis its own end and easing.
    /// </summary>
    public static ValueTween<float> ScaleYTo(this Transform transform, float scale, double seconds) =>
        Tween.To(() => transform.LocalScale.Y, value => transform.LocalScale = new(transform.LocalScale.X, value), scale, seconds)
            .EndWith(transform.Object);

    /// <summary>
    /// Scales up by <paramref name="strength"/> and springs back. <paramref name="elasticity"/>, from 0 to 1, is how far it
    /// shrinks below its original size.
    /// </summary>
    public static Tween PunchScale(this Transform transform, float strength, double seconds, float vibrato = 10, float elasticity = 1) =>
        Swing.Punch(
            transform.Object, () => transform.LocalScale, value => transform.LocalScale = value,
            new Vector2(strength), seconds, vibrato, elasticity);

    /// <summary>
    /// Shakes the object around its position, on each axis by <paramref name="strength"/>. Vibrato is the number of swings per
    /// second; randomness is the angle in degrees by which each may deviate.
    /// </summary>
    public static Tween Shake(
        this Transform transform, Vector2 strength, double seconds, float vibrato = 10, float randomness = 90, bool fadesOut = true) =>
        Swing.Shake(
            transform.Object, () => transform.LocalPosition, position => transform.LocalPosition = position,
            strength, seconds, vibrato, randomness, fadesOut);

    /// <summary>
    /// Sets AnchoredPosition as a whole; use the X or Y form where something else moves the other
    /// axis.
    /// </summary>
    public static ValueTween<Vector2> MoveAnchoredTo(this RectTransform rect, Vector2 place, double seconds) =>
        Tween.To(() => rect.AnchoredPosition, position => rect.AnchoredPosition = position, place, seconds).EndWith(rect.Object);

    /// <summary>
    /// Takes the current Y into each write, so it combines with MoveAnchoredYTo.
    /// </summary>
    public static ValueTween<float> MoveAnchoredXTo(this RectTransform rect, float x, double seconds) =>
        Tween.To(() => rect.AnchoredPosition.X, value => rect.AnchoredPosition = new(value, rect.AnchoredPosition.Y), x, seconds)
            .EndWith(rect.Object);

    /// <summary>
    /// Takes the current X into each write, so it combines with MoveAnchoredXTo.
    /// </summary>
    public static ValueTween<float> MoveAnchoredYTo(this RectTransform rect, float y, double seconds) =>
        Tween.To(() => rect.AnchoredPosition.Y, value => rect.AnchoredPosition = new(rect.AnchoredPosition.X, value), y, seconds)
            .EndWith(rect.Object);

    /// <summary>
    /// Leaves AnchorMax alone. To move both anchors together, start MoveAnchorMaxTo with the same
    /// duration and easing.
    /// </summary>
    public static ValueTween<Vector2> MoveAnchorMinTo(this RectTransform rect, Vector2 anchor, double seconds) =>
        Tween.To(() => rect.AnchorMin, value => rect.AnchorMin = value, anchor, seconds).EndWith(rect.Object);

    /// <summary>
    /// Leaves AnchorMin alone, so on its own it changes the distance between the two anchors.
    /// </summary>
    public static ValueTween<Vector2> MoveAnchorMaxTo(this RectTransform rect, Vector2 anchor, double seconds) =>
        Tween.To(() => rect.AnchorMax, value => rect.AnchorMax = value, anchor, seconds).EndWith(rect.Object);

    /// <summary>
    /// Uses Alpha directly as a float, without the division by 255 that the colour overloads need
    /// for their byte-like channel.
    /// </summary>
    public static ValueTween<float> FadeTo(this CanvasGroup group, float alpha, double seconds) =>
        Tween.To(() => group.Alpha, value => group.Alpha = value, alpha, seconds).EndWith(group);

    /// <summary>Moves the alpha of the colour, from 0 to 1, and leaves the rest of it alone.</summary>
    public static ValueTween<float> FadeTo(this Graphic graphic, float alpha, double seconds) =>
        Tween.To(() => graphic.Color.A / 255f, value => graphic.Color = new Color(graphic.Color, value), alpha, seconds).EndWith(graphic);

    /// <summary>Moves the alpha of the colour, from 0 to 1, and leaves the rest of it alone.</summary>
    public static ValueTween<float> FadeTo(this Renderer renderer, float alpha, double seconds) =>
        Tween.To(() => renderer.Color.A / 255f, value => renderer.Color = new Color(renderer.Color, value), alpha, seconds).EndWith(renderer);

    /// <summary>
    /// The amount isn't clamped here, and neither is the interpolation: from 0 to 1, an eased share
    /// of 1.1 would yield 1.1.
    /// </summary>
    public static ValueTween<float> FillTo(this Image image, float amount, double seconds) =>
        Tween.To(() => image.FillAmount, value => image.FillAmount = value, amount, seconds).EndWith(image);

    /// <summary>
    /// Moves only Intensity; join it with OuterRadiusTo to change the reach of the light as well.
    /// </summary>
    public static ValueTween<float> IntensityTo(this PointLight light, float intensity, double seconds) =>
        Tween.To(() => light.Intensity, value => light.Intensity = value, intensity, seconds).EndWith(light);

    /// <summary>
    /// Writes no other property of the light, so its remaining settings don't scale along with the
    /// radius.
    /// </summary>
    public static ValueTween<float> OuterRadiusTo(this PointLight light, float radius, double seconds) =>
        Tween.To(() => light.OuterRadius, value => light.OuterRadius = value, radius, seconds).EndWith(light);

    /// <summary>
    /// Reaching 0 only sets the volume. Anything that should follow a fade-out, such as stopping
    /// the source, belongs in OnCompleted.
    /// </summary>
    public static ValueTween<float> VolumeTo(this AudioSource source, float volume, double seconds) =>
        Tween.To(() => source.Volume, value => source.Volume = value, volume, seconds).EndWith(source);

    /// <summary>
    /// Goes through the Value property at each update, so whatever its setter does happens for the
    /// values in between too, not just for the end.
    /// </summary>
    public static ValueTween<float> ValueTo(this Slider slider, float end, double seconds) =>
        Tween.To(() => slider.Value, value => slider.Value = value, end, seconds).EndWith(slider);

    /// <summary>
    /// Sets the position anew each frame, so scrolling from elsewhere is overridden until the tween
    /// ends or is killed.
    /// </summary>
    public static ValueTween<float> ScrollVerticallyTo(this ScrollView view, float position, double seconds) =>
        Tween.To(() => view.VerticalPosition, value => view.VerticalPosition = value, position, seconds).EndWith(view);

    /// <summary>
    /// Separate from the vertical position, so both directions can be tweened at once.
    /// </summary>
    public static ValueTween<float> ScrollHorizontallyTo(this ScrollView view, float position, double seconds) =>
        Tween.To(() => view.HorizontalPosition, value => view.HorizontalPosition = value, position, seconds).EndWith(view);
}
