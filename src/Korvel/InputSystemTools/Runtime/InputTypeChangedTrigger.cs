using Tools;

namespace InputSystemTools;

/// <summary>Fires whenever an input type becomes the current one, and at the start if it already is.</summary>
public sealed class InputTypeChangedTrigger : BaseTrigger
{
    [Authored] private InputType _inputType = null!;
    [Authored] private ReactiveInputTypeVariable _currentInputType = null!;

    protected override void OnStarted() => _currentInputType.Property.Where(type => type == _inputType).Subscribe(_ => Trigger()).AddTo(this);
}
