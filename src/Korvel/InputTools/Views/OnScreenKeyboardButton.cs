using InputSystemTools;
using UITools;

namespace InputTools;

/// <summary>Opens the keyboard for a text field, so that whoever holds only the mouse can write too.</summary>
public sealed class OnScreenKeyboardButton : BasicButton
{
    [Authored] private OnScreenVirtualKeyboardOpenerFromInputField _field = null!;

    public override void ClickAction() => _field.Open();
}
