/*
 * Moves the word container above the button one character forward or back at each click, as the
 * authored flag says.
 */
using UITools;

namespace JapaneseCalligraphy;

public sealed class WordCalligraphyNavigationButton : BasicButton
{
    [Authored] private bool _isNext;

    public override void ClickAction()
    {
        var data = this.GetAbove<WordCalligraphyDataContainer>()!;
        if (_isNext)
            data.GoToNextCharacter();
        else
            data.GoToPreviousCharacter();
    }
}
