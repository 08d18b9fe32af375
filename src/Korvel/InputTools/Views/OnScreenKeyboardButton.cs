using InputSystemTools;
using UITools;

namespace InputTools;

/// <summary>Opens the on-screen keyboard for a text field, so that text can be entered with the mouse alone.</summary>
public sealed class OnScreenKeyboardButton : BasicButton
{
    [Authored] private OnScreenVirtualKeyboardOpenerFromInputField _field = null!;

    public override void ClickAction() => _field.Open();
}
