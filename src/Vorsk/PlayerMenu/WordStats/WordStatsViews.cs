using UIFlow;
using UITools;

/// <summary>With which status the list of the word statistics opens.</summary>
public sealed class WordLearnStatusSelectionVariable : DataAsset
{
    public bool SelectAll { get; private set; } = true;

    public LearningStatus LearningStatus { get; private set; }

    public void SetSelectAll(bool selectAll) => SelectAll = selectAll;

    public void SetLearningStatus(LearningStatus status) => LearningStatus = status;
}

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

public sealed class WordListUnselectWordButton : BasicButton
{
    public override void ClickAction() => this.GetAbove<WordListDataContainer>()!.UnSelectWord();
}

/// <summary>The title of the chart: the selected word, or a plain text while there is none.</summary>
public sealed class WordStatsTitleView : Component
{
    [Authored] private DictionaryEntryDataContainer _wordTitle = null!;
    [Authored] private SceneObject _titleText = null!;

    protected override void OnEnabled() => this.GetAbove<WordListDataContainer>()!.SelectedWord.Subscribe(Show).AddToEnabled(this);

    private void Show(DictionaryEntry? word)
    {
        if (word != null)
            _wordTitle.SetValue(word);
        _wordTitle.Object.SetActive(word != null);
        _titleText.SetActive(word == null);
    }
}
