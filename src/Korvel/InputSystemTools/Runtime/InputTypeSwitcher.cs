using Tools;

namespace InputSystemTools;

/// <summary>Has the player's controls lead something else from now on.</summary>
public sealed class InputTypeSwitcher : Component, ITriggerable
{
    [Authored] private InputType _inputType = null!;
    [Authored] private ReactiveInputTypeVariable _currentInput = null!;

    public void Trigger(SceneObject? source = null) => Switch();

    public void Switch() => _currentInput.SetValue(_inputType);
}
