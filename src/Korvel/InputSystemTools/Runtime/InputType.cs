using Tools;

namespace InputSystemTools;

/// <summary>Something that the player's controls can lead: a person on foot, a boat. Its name is its name for the console.</summary>
public sealed class InputType : DataAsset;

public sealed class InputTypeArrayHolder : StaticDataHolder<InputType[]>;

/// <summary>What the player's controls lead now; none until somebody sets it.</summary>
public sealed class ReactiveInputTypeVariable : ReactiveVariable<InputType?>;

/// <summary>Has the player's controls lead something else from now on.</summary>
public sealed class InputTypeSwitcher : Component, ITriggerable
{
    [Authored] private InputType _inputType = null!;
    [Authored] private ReactiveInputTypeVariable _currentInput = null!;

    public void Trigger(SceneObject? source = null) => Switch();

    public void Switch() => _currentInput.SetValue(_inputType);
}
