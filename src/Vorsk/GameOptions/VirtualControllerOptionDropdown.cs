using MobileController;
using TextTools;
using Tutorial;
using UITools;

// Each shows and changes one option of the game.

/// <summary>How the player walks on a touch screen; the choices are those that content gives the dropdown.</summary>
public sealed class VirtualControllerOptionDropdown : ReactiveTMPDropdown
{
    protected override ReadOnlyReactiveValue<int> ReactiveProperty => VirtualControllerOption.Instance.ControllerMode.Property;

    protected override string[] GetOptions() => [];

    protected override void SetValue(int value) => VirtualControllerOption.Instance.ControllerMode.Value = value;
}
