/*
 * Clears the selection of the parent word list when clicked.
 */
using UITools;

public sealed class WordListUnselectWordButton : BasicButton
{
    public override void ClickAction() => this.GetAbove<WordListDataContainer>()!.UnSelectWord();
}
