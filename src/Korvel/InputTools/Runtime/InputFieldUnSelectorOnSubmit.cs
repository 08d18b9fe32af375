using InputSystemTools;
using Tools;

namespace InputTools;

/// <summary>Clears the focus after a text is submitted, so that keys control the game again. Not needed on phones.</summary>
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
