/// <summary>The player matches pictures with single-kanji words; the first mistake ends the test.</summary>
public sealed class WordImageKanjiPuzzleTest(DictionaryEntry[] testedElements, DictionaryEntry[] all, Dictionary<char, KanjiEntry> unlockedKanji)
    : LanguageTest(GenerateQuestions(testedElements, all, unlockedKanji)), IFailableTest
{
    public int GetTotalAttemptNumber() => 1;

    public int GetRemainingAttemptNumber() => GetTotalAttemptNumber() - GetWrongAnswersCount();

    public bool IsFailed() => GetWrongAnswersCount() > 0;

    public static TestQuestion[] GenerateQuestions(DictionaryEntry[] testedElements, DictionaryEntry[] all, Dictionary<char, KanjiEntry> unlockedKanji)
    {
        // Limits the pool of wrong choices to words of one character. The check is on length, not
        // on script, so a single kana passes too, and testedElements aren't filtered: their length
        // is up to the caller.
        var candidates = Array.FindAll(all, static word => word.Word.Word.Length == 1);
        // Makes one question for each tested element in the same order, so GetQuestion(i) belongs
        // to testedElements[i].
        return Array.ConvertAll<DictionaryEntry, TestQuestion>(
            testedElements, entry => new WordFromImageMultipleChoiceQuestion(TestConstants.MultipleAnswerChoices, entry, candidates, unlockedKanji));
    }
}
