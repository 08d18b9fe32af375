/*
 * Switches the panel between two states: answering, with the tray visible, and reviewing, with the
 * continue button and possibly the correct sentence. A full line reports whether it is correct,
 * ShouldShow looks up whether that outcome is to be reviewed, and Show sets the objects to match.
 * A new init goes back to answering through Hide.
 */
using Tools;

/// <summary>Once the line is full, replaces the tray with the correct sentence and the continue button.</summary>
public sealed class AnswerByBlockResultDisplayView : Component
{
    [Authored] private bool _showIfAnswerIsCorrect;
    [Authored] private bool _showIfAnswerIsWrong;
    [Authored] private bool _displayAnswerTextIfAnswerCorrect = true;
    [Authored] private SceneObject _continueButton = null!;
    [Authored] private SceneObject _answerContainer = null!;
    [Authored] private SceneObject? _separator;
    [Authored] private SceneObject _pendingPanel = null!;
    [Authored] private Label _answerText = null!;
    [Authored] private TextFormatter? _vorskFormatter;
    [Authored] private JapaneseWordsDictionaries _dictionaries = null!;

    private AnswerByBlocksDataContainer _data = null!;

    public void Hide() => Show(false, false);

    public bool ShouldShow(bool isCorrect) => isCorrect ? _showIfAnswerIsCorrect : _showIfAnswerIsWrong;

    public void Show(bool show, bool isCorrect)
    {
        // A correct answer with _displayAnswerTextIfAnswerCorrect off shows the continue button
        // alone, without the sentence.
        var isAnswerShown = show && (!isCorrect || _displayAnswerTextIfAnswerCorrect);
        _continueButton.SetActive(show);
        _answerContainer.SetActive(isAnswerShown);
        _pendingPanel.SetActive(!show);
        // The separator needs something next to it, the sentence or the tray. In the case of the
        // continue button alone, both are gone and it is hidden too.
        _separator?.SetActive(isAnswerShown || !show);
        if (isAnswerShown)
            _answerText.Text = GetText();
    }

    protected override void OnCreated() => _data = this.GetAbove<AnswerByBlocksDataContainer>()!;

    protected override void OnStarted()
    {
        // With AlwaysFireAuto neither event is followed, so the state set by Hide below stays
        // unless other code calls Show.
        if (!_data.AlwaysFireAuto)
        {
            _data.OnAllBlocksMovedToResult.Subscribe(isCorrect => Show(ShouldShow(isCorrect), isCorrect)).AddTo(this);
            _data.OnInitDone.Subscribe(_ => Hide()).AddTo(this);
        }

        Hide();
    }

    private string GetText()
    {
        var text = _data.OriginalSentence.ToDisplayString(
            _dictionaries, GameOptions.Instance.Furigana.Value, highlightedWord: null, withLinks: true, withColor: true);
        return _vorskFormatter?.Format(text) ?? text;
    }
}
