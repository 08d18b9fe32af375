/*
 * Picks the saved words by its authored switches and hands them to the WordListDataContainer
 * above, on enabling or on each opening of the screen, but not both.
 */
using UIFlow;

/// <summary>Fills the parent word list with the discovered words when its screen opens or it is enabled.</summary>
public sealed class DictionaryWordListDataSetter : Component
{
    [Authored] private WordsSavedDataHolder _savedWords = null!;
    [Authored] private bool _includeBonusWords = true;
    [Authored] private bool _setListOnEnable;
    [Authored] private bool _onlyGrammar;
    [Authored] private bool _onlyVocabulary;

    /// <summary>
    /// Grammar wins if both restrictions are set, and _includeBonusWords matters only when neither
    /// is.
    /// </summary>
    public void SetData() => this.GetAbove<WordListDataContainer>()!.SetWordList(
        _onlyGrammar ? _savedWords.GetGrammarWords()
        : _onlyVocabulary ? _savedWords.GetVocabularyWords()
        : _savedWords.GetWords(_includeBonusWords));

    protected override void OnEnabled()
    {
        if (_setListOnEnable)
            SetData();
    }

    protected override void OnStarted()
    {
        // Only openings pass, so closing the screen leaves the list as it is.
        if (!_setListOnEnable)
            this.GetAbove<UIScreenDisplayer>()!.Screen.IsInStack.Where(static isOpen => isOpen).Subscribe(_ => SetData()).AddTo(this);
    }
}
