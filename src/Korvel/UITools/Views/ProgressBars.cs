using Tools;

namespace UITools;

/// <summary>Fills its image. A bar that moves does so only towards a value; empty it is at once.</summary>
public sealed class ProgressBarView : Component, IProgressBar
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

/// <summary>Shows a small number of steps, each with a sprite of its own.</summary>
public sealed class ProgressStepFiniteView : Component
{
    [Authored] private MultipleSpritesData _progressSprites = null!;
    [Authored] private Image _image = null!;
    [Authored] private Image _backgroundImage = null!;

    public int MaxValueAllowed => _progressSprites.N - 1;

    /// <summary>Shows behind the steps how many there can be; more than there are sprites change nothing.</summary>
    public void SetMax(int max)
    {
        if (max <= MaxValueAllowed)
            _backgroundImage.Sprite = _progressSprites.GetSprite(max);
    }

    public void SetValue(int value) => _image.Sprite = _progressSprites.GetSprite(Math.Min(value, MaxValueAllowed));
}
