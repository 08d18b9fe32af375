/// <summary>The difficulty of a battle. Several battles can share one.</summary>
public sealed class BattleTestConfigData : DataAsset, IJapaneseTestConfig
{
    [Authored] private Material? _backgroundMaterial;
    [Authored] private int _wordsMaxTestedNumber = 30;

    /// <summary>Each wrong answer costs one life.</summary>
    [Authored] private int _initialLifeNumber = 3;

    /// <summary>The time limit as a multiple of the questions' standard duration.</summary>
    [Authored] private float _durationMultiplier = 2;

    /// <summary>The share of words that come from the battle's own prefecture, from 0 to 1.</summary>
    [Authored] private float _wordsFromPrefecturePrc = 0.33f;

    [Authored] private int _maxParasiteBlocksInSentenceQuestions = 2;
    [Authored] private bool _allowGrammar = true;
    [Authored] private bool _onlyKanji;
    [Authored] private bool _onlyConjugation;
    [Authored] private TestQuestionType _questionTypes;

    private TestQuestionType[]? _questionTypesArray;

    public int WordMaxTestedNumber => _wordsMaxTestedNumber;

    public int WordsFromCurrentPrefectureCount => (int)MathF.Round(_wordsFromPrefecturePrc * _wordsMaxTestedNumber);

    public int InitLife => _initialLifeNumber;

    public float DurationMultiplier => _durationMultiplier;

    public Material? BackgroundMaterial => _backgroundMaterial;

    public bool AllowGrammar => _allowGrammar;

    public bool OnlyKanji => _onlyKanji;

    public bool OnlyConjugation => _onlyConjugation;

    public TestQuestionType[] AllowedQuestions => _questionTypesArray ??= _questionTypes.ToArray();

    public int MaxParasiteBlockInSentence => _maxParasiteBlocksInSentenceQuestions;

    protected override void OnUnloaded() => _questionTypesArray = null;
}
