/*
 * Keeps the saved count of review tests and announces each increase. SmartTestCountSaver listens
 * for ended tests and calls IncrementSmartTest, which changes the count, notifies and saves.
 */
using SaveSystem;

/// <summary>How many review tests the player has done in the slot.</summary>
public sealed class SmartTestSavedDataHolder : JsonBasedSaveData<SerializableSmartTestSavedData>
{
    private readonly Subject<Unit> _onSmartTestDone = new();

    public int SmartTestCount { get; private set; }

    public Observable<Unit> OnSmartTestDone => _onSmartTestDone;

    public void IncrementSmartTest(int delta)
    {
        // The count changes before the notification, so subscribers already see the new value. A
        // delta of zero or less is saved without notifying.
        SmartTestCount += delta;
        if (delta > 0)
            _onSmartTestDone.OnNext(default);
        Save();
    }

    protected override void ClearContent() => SmartTestCount = 0;

    protected override void Load(SerializableSmartTestSavedData data) => SmartTestCount = data.S;

    protected override SerializableSmartTestSavedData ToSerializableData() => new() { S = SmartTestCount };
}

public sealed class SerializableSmartTestSavedData
{
    [Authored] public int S;
}

/// <summary>Counts each review test on its object once, if something was answered.</summary>
public sealed class SmartTestCountSaver : Component
{
    [Authored] private SmartTestSavedDataHolder _smartTestSavedData = null!;

    /// <summary>
    /// The same test ending twice in a row counts once: A, A, B adds 2. Other kinds are filtered
    /// out first, so they don't break up such a repeat.
    /// </summary>
    protected override void OnStarted() => this.Get<TestDataContainer>()!.OnTestEnded
        .Where(static test => test is SmartTest)
        .DistinctUntilChanged()
        .Subscribe(_ => _smartTestSavedData.IncrementSmartTest(1))
        .AddTo(this);
}
