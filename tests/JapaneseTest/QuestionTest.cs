/*
 * Prepares the dictionaries and a player's progress, and offers short ways to ask questions from
 * them. The constructor links and fills the dictionaries first, then calls KnowUpTo, which reads
 * them to set the words, kana, kanji and sentences. A derived test may call KnowUpTo again for a
 * smaller course before it asks. The Ask overloads pass this state to the generator, one for a
 * whole set of words and two for a single word.
 */
namespace Tests.JapaneseTestTests;

/// <summary>Asks about the words of the game's own course, as if the player knew them up to some place.</summary>
public abstract class QuestionTest : GameTest
{
    /// <summary>
    /// Given as both prefecture and group, to unlock the course without a narrower limit.
    /// </summary>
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

    /// <summary>The words that may be asked.</summary>
    protected DictionaryEntry[] Words { get; private set; } = [];

    /// <summary>All that may be offered: also places and names.</summary>
    protected DictionaryEntry[] Known { get; private set; } = [];

    protected Dictionary<char, KanjiEntry> Kanji { get; private set; } = [];

    protected HashSet<char> Kana { get; private set; } = [];

    protected ExempleSentence[] Sentences { get; private set; } = [];

    protected HashSet<UnlockableConjugationForm> Forms { get; set; }

    /// <summary>
    /// Replaces the known words, kana, kanji and sentences, but leaves Forms as it is.
    /// </summary>
    protected void KnowUpTo(int prefecture, int group)
    {
        var (lessons, discovered) = (Assets.Load<LessonsSavedDataHolder>("Saves/Lessons"), Assets.Load<WordsSavedDataHolder>("Saves/Words"));
        // The constructor has already unlocked up to Everywhere, so a narrower call such as (1, 4)
        // depends on both holders being unloaded before they are filled again.
        lessons.Unload();
        discovered.Unload();
        // Tuples compare by prefecture first, then by group: with a limit of (1, 4), a lesson at
        // (1, 5) is left out.
        foreach (var lesson in Assets.Load<LessonDataList>("Lessons/All").Value)
            if (lesson is IPrefectureAndGroup place && (place.Prefecture, place.Group).CompareTo((prefecture, group)) <= 0)
                lessons.CompleteLesson(lesson, save: false);
        foreach (var word in Assets.Load<JapaneseWordDictionary>("Text/Words").GetWordsUpToPrefecture(prefecture, group, includeProperNoun: true))
            discovered.UnlockWord(word.Key, save: false);

        Known = discovered.GetWords(includeBonus: false);
        Words = Array.FindAll(Known, static word => !word.IsProperNoun());
        Kanji = discovered.GetUnlockedKanjisDictionary();
        Kana = discovered.GetCharKanaUnlocked();
        Sentences = Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences").GetUnlockedExempleSentences();
    }

    /// <summary>
    /// Searches Words, so a proper noun is not found. The result is null for an unknown key despite
    /// the return type, and OfferedChoices tests for that.
    /// </summary>
    protected DictionaryEntry Word(string key) => Array.Find(Words, word => word.Key == key)!;

    protected TestQuestion[] Ask(DictionaryEntry[] words, params TestQuestionType[] types) =>
        JapaneseTestGenerationUtils.GenerateOneQuestionPerEntries(new Config(types), words, Known, Kanji, Sentences, Kana, Dictionaries, Forms);

    /// <summary>
    /// A sentence key that matches none of the unlocked sentences asks about the word without a
    /// sentence.
    /// </summary>
    protected TestQuestion? Ask(string word, string? sentence, params TestQuestionType[] types) =>
        Ask(Word(word), Array.Find(Sentences, known => known.Key == sentence), types);

    protected TestQuestion? Ask(DictionaryEntry word, ExempleSentence? sentence, params TestQuestionType[] types) =>
        JapaneseTestGenerationUtils.GenerateQuestionFromEntry(new Config(types), word, Known, Kanji, sentence, Kana, Dictionaries, Forms);

    /// <summary>
    /// Carries the allowed types to the generator, with a limit of two parasite blocks that the
    /// sentence-ordering tests count on.
    /// </summary>
    private sealed record Config(TestQuestionType[] AllowedQuestions) : IJapaneseTestConfig
    {
        public int MaxParasiteBlockInSentence => 2;
    }
}
