/// <summary>The status filter with which the word statistics open.</summary>
public sealed class WordLearnStatusSelectionVariable : DataAsset
{
    public bool SelectAll { get; private set; } = true;

    public LearningStatus LearningStatus { get; private set; }

    public void SetSelectAll(bool selectAll) => SelectAll = selectAll;

    public void SetLearningStatus(LearningStatus status) => LearningStatus = status;
}
