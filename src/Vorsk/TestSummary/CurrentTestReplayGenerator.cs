/// <summary>Makes a new test of the kind and with the settings of the one just played.</summary>
public sealed class CurrentTestReplayGenerator : KnowledgeBasedTestGenerator
{
    [Authored] private LanguageTestVariable _currentTest = null!;
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;
    [Authored] private JapaneseWordDictionary _wordDictionary = null!;

    /// <summary>
    /// Null when no test was played or its kind has no case here, so callers must handle it. The
    /// focus tests reuse the settings of the played test, while the grammar test also takes its
    /// element from the test itself.
    /// </summary>
    public override LanguageTest? GenerateTest() => _currentTest.Value switch
    {
        SmartTest => GenerateSmartTest(),
        FocusGrammarTest test => GenerateGrammarTest(test.TestedElement, test.Config.AllowedQuestions, test.Config.NQuestions),
        FocusConjugationTest { Config: var config } =>
            GenerateConjugationTest(config.NQuestions, config.AllowedQuestions, config.ConjugableEntryType, config.OriginForms, config.DestinationForms),
        FocusKanjiTest { Config: var config } => GenerateKanjiTest(config.KanjiToTest, config.NQuestions, config.AllowedQuestions),
        FocusVocabularyTest { Config: var config } => GenerateVocabularyTest(config.WordsToTest, config.AllowedQuestions),
        _ => null,
    };

    /// <summary>
    /// Takes nothing from the played test: words are chosen again from what is due now, so the
    /// replay may ask about different ones.
    /// </summary>
    public SmartTest GenerateSmartTest() =>
        SmartTestGenerationUtils.GenerateTest(_wordSavedData, _dictionaries, _conjugationSavedData, _exempleSentences, _wordsDueDate, _wordDictionary);
}
