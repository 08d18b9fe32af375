/// <summary>Generates a test when a battle starts, from the words taught up to the battle's prefecture and group.</summary>
public sealed class BattleTestGenerator : Component
{
    /// <summary>
    /// Source of the kanji and kana pools, both limited to what is taught up to the battle's
    /// prefecture and group.
    /// </summary>
    [Authored] private WordsSavedDataHolder _savedWords = null!;

    /// <summary>When null, the battle asks only words of its own prefecture and groups.</summary>
    [Authored] private LearningWordsSaveDataHolder? _wordsDueDate;
    [Authored] private JapaneseWordDictionary _wordDictionary = null!;
    [Authored] private ExempleSentencesDictionary _exempleSentences = null!;
    [Authored] private JapaneseWordsDictionaries _dictionaries = null!;
    [Authored] private ConjugationSaveDataHolder _conjugationSavedData = null!;

    private TestDataContainer _testData = null!;

    /// <summary>
    /// Builds a new test and makes it the current one in the TestDataContainer, from which the
    /// timer and the views read it.
    /// </summary>
    public void PrepareAndSetWordsForBattle(BattleData battleData)
    {
        // GroupMax is 99 when the battle lists no groups, so the pools below then reach to the end
        // of the prefecture.
        var (prefecture, group) = (battleData.Prefecture, battleData.GroupMax);
        // Read once and used both to choose the words and to generate their questions, so the two
        // steps agree on which conjugations are unlocked.
        var forms = _conjugationSavedData.GetUnlockedFormsForTest();
        _testData.SetTest(new BattleTest(
            BattleTestGenerationUtils.GetWordsForBattle(battleData, _wordDictionary, forms, _wordsDueDate),
            battleData.TestConfig,
            _wordDictionary.GetWordsUpToPrefecture(prefecture, group, includeProperNoun: false),
            _savedWords.GetKanjiDictionaryUpToPrefectureAndGroup(prefecture, group),
            _exempleSentences.GetUnlockedExempleSentences(prefecture, group),
            _savedWords.GetCharKanaUpToPrefectureAndGroup(prefecture, group),
            _dictionaries,
            forms));
    }

    /// <summary>
    /// The test container sits on this object and the battle container above it. The battle is read
    /// when the Started state arrives, not when subscribing, so BattleData must be set before the
    /// state changes to Started.
    /// </summary>
    protected override void OnCreated()
    {
        _testData = this.Get<TestDataContainer>()!;
        var battle = this.GetAbove<BattleDataContainer>()!;
        battle.BattleStateProp
            .Where(static state => state == BattleState.Started)
            .Subscribe(_ => PrepareAndSetWordsForBattle(battle.BattleData))
            .AddTo(this);
    }
}
