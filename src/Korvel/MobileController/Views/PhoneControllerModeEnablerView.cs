/*
 * Follows the stored controller option and activates the matching object, joystick or pad, from
 * creation on.
 */
namespace MobileController;

/// <summary>Shows the controller that the player chose.</summary>
public sealed class PhoneControllerModeEnablerView : Component
{
    [Authored] private SceneObject _virtualJoystick = null!;
    [Authored] private SceneObject _crossDirectionalPad = null!;

    protected override void OnCreated() => VirtualControllerOption.Instance.ControllerMode.Property.Subscribe(Show).AddTo(this);

    /// <summary>
    /// At most one object is active; None or an unknown number hides both.
    /// </summary>
    private void Show(int mode)
    {
        _virtualJoystick.SetActive(mode == VirtualControllerOption.VirtualJoystick);
        _crossDirectionalPad.SetActive(mode == VirtualControllerOption.VirtualCross);
    }
}
