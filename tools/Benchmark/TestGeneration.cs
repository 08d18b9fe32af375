/*
 * Times the making of a 30-question test, first with the game's own content and then with longer
 * tables. Measure receives both content folders from Dictionaries.WithLongerTables and passes each
 * to MeasureTests, which points Assets.Root at it, loads what the generator needs and times 200
 * rounds. Only the rounds are timed, not the loading.
 */
using System.Diagnostics;
using System.Reflection;

namespace Tools.Benchmark;

/// <summary>Makes tests about all words of the game, and about ten times as many.</summary>
internal static class TestGeneration
{
    private const int Rounds = 200, Questions = 30, EverythingKnown = 99;

    /// <summary>Milliseconds for a test, and how much longer it takes with ten times the words.</summary>
    public static void Measure()
    {
        Assembly.Load("Kotonoha");
        Dictionaries.WithLongerTables((content, longer) =>
        {
            var once = MeasureTests(content);
            // The second figure is a ratio: 2 ms with the normal tables and 20 ms with the longer
            // ones print "2.000 10.0".
            Console.Write($"{once:0.000} {MeasureTests(longer) / once:0.0}");
        });
    }

    private static double MeasureTests(string content)
    {
        Assets.Root = content;
        // Both runs start from the same seed, so neither depends on chance from earlier work.
        Chance.Seed(1);
        Assets.Load<KanjidexDictionary>("Dictionary/Kanji").SetValue(Assets.Load<KanjidexData>("Dictionary/KanjiTable").GenerateDictionary<KanjiEntry>());
        var (words, sentences) = (Assets.Load<JapaneseWordDictionary>("Text/Words"), Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences"));
        var (discovered, dictionaries) = (Assets.Load<WordsSavedDataHolder>("Saves/Words"), Assets.Load<JapaneseWordsDictionaries>("Dictionary/All"));
        var forms = Assets.Load<UnlockableConjugationFormArrayData>("Conjugation/All").Value.ToHashSet();
        sentences.Init();
        var (config, times) = (new SmartTestConfig(), new double[Rounds]);
        for (var round = 0; round < Rounds; round++)
        {
            // Collecting the words is part of the timed work, as are the lookups of kanji,
            // sentences and kana in the arguments below.
            var began = Stopwatch.GetTimestamp();
            var all = words.GetWordsUpToPrefecture(EverythingKnown, EverythingKnown, includeProperNoun: false);
            JapaneseTestGenerationUtils.GenerateOneQuestionPerEntries(
                config, [.. all.PickNRandomElements((int)Questions)!], all,
                discovered.GetKanjiDictionaryUpToPrefectureAndGroup(EverythingKnown, EverythingKnown),
                sentences.GetUnlockedExempleSentences(EverythingKnown, EverythingKnown),
                discovered.GetCharKanaUpToPrefectureAndGroup(EverythingKnown, EverythingKnown),
                dictionaries, forms);
            times[round] = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        }

        // Of 200 rounds the first 100 are dropped as warm-up, and the eleventh fastest of the rest
        // is the result.
        return Texts.Undisturbed(times);
    }
}
