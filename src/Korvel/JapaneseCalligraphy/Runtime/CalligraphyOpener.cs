/*
 * Splits the authored word into characters, shares them through the variable with the first one
 * selected, and opens the popup.
 */
using Tools;
using UIFlow;

namespace JapaneseCalligraphy;

/// <summary>Lets the player trace a word when it is triggered.</summary>
public sealed class CalligraphyOpener : Component, ITriggerable
{
    [Authored] private string _word = "";
    [Authored] private UIScreen _wordCalligraphyPopup = null!;
    [Authored] private CalligraphyCharactersReactiveVariable _characterVariable = null!;

    public void Trigger(SceneObject? source = null)
    {
        // Set before opening, so the popup doesn't start with an earlier word.
        _characterVariable.SetValue(CalligraphyCharactersWithIndex.FromWord(_word));
        _wordCalligraphyPopup.Open();
    }
}
