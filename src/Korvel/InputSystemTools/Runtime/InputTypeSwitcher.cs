/*
 * Writes the authored input type into a reactive variable, through which components subscribed to
 * that same variable learn of it.
 */
using Tools;

namespace InputSystemTools;

/// <summary>Sets the current <see cref="InputType"/> when triggered.</summary>
public sealed class InputTypeSwitcher : Component, ITriggerable
{
    [Authored] private InputType _inputType = null!;
    [Authored] private ReactiveInputTypeVariable _currentInput = null!;

    public void Trigger(SceneObject? source = null) => Switch();

    public void Switch() => _currentInput.SetValue(_inputType);
}
