namespace InputSystemTools;

/// <summary>Requests closing the shared keyboard when the player clicks outside it.</summary>
public sealed class OnScreenVirtualKeyboardBackground : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer) => this.GetAbove<OnScreenVirtualKeyboard>()!.AskToClose();
}
