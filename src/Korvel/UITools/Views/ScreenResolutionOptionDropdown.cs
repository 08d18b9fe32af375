using Tools;

namespace UITools;

/// <summary>Shows no choice while the window has a size that the display does not list.</summary>
public sealed class ScreenResolutionOptionDropdown : ReactiveTMPDropdown
{
    protected override string[] GetOptions() => [.. Screen.Resolutions.Select(static resolution => resolution.ToSimpleString())];

    protected override ReadOnlyReactiveValue<int> ReactiveProperty => DisplayOptions.Instance.Resolution.Property;

    protected override void SetValue(int value)
    {
        if (value >= 0)
            DisplayOptions.Instance.Resolution.Value = value;
    }
}
