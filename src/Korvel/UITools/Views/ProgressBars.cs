using Tools;

namespace UITools;

/// <summary>Sets the fill of its image. An animated bar animates to each value, but resets to empty immediately.</summary>
public class ProgressBarView : Component, IProgressBar
{
    internal const float AnimationDurationSec = 0.4f;
    internal const Easing AnimationEase = Easing.InOutCubic;

    [Authored] private bool _withAnimation;

    private Image? _image;
    private Tween? _tween;

    public void SetValue(float value)
    {
        _image ??= this.Get<Image>()!;
        _tween?.Kill();
        if (value > 0 && _withAnimation)
            _tween = _image.FillTo(value, AnimationDurationSec).Ease(AnimationEase);
        else
            _image.FillAmount = value;
    }
}

/// <summary>Moves its slider as <see cref="ProgressBarView"/> fills an image.</summary>
public sealed class ProgressBarSliderView : Component, IProgressBar
{
    [Authored] private bool _withAnimation;

    private Slider? _slider;
    private Tween? _tween;

    public void SetValue(float prc)
    {
        _slider ??= this.Get<Slider>()!;
        _tween?.Kill();
        if (prc > 0 && _withAnimation)
            _tween = _slider.ValueTo(prc, ProgressBarView.AnimationDurationSec).Ease(ProgressBarView.AnimationEase);
        else
            _slider.Value = prc;
    }
}

/// <summary>Masks the right part of an image, and colours the rest according to the progress.</summary>
public sealed class ProgressBarColoredWithMaskView : Component, IProgressBar
{
    [Authored] private Mask _mask = null!;
    [Authored] private Image? _fillImage;

    /// <summary>From full to empty.</summary>
    [Authored] private ColorGradient? _colorGradient;

    private Gradient? _gradient;
    private bool _init;

    public void Init()
    {
        _init = true;
        _gradient = _colorGradient?.GetGradient();
    }

    public void SetValue(float prc)
    {
        if (!_init)
            Init();

        _mask.Padding = new Padding(Right: (1 - prc) * _mask.Rect.Size.X);
        if (_fillImage != null && _gradient != null)
            _fillImage.Color = _gradient.Evaluate(1 - prc);
    }
}

/// <summary>Shows a small number of steps, each with a sprite of its own.</summary>
public sealed class ProgressStepFiniteView : Component
{
    [Authored] private MultipleSpritesData _progressSprites = null!;
    [Authored] private Image _image = null!;
    [Authored] private Image _backgroundImage = null!;

    public int MaxValueAllowed => _progressSprites.N - 1;

    /// <summary>Sets the background sprite that shows the maximum number of steps; ignored if there is no sprite for it.</summary>
    public void SetMax(int max)
    {
        if (max <= MaxValueAllowed)
            _backgroundImage.Sprite = _progressSprites.GetSprite(max);
    }

    public void SetValue(int value) => _image.Sprite = _progressSprites.GetSprite(Math.Min(value, MaxValueAllowed));
}
