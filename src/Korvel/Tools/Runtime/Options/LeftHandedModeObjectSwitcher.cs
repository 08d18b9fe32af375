namespace Tools;

/// <summary>Shows one of two objects, depending on the hand that the player uses.</summary>
public sealed class LeftHandedModeObjectSwitcher : Component
{
    [Authored] private SceneObject _rightHanded = null!;
    [Authored] private SceneObject _leftHanded = null!;

    protected override void OnStarted() =>
        AccessibilityOptions.Instance.LeftHandedMode.Property.Subscribe(Show).AddTo(this);

    private void Show(bool leftHanded)
    {
        _leftHanded.SetActive(leftHanded);
        _rightHanded.SetActive(!leftHanded);
    }
}
