/*
 * Keeps one counter each for kanji, grammar and conjugation tests and stores them with the save
 * slot. FocusTestCountSaver listens for ended tests and passes the accepted ones to
 * FocusTestCompleted, which raises a counter, notifies listeners and then saves. Load and
 * ClearContent set the counters directly, without raising OnFocusTestDone.
 */
using SaveSystem;

/// <summary>How many focus tests of each kind the player has done in the slot.</summary>
public sealed class FocusTestSavedDataHolder : JsonBasedSaveData<SerializableFocusTestSavedData>
{
    private readonly Subject<LanguageTest> _onFocusTestDone = new();
    private int _grammarCount, _conjugationCount, _kanjiCount;

    public int TotalFocusTestCount => _grammarCount + _conjugationCount + _kanjiCount;

    public Observable<LanguageTest> OnFocusTestDone => _onFocusTestDone;

    /// <summary>
    /// A test of another kind, such as a vocabulary test, returns early and neither notifies nor
    /// saves. The counter goes up before OnNext, so a listener that reads TotalFocusTestCount
    /// already sees the new total.
    /// </summary>
    public void FocusTestCompleted(LanguageTest test)
    {
        if (test.IsKanjiFocusTest())
            _kanjiCount++;
        else if (test.IsGrammarFocusTest())
            _grammarCount++;
        else if (test.IsConjugationFocusTest())
            _conjugationCount++;
        else
            return;

        _onFocusTestDone.OnNext(test);
        Save();
    }

    protected override void ClearContent() => (_conjugationCount, _grammarCount, _kanjiCount) = (0, 0, 0);

    protected override void Load(SerializableFocusTestSavedData data) => (_conjugationCount, _grammarCount, _kanjiCount) = (data.C, data.G, data.K);

    protected override SerializableFocusTestSavedData ToSerializableData() => new() { C = _conjugationCount, G = _grammarCount, K = _kanjiCount };
}

/// <summary>The numbers of finished conjugation, grammar and kanji tests.</summary>
public sealed class SerializableFocusTestSavedData
{
    [Authored] public int C;
    [Authored] public int G;
    [Authored] public int K;
}

/// <summary>Counts each focus test on its object once, if something was answered.</summary>
public sealed class FocusTestCountSaver : Component
{
    [Authored] private FocusTestSavedDataHolder _focusTestSavedData = null!;

    /// <summary>
    /// DistinctUntilChanged drops a test equal to the one before it, so one that ends twice in a
    /// row counts once. The filter comes first, so other kinds of test in between don't reset that
    /// comparison.
    /// </summary>
    protected override void OnStarted() => this.Get<TestDataContainer>()!.OnTestEnded
        .Where(static test => test.IsFocusTest())
        .DistinctUntilChanged()
        .Subscribe(_focusTestSavedData.FocusTestCompleted)
        .AddTo(this);
}
