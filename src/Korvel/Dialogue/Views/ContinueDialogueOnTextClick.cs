namespace Dialogue.Views;

/// <summary>Continues the dialogue when the text is clicked, unless the click is on a word link.</summary>
public sealed class ContinueDialogueOnTextClick : Component, IPointerClick
{
    [Authored] private Button _button = null!;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (_button.IsInteractable && this.Get<Label>()!.FindLink(pointer.Position) == null)
            _button.Click();
    }
}
