using UIFlow;
using UITools;

namespace JapaneseCalligraphy;

/// <summary>Opens the screen on which characters are drawn stroke by stroke and traced.</summary>
public abstract class OpenCalligraphyButton : BasicButton
{
    [Authored] private UIScreen _wordCalligraphyPopup = null!;
    [Authored] private CalligraphyCharactersReactiveVariable _characterVariable = null!;

    public sealed override void ClickAction()
    {
        if (GetCharacters() is not { } characters)
            return;

        _characterVariable.SetValue(characters);
        _wordCalligraphyPopup.Open();
    }

    /// <summary>Null if there is nothing to draw.</summary>
    protected abstract CalligraphyCharactersWithIndex? GetCharacters();
}
