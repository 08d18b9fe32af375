/*
 * Draws random words from the battle's own prefecture and groups, then fills the remaining places
 * with words due for review, in the order the review data gives them. Both sources pass the same
 * eligibility filter, and a final shuffle mixes them. The result can be shorter than the
 * configured maximum when too few words qualify.
 */
using Tools;

/// <summary>Chooses the words of a battle: some from its own prefecture and groups, then those that the player should review.</summary>
public static class BattleTestGenerationUtils
{
    /// <summary>Distinct words in random order. Without review data, all come from the battle's own prefecture and groups.</summary>
    public static DictionaryEntry[] GetWordsForBattle(
        BattleData battleData, JapaneseWordDictionary wordDictionary, HashSet<UnlockableConjugationForm> conjugationForms,
        LearningWordsSaveDataHolder? wordsDueDate)
    {
        var (config, maxGroup) = (battleData.TestConfig, battleData.GroupMax);
        // Without review data the own words must fill the whole test. Otherwise they get only
        // their share: 0.33 of 30 words is 9.9, rounded to 10, which leaves 20 places for reviews.
        var ownCount = wordsDueDate == null ? config.WordMaxTestedNumber : config.WordsFromCurrentPrefectureCount;
        // A share that rounds to 0 still asks for one word of the battle's own.
        var words = wordDictionary.GetAllWordsFromPrefecture(battleData.Prefecture, battleData.Groups)
            .Where(IsElligible)
            .PickNRandomElements(Math.Max(ownCount, 1));

        if (wordsDueDate != null && words.Count < config.WordMaxTestedNumber)
        {
            // Keys of the words already drawn, so that a due word among them isn't asked twice.
            var chosen = words.Select(static word => word.Key).ToHashSet();
            // Due keys that the dictionary doesn't return a word for are dropped. Eligibility is
            // checked before Take, so unsuitable words use up no places.
            words.AddRange(wordsDueDate.GetWordsByReviewDeadline()
                .Where(due => !chosen.Contains(due.Key))
                .Select(due => wordDictionary.Get(due.Key))
                .OfType<DictionaryEntry>()
                .Where(IsElligible)
                .Take(config.WordMaxTestedNumber - words.Count));
        }

        // Without this the battle's own words would come before all the review words.
        words.Shuffle();
        return [.. words];

        bool IsElligible(DictionaryEntry word) => IsWordElligibleForBattle(word, battleData, maxGroup, conjugationForms);
    }

    public static bool IsWordElligibleForBattle(
        DictionaryEntry entry, BattleData battleData, int maxGroup, HashSet<UnlockableConjugationForm> conjugationForms)
    {
        var config = battleData.TestConfig;
        // Each config switch only narrows the choice, so a word must pass all that are in force.
        return entry.IsElligibleForTest(battleData.Prefecture, maxGroup)
            && (config.AllowGrammar || !entry.IsGrammar)
            && (!config.OnlyKanji || entry.Word.HasKanji)
            && (!config.OnlyConjugation || JapaneseTestGenerationUtils.IsElligibleForConjugationExercice(entry, conjugationForms));
    }
}
