using TextTools;

/// <summary>Writes how far a slider is moved, from 0 to 100.</summary>
public sealed class SliderPercentText : BasicText
{
    [Authored] private Slider _slider = null!;

    protected override void OnStarted() =>
        _slider.Changed.Prepend(_slider.Value).Subscribe(value => SetText($"{MathF.Round(value * 100)}")).AddTo(this);
}
