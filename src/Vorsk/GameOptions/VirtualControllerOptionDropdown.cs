using MobileController;
using UITools;

/// <summary>Chooses the on-screen control for walking on touch screens. The choices are authored on the dropdown.</summary>
public sealed class VirtualControllerOptionDropdown : ReactiveTMPDropdown
{
    protected override ReadOnlyReactiveValue<int> ReactiveProperty => VirtualControllerOption.Instance.ControllerMode.Property;

    protected override string[] GetOptions() => [];

    protected override void SetValue(int value) => VirtualControllerOption.Instance.ControllerMode.Value = value;
}
