namespace InputSystemTools;

/// <summary>Shows an object while an input type is the current one.</summary>
public sealed class InputRelatedObjectDisplayer : Component
{
    [Authored] private SceneObject _content = null!;
    [Authored] private InputType _inputType = null!;
    [Authored] private ReactiveInputTypeVariable _currentInput = null!;

    public void Show(bool show) => _content.SetActive(show);

    protected override void OnStarted() => _currentInput.Property.Subscribe(type => Show(type == _inputType)).AddTo(this);
}
