using TextTools;

/// <summary>Shows a slider's value as a percentage.</summary>
public sealed class SliderPercentText : BasicText
{
    [Authored] private Slider _slider = null!;

    protected override void OnStarted() =>
        _slider.Changed.Prepend(_slider.Value).Subscribe(value => SetText($"{MathF.Round(value * 100)}")).AddTo(this);
}
