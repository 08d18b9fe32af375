/*
 * Builds a six-line report on one word from the dictionary, the sentence table and two save
 * holders, prints it and compares it with the expected text. The clock and the saved data are set
 * up first, then the word is unlocked and answered correctly once, and only then are the lines
 * gathered.
 */
using SaveSystem;
using Xunit.Abstractions;

namespace Tests.DictionaryTests;

/// <summary>Prints all that the game knows of a word. Other keys may be put in its place to look them up.</summary>
public sealed class WhatIsKnownOfAWord(ITestOutputHelper output) : GameTest
{
    /// <summary>
    /// Another key needs its own expected block, with one line for each entry of the lines array
    /// and in the same order.
    /// </summary>
    [Theory]
    [InlineData("K00040", """
        食べます (たべます): to eat
        verb, N5, prefecture 1, group 3
        kanji: 食 た (eat, food)
        forms: 食べる, 食べます, 食べない, 食べません, 食べないです, 食べ, 食べましょう, 食べました, 食べた, 食べて
        sentences: わたしはすしを食べます。
        Learning, level 1, due 2031-04-02 10:00
        """)]
    public void Is_gathered_from_all_tables_and_the_slot(string key, string expected)
    {
        // The due date depends on this clock: one success at noon on 1 April gives 10:00 on 2
        // April. It has to be set before NotifySuccess.
        Time.Calendar = new TestCalendar(new DateTime(2031, 4, 1, 12, 0, 0));
        Scenes.OpenOnTopNow("Scenes/Start");
        var (dictionary, known) = (Assets.Load<JapaneseWordDictionary>("Text/Words"), Assets.Load<WordsSavedDataHolder>("Saves/Words"));
        var reviews = Assets.Load<LearningWordsSaveDataHolder>("Saves/Reviews");
        // Loading comes before the unlock and the success, so that both act on loaded data.
        foreach (var holder in (BasicSaveData[])[known, reviews])
            holder.Load(Files.DataFolder);
        // Sentences are asked for with onlyUnlocked, and the kanji come from the unlocked ones, so
        // both lines rely on this call.
        known.UnlockWord(key, save: false);
        reviews.NotifySuccess(key, isSuccess: true, save: false);

        var word = dictionary.Get(key)!;
        string[] lines =
        [
            $"{word} ({word.Reading}): {word.Meaning}",
            $"{word.Category}, {word.JLPT}, prefecture {word.Prefecture}, group {word.Group}",
            $"kanji: {string.Join(", ", known.GetUnlockedKanjisDictionary().Values.Select(kanji => $"{kanji.Kanji} {string.Join(' ', known.GetUnlockedReadingsFromKanji(kanji.Kanji).Select(reading => reading.Reading))} ({kanji.Meaning})"))}",
            $"forms: {string.Join(", ", word.ConjugableEntry?.ConjugatedFormsDict.Values.Select(form => form.Word) ?? [])}",
            $"sentences: {string.Join(' ', Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences").GetExempleSentences(key, onlyUnlocked: true)!.Select(sentence => sentence.Sentence))}",
            $"{reviews.GetLearningStatus(key)}, level {reviews.GetMasteryLevel(key, isPrevious: false)}, due {reviews.Get(key)!.GetLastDueDate():yyyy-MM-dd HH:mm}",
        ];
        // Printed before the comparison, so the report can be read even when the assertion fails.
        output.WriteLine(string.Join('\n', lines));
        Assert.Equal(expected.Split('\n'), lines);
    }
}
