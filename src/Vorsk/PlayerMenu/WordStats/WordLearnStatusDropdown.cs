/*
 * Builds its options from the saved words on enabling and preselects the one held in the status
 * variable. A change of option rewrites the status part of the parent's filter and applies it. The
 * variable is only read here, so the player's choice is not stored in it.
 */
using Localization;
using UITools;

/// <summary>Filters the parent word list by status. It offers only the statuses that occur, each with its count.</summary>
public sealed class WordLearnStatusDropdown : BaseDropdown
{
    private const string AllKey = "Basic/All";

    private static readonly LearningStatus[] LearningStatusOrder =
        [LearningStatus.Difficult, LearningStatus.ToReviewToday, LearningStatus.New, LearningStatus.Mastered, LearningStatus.Learning];

    [Authored] private LearningStatusDataLibrary _library = null!;
    [Authored] private LearningWordsSaveDataHolder _learningWordsSavedData = null!;
    [Authored] private WordLearnStatusSelectionVariable _statusVariable = null!;
    [Authored] private bool _unselectCurrentWordOnChange;

    /// <summary>
    /// The statuses on offer, one place behind the options, because option 0 is "all".
    /// </summary>
    private LearningStatus[] _learningStatusInDropdown = [];

    public void FillOptions()
    {
        _learningStatusInDropdown = Array.FindAll(LearningStatusOrder, status => Count(status) > 0);
        SetOptions(_learningStatusInDropdown
            .Select(status => $"{_library.GetLabel(status)} ({Count(status)})")
            .Prepend($"{new LocalizedString(AllKey)} ({_learningWordsSavedData.Count})"));
    }

    /// <summary>
    /// A status that is not on offer gives -1 from IndexOf, hence 0, which selects "all".
    /// </summary>
    public int GetIndexFromVariable() => _statusVariable.SelectAll ? 0 : 1 + Array.IndexOf(_learningStatusInDropdown, _statusVariable.LearningStatus);

    /// <summary>
    /// Needs an index of 1 or more; option 0 has no status.
    /// </summary>
    public LearningStatus GetLearningStatus(int index) => _learningStatusInDropdown[index - 1];

    protected override void OnEnabled()
    {
        // Must come first, since the index is looked up among the statuses found here.
        FillOptions();
        SetDropdownValue(GetIndexFromVariable());
        base.OnEnabled();
    }

    protected override void OnDropdownValueChanged(int value)
    {
        var filters = this.GetAbove<DictionaryEntryFilterDataContainer>()!;
        // Removes the earlier choice so that statuses don't pile up; "all" then adds none.
        filters.Value!.RemoveAllLearningStatus();
        if (value > 0)
            filters.Value.AddLearningStatus(GetLearningStatus(value));
        filters.ApplyCurrentFilter();
        if (_unselectCurrentWordOnChange)
            this.GetAbove<WordListDataContainer>()!.UnSelectWord();
    }

    /// <summary>
    /// A word may count under several statuses, so the counts can exceed the total.
    /// </summary>
    private int Count(LearningStatus status) => _learningWordsSavedData.GetElementsCount(status, allowOverlap: true);
}
