/*
 * Waits one frame after being enabled, then has the selector above select the button if the
 * container's bool equals the authored one. The bool is read after the wait, so a value set in the
 * meantime counts.
 */
using Tools;

namespace UITools;

/// <summary>Focuses its button when enabled, depending on the bool in the parent container.</summary>
public sealed class ButtonSelectorAccordingToBoolVariableOnEnable : Component
{
    [Authored] private bool _selectedAtTrue;

    private IButtonSelector _selector = null!;
    private ReactiveBoolDataContainer _data = null!;
    private Button _button = null!;

    protected override void OnCreated()
    {
        _selector = this.GetAbove<IButtonSelector>()!;
        _data = this.GetAbove<ReactiveBoolDataContainer>()!;
        _button = this.Get<Button>()!;
    }

    protected override void OnEnabled() => After.Frames(1).Subscribe(_ => SelectIfWanted()).AddTo(this);

    private void SelectIfWanted()
    {
        if (_data.Value == _selectedAtTrue)
            _selector.Select(_button);
    }
}
