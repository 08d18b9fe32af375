using InputSystemTools;
using Tools;

namespace InputTools;

/// <summary>Gives the keys back to the game once a text was submitted. Phones do so themselves.</summary>
public sealed class InputFieldUnSelectorOnSubmit : Component
{
    private TextField _inputField = null!;

    protected override void OnCreated()
    {
        _inputField = this.Get<TextField>()!;
        if (Utils.IsMobilePlateform(runtime: true))
            Destroy();
    }

    protected override void OnEnabled() => _inputField.Submitted
        .DelayFrames(2)
        .Subscribe(_ => InputUtils.UnSelect(Object))
        .AddToEnabled(this);
}
