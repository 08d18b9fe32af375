using UIFlow;
using UITools;

/// <summary>Opens the statistics of the words that have one status, or of all.</summary>
public sealed class OpenWordStatsScreenButton : BasicButton, ILearningStatus
{
    [Authored] private bool _allStatus;
    [Authored] private LearningStatus _status;
    [Authored] private UIScreen _statsScreen = null!;
    [Authored] private WordLearnStatusSelectionVariable _statusVariable = null!;

    public LearningStatus LearningStatus => _status;

    public override void ClickAction()
    {
        _statusVariable.SetSelectAll(_allStatus);
        _statusVariable.SetLearningStatus(_status);
        _statsScreen.OpenWithReplace();
    }
}
