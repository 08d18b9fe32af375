/*
 * Builds a test with one generated question for each question type and opens the screen that shows
 * it. The words are unlocked first, because the kana and kanji given to the generator come from
 * the known words. The test is stored in the shared variable before the screen opens. Its
 * questions are then handed out in order until each has been answered.
 */
using UIFlow;

/// <summary>Asks one question of each kind, in their order, of a player who knows the first words of the journey.</summary>
public sealed class TestSample : Component
{
    private const int Prefecture = 3, Group = 5;

    [Authored] private LanguageTestVariable _test = null!;
    [Authored] private UIScreen _screen = null!;
    [Authored] private JapaneseWordDictionary _words = null!;
    [Authored] private WordsSavedDataHolder _knownWords = null!;
    [Authored] private ExempleSentencesDictionary _sentences = null!;
    [Authored] private JapaneseWordsDictionaries _dictionaries = null!;
    [Authored] private UnlockableConjugationFormArrayData _forms = null!;

    private DictionaryEntry[] Words => _words.GetWordsUpToPrefecture(Prefecture, Group, includeProperNoun: false);

    protected override void OnStarted()
    {
        foreach (var word in Words)
            _knownWords.UnlockWord(word.Key, save: false);
        _test.Value = new EveryKindTest([.. Enum.GetValues<TestQuestionType>().Select(Ask)]);
        _screen.Open();
    }

    /// <summary>Goes through the words, from another place for each kind, until one can be asked in this way.</summary>
    private TestQuestion Ask(TestQuestionType type, int index)
    {
        var words = Words;
        var kanji = _knownWords.GetKanjiDictionaryUpToPrefectureAndGroup(Prefecture, Group);
        var kana = _knownWords.GetCharKanaUpToPrefectureAndGroup(Prefecture, Group);
        var forms = _forms.Value.ToHashSet();
        // Runs through the whole list once from a shifted start, so that different kinds tend to
        // use different words. With 40 words, the kind at index 2 starts at place 26, reaches 39,
        // and goes on from 0 to 25.
        return Enumerable.Range(index * 13, words.Length)
            .Select(place => words[place % words.Length])
            .SelectMany(word => new[] { _sentences.GetMainExempleSentence(word.Key), null }, static (word, sentence) => (Word: word, Sentence: sentence))
            .Where(way => JapaneseTestGenerationUtils.GetQuestionsTypes(way.Word, way.Sentence, words, kana, kanji, forms).Contains(type))
            .Select(way => JapaneseTestGenerationUtils.GenerateQuestionFromEntry(
                new OneKind(type), way.Word, words, kanji, way.Sentence, kana, _dictionaries, forms))
            .First(static question => question != null)!;
    }

    private sealed class OneKind(TestQuestionType type) : IJapaneseTestConfig
    {
        public TestQuestionType[] AllowedQuestions { get; } = [type];

        public int MaxParasiteBlockInSentence => 2;
    }

    private sealed class EveryKindTest(TestQuestion[] questions) : LanguageTest(questions)
    {
        /// <summary>
        /// Gives the first unanswered question in array order, or null once all are answered.
        /// </summary>
        public override TestQuestion? GetNextQuestion() => Array.Find(GetQuestions(), question => !IsQuestionFinished(question));

        public override bool IsQuestionFinished(TestQuestion question) => question.IsAlreadyAnswered;
    }
}
