/*
 * Binds visual properties to base classes that find the nearest model and apply its value. Most
 * subclasses only pick the property, and their base sets the look without a model: no sprite,
 * opacity 1, white or the default material. RaycastPaddingView derives from the general applier,
 * so it finds its image and sets its fallback itself.
 */
using Tools;

namespace MVVM;

// Views that apply a visual property of the nearest model to their object.

public sealed class ImageView : BaseReactiveImageApplier<IImage>
{
    protected override Sprite? GetSprite(IImage model) => model.Image;
}

public sealed class OpacityView : BaseReactiveAlphaApplier<IOpacity>
{
    protected override float GetAlpha(IOpacity model) => model.Opacity;
}

/// <summary>
/// Sets the same canvas group alpha as OpacityView, so with both on one object the last to run
/// wins.
/// </summary>
public sealed class ImageOpacityView : BaseReactiveAlphaApplier<IImageOpacity>
{
    protected override float GetAlpha(IImageOpacity model) => model.ImageOpacity;
}

public sealed class BackgroundColorView : BaseReactiveColorApplierView<IBackgroundColor>
{
    protected override Color GetColor(IBackgroundColor model) => model.BackgroundColor;
}

public sealed class TextColorView : BaseReactiveColorApplierView<ITextColor>
{
    protected override Color GetColor(ITextColor model) => model.TextColor;
}

public sealed class UnderlineColorView : BaseReactiveColorApplierView<IUnderlineColor>
{
    protected override Color GetColor(IUnderlineColor model) => model.UnderlineColor;
}

public sealed class BackgroundMaterialView : BaseReactiveMaterialApplier<IBackgroundMaterial>
{
    protected override Material? GetMaterial(IBackgroundMaterial model) => model.BackgroundMaterial;
}

/// <summary>Sets the raycast padding of its image, which enlarges or shrinks the clickable area.</summary>
public sealed class RaycastPaddingView : BaseReactiveApplier<IRaycastPadding>
{
    private Image _image = null!;

    protected override void OnCreated() => _image = this.Get<Image>()!;

    /// <summary>
    /// Without a model the padding returns to its default, so a former model's value doesn't
    /// linger.
    /// </summary>
    protected override void Show(IRaycastPadding? model) => _image.HitPadding = model?.RaycastPadding ?? default;
}
