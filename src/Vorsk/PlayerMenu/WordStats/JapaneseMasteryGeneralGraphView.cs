/*
 * Counts the words by status and hands the counts, with one material for each, to the pie chart
 * whenever the component is enabled or RefreshView is called. The two arrays are matched by
 * position.
 */
using Graph;

/// <summary>Fills the pie chart on its object with all words of the game, each counted once by its status.</summary>
public sealed class JapaneseMasteryGeneralGraphView : Component
{
    /// <summary>
    /// The order must be that of the array returned by GetData, or slices get the wrong material.
    /// </summary>
    private static readonly LearningStatus[] Slices =
    [
        LearningStatus.Mastered, LearningStatus.Learning, LearningStatus.Difficult, LearningStatus.ToReviewToday, LearningStatus.New, LearningStatus.NotDiscovered,
    ];

    [Authored] private LearningWordsSaveDataHolder _wordsWithDueDate = null!;
    [Authored] private JapaneseWordDictionary _wordDictionary = null!;
    [Authored] private LearningStatusDataLibrary _library = null!;

    public void RefreshView() => this.Get<PieChartDataContainer>()!.SetData(GetData(), GetMaterials());

    public double[] GetData()
    {
        var (mastered, difficult, today, fresh) =
            (Count(LearningStatus.Mastered), Count(LearningStatus.Difficult), Count(LearningStatus.ToReviewToday), Count(LearningStatus.New));
        // Learning is what remains, so these five slices add up to the saved words: 100 words with
        // 20, 10, 15 and 5 leave 50.
        var learning = _wordsWithDueDate.Count - mastered - difficult - today - fresh;
        var undiscovered = _wordDictionary.GetUnlockableWordCount(word => !_wordsWithDueDate.IsUnlocked(word));
        return [mastered, learning, difficult, today, fresh, undiscovered];
    }

    public Material?[] GetMaterials() => Array.ConvertAll(Slices, _library.GetMaterial);

    protected override void OnEnabled() => RefreshView();

    private int Count(LearningStatus status) => _wordsWithDueDate.GetElementsCount(status, allowOverlap: false);
}
