namespace Tests.JapaneseTestTests;

/// <summary>Asks about the words of the game's own course, as if the player knew them up to some place.</summary>
public abstract class QuestionTest : GameTest
{
    protected const int Everywhere = 99;

    protected QuestionTest()
    {
        JapaneseWordsDictionariesSingletonContainer.Instance.SetDictionaries(Dictionaries);
        Assets.Load<KanjidexDictionary>("Dictionary/Kanji").SetValue(Assets.Load<KanjidexData>("Dictionary/KanjiTable").GenerateDictionary<KanjiEntry>());
        Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences").Init();
        Forms = [.. Assets.Load<UnlockableConjugationFormArrayData>("Conjugation/All").Value];
        KnowUpTo(Everywhere, Everywhere);
    }

    protected static JapaneseWordsDictionaries Dictionaries => Assets.Load<JapaneseWordsDictionaries>("Dictionary/All");

    protected DictionaryEntry[] Words { get; private set; } = [];

    protected Dictionary<char, KanjiEntry> Kanji { get; private set; } = [];

    protected HashSet<char> Kana { get; private set; } = [];

    protected ExempleSentence[] Sentences { get; private set; } = [];

    protected HashSet<UnlockableConjugationForm> Forms { get; set; }

    protected void KnowUpTo(int prefecture, int group)
    {
        var saved = Assets.Load<WordsSavedDataHolder>("Saves/Words");
        Words = Assets.Load<JapaneseWordDictionary>("Text/Words").GetWordsUpToPrefecture(prefecture, group, includeProperNoun: false);
        Kanji = saved.GetKanjiDictionaryUpToPrefectureAndGroup(prefecture, group);
        Kana = saved.GetCharKanaUpToPrefectureAndGroup(prefecture, group);
        Sentences = Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences").GetUnlockedExempleSentences(prefecture, group);
    }

    protected DictionaryEntry Word(string key) => Array.Find(Words, word => word.Key == key)!;

    protected TestQuestion[] Ask(DictionaryEntry[] words, params TestQuestionType[] types) =>
        JapaneseTestGenerationUtils.GenerateOneQuestionPerEntries(new Config(types), words, Words, Kanji, Sentences, Kana, Dictionaries, Forms);

    protected TestQuestion? Ask(string word, string? sentence, params TestQuestionType[] types) =>
        Ask(Word(word), Array.Find(Sentences, known => known.Key == sentence), types);

    protected TestQuestion? Ask(DictionaryEntry word, ExempleSentence? sentence, params TestQuestionType[] types) =>
        JapaneseTestGenerationUtils.GenerateQuestionFromEntry(new Config(types), word, Words, Kanji, sentence, Kana, Dictionaries, Forms);

    private sealed record Config(TestQuestionType[] AllowedQuestions) : IJapaneseTestConfig
    {
        public int MaxParasiteBlockInSentence => 2;
    }
}
