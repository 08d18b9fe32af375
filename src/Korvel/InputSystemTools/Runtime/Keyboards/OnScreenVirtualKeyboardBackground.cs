namespace InputSystemTools;

/// <summary>A click beside the shared keyboard asks it to close.</summary>
public sealed class OnScreenVirtualKeyboardBackground : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer) => this.GetAbove<OnScreenVirtualKeyboard>()!.AskToClose();
}
