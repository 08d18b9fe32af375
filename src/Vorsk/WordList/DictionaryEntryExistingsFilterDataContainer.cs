/// <summary>The filter values that occur in the unfiltered word list on its object; only these get a toggle.</summary>
public sealed class DictionaryEntryExistingsFilterDataContainer : Component
{
    [Authored] private LearningWordsSaveDataHolder _learntWords = null!;

    private readonly ReactiveValue<string[]?> _jlptLevels = new();
    private readonly ReactiveValue<int[]?> _masteries = new();
    private readonly ReactiveValue<WordTagData[]?> _tags = new();
    private readonly ReactiveValue<LearningStatus[]?> _learningStatus = new();

    public ReadOnlyReactiveValue<string[]?> ExistingJLPTLevels => _jlptLevels;

    public ReadOnlyReactiveValue<int[]?> ExistingMasteries => _masteries;

    public ReadOnlyReactiveValue<WordTagData[]?> ExistingTags => _tags;

    public ReadOnlyReactiveValue<LearningStatus[]?> ExistingLearningStatus => _learningStatus;

    protected override void OnStarted() => this.Get<WordListDataContainer>()!.FullWordList.WhereNotNull().Subscribe(InitPossibleFiltersData).AddTo(this);

    private void InitPossibleFiltersData(DictionaryEntry[] entries)
    {
        _jlptLevels.Value = [.. entries.Select(static entry => entry.JLPT).Distinct().Order(StringComparer.Ordinal)];
        _tags.Value = [.. entries.SelectMany(static entry => entry.Tags).Distinct().OrderBy(static tag => tag.Text, StringComparer.CurrentCulture)];

        // A loop, because queries over numbers would have to be compiled while the book opens for the first time.
        var (statuses, masteries) = (new HashSet<int>(), new HashSet<int>());
        foreach (var entry in entries)
        {
            if (_learntWords.IsUnlocked(entry))
                statuses.Add((int)_learntWords.GetLearningStatus(entry.Key));
            if (!entry.IsProperNoun())
                masteries.Add(_learntWords.GetMasteryLevel(entry.Key, isPrevious: false));
        }

        _learningStatus.Value = Array.ConvertAll([.. statuses], static status => (LearningStatus)status);
        _masteries.Value = [.. masteries];
    }
}
