/*
 * Buttons for the dictionary entry held by a container above them: they open its calligraphy or
 * its page, or add it to and remove it from a picked list.
 */
using JapaneseCalligraphy;
using Tools;
using UIFlow;
using UITools;

public sealed class OpenWordCalligraphyPopupButton : OpenCalligraphyButton
{
    /// <summary>
    /// Without an entry there are no characters, so null is returned.
    /// </summary>
    protected override CalligraphyCharactersWithIndex? GetCharacters() =>
        this.ListenAbove<DictionaryEntry>().Value is { } entry ? CalligraphyCharactersWithIndex.FromWord(entry.Word.Word) : null;
}

/// <summary>Opens the word's page as a popup.</summary>
public sealed class OpenWordMoreInfoPopupButton : BasicButton
{
    [Authored] private UIScreen _wordPopupScreen = null!;
    [Authored] private DictionaryEntryVariable _currentWord = null!;

    public override void ClickAction()
    {
        // Stored before the screen opens, so that listeners of the variable already have this word
        // when the popup appears.
        _currentWord.SetValue(this.ListenAbove<DictionaryEntry>().Value);
        _wordPopupScreen.Open();
    }
}

public sealed class AddCurrentEntryToListButton : AddToPickedListButton<DictionaryEntry>;

public sealed class DictionaryEntryListAddRemoveButtonSwitcher : AddRemoveButtonSwitcher<DictionaryEntry>;
