/*
 * Redraws the chart whenever the selection in the parent word list changes, or once on enabling if
 * there is no such list. RefreshGraph clears the axis and picks the data, and Draw adds a line for
 * full mastery and the curve. The axis is fetched on creation, before any drawing.
 */
using Graph;

/// <summary>Fills the axis on its object with the mastery over time: of the selected word, or of all words while none is selected.</summary>
public sealed class WordStatsGraphSetter : Component
{
    private const float MasteryLineThickness = 5, GraphThickness = 5;

    [Authored] private Color _masteryLineColor = Color.White;
    [Authored] private Color _progressLineColor = Color.White;
    [Authored] private SceneObject _noDataObject = null!;
    [Authored] private LearningWordsSaveDataHolder _learningData = null!;
    [Authored] private SRSData _srs = null!;

    private Axis _axis = null!;

    public void RefreshGraph(DictionaryEntry? selectedWord)
    {
        _axis.Clear();
        if (selectedWord == null)
            DisplayLineChartForAllWords();
        else if (_learningData.Get(selectedWord.Key) is { } word)
            DisplayLineChartForWord(word);
        else
            _noDataObject.SetActive(true);
    }

    public void DisplayLineChartForWord(WordToLearn word)
    {
        var history = word.GetReviewHistory();
        // The discovery date pairs with mastery 0, so 3 reviews give 4 dates and 4 values. A new
        // word passes no dates, which makes Draw show the notice.
        Draw(
            word.IsNew() ? [] : [word.DiscoveredDate, .. history.Select(static review => review.Date)],
            [0, .. history.Select(static review => (double)review.FloatMasteryLevel)],
            _srs.MaxMasteryLevel);
    }

    public void DisplayLineChartForAllWords()
    {
        var (dates, values) = _learningData.GetTotalMasteryProgress();
        // The ceiling is reached when every saved word has the highest level.
        Draw(dates ?? [], values ?? [], _learningData.Count * _srs.MaxMasteryLevel);
    }

    protected override void OnCreated() => _axis = this.Get<AxisDataContainer>()!.Axis;

    protected override void OnEnabled()
    {
        if (this.GetAbove<WordListDataContainer>() is { } list)
            list.SelectedWord.Subscribe(RefreshGraph).AddToEnabled(this);
        else
            RefreshGraph(null);
    }

    private void Draw(DateTime[] dates, double[] values, double fullMastery)
    {
        // Also hides the notice left by an earlier selection.
        _noDataObject.SetActive(dates.Length == 0);
        if (dates.Length == 0)
            return;

        _axis.HLine(fullMastery, _masteryLineColor, MasteryLineThickness);
        _axis.LineChart(dates, values, _progressLineColor, GraphThickness);
    }
}
