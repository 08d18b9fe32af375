using Tools;

namespace Japanese;

/// <summary>
/// Generates plausible wrong readings of a word by substituting similar kana, reordering kana or swapping the readings of its
/// kanji. It uses only kana that the player knows, as long as those are enough.
/// </summary>
public static class FakeReadingGenerator
{
    /// <summary>After this many failed attempts any kana of the script is allowed; after twice as many, fewer readings are returned.</summary>
    private const int MaxFailures = 50;

    /// <summary>Returns <paramref name="n"/> distinct readings. If the true reading is included, it is the last.</summary>
    /// <param name="unlockedKana">The kana that may be used, of both scripts; null for all.</param>
    public static List<string> GetSimilarFakeReadings(
        string furigana, string wordReading, int n, HashSet<char>? unlockedKana, bool includeWordReadingInResult)
    {
        var isHiragana = wordReading[0].IsHiragana();
        var script = isHiragana ? JapaneseConstants.HiranaganaList : JapaneseConstants.KatakanaList;
        var pool = unlockedKana.IsNullOrEmpty() ? script : unlockedKana.Where(kana => kana.IsHiragana() == isHiragana).ToHashSet();
        var parts = FuriganaUtils.SplitIntoReadings(furigana);
        if (parts.Count == 0)
            parts.Add((wordReading, wordReading));

        var count = includeWordReadingInResult ? n - 1 : n;
        var candidates = parts switch
        {
            [{ Reading.Length: 1 }] => GenerateChoicesForSingleKanjiAndSingleReading(wordReading, pool),
            [var part] => GenerateChoicesForSingleKanji(part.Reading, count, pool),
            _ => GenerateChoicesForMultipleKanji(wordReading, count, parts, pool),
        };
        var choices = candidates.Where(choice => choice != wordReading).Distinct().ToList();
        if (choices.Count > count)
            choices = choices.PickNRandomElements(count);

        var alterable = parts.Where(IsKanji).ToList();
        if (alterable.Count == 0)
            alterable = parts.FindAll(part => part.Text != "/");
        for (var failures = 0; choices.Count < count && failures < 2 * MaxFailures;)
        {
            var part = alterable.PickOneRandomElement();
            if (AddNewFakeReadingChoice(choices, ReadingsOf(parts), parts.IndexOf(part), ReplaceAnyKana(part.Reading, pool), wordReading))
                continue;

            if (++failures == MaxFailures)
                pool = script;
        }

        if (includeWordReadingInResult)
            choices.Add(wordReading);
        return choices;
    }

    private static List<string> GenerateChoicesForSingleKanjiAndSingleReading(string wordReading, IReadOnlySet<char> pool) =>
        [.. GetSimilarKana(wordReading[0], pool, includeSmallKana: false).Select(kana => kana.ToString())];

    /// <summary>The reading and permutations of its kana, each also with one kana replaced.</summary>
    private static List<string> GenerateChoicesForSingleKanji(string reading, int n, IReadOnlySet<char> pool)
    {
        var kana = reading.Select(character => character.ToString()).ToArray();
        var orders = Rearrange(kana, [.. Enumerable.Range(0, kana.Length)], n).Select(order => string.Concat(order)).Append(reading);

        var replaceable = reading.Where(character => Replacements(character).Any()).ToArray();
        var old = (replaceable.Length > 0 ? replaceable : reading.ToCharArray()).PickOneRandomElement();
        var others = replaceable.Length > 0 ? Replacements(old) : pool.Where(other => !other.IsSmallKana() && !reading.Contains(other));
        var replacement = others.Select(other => (char?)other).PickOneRandomElement() ?? old;
        return [.. orders.SelectMany(order => new[] { order, order.Replace(old, replacement) })];

        IEnumerable<char> Replacements(char character) =>
            GetSimilarKana(character, pool, includeSmallKana: false).Where(similar => !reading.Contains(similar));
    }

    /// <summary>Permutations of the kanji readings, each also with one kana of one kanji replaced.</summary>
    private static List<string> GenerateChoicesForMultipleKanji(
        string wordReading, int n, List<(string Text, string Reading)> originalReading, IReadOnlySet<char> pool)
    {
        var kanji = originalReading.FindAll(IsKanji);
        if (kanji.Count < 2)
            return [];

        var readings = ReadingsOf(originalReading);
        int[] places = [.. Enumerable.Range(0, readings.Length).Where(place => IsKanji(originalReading[place]))];

        var withSimilar = kanji.FindAll(part => part.Reading.Any(character => GetSimilarKana(character, pool, false).Length > 0));
        var impacted = (withSimilar.Count > 0 ? withSimilar : kanji).PickOneRandomElement().Reading;
        var altered = impacted
            .Select(character => (Old: character, Similar: GetSimilarKana(character, pool, includeSmallKana: false)))
            .Where(kana => kana.Similar.Length > 0)
            .Select(kana => impacted.Replace(kana.Old, kana.Similar.PickOneRandomElement()));
        var replacement = altered.PickOneRandomElement() ?? ReplaceAnyKana(impacted, pool);

        var choices = new List<string>();
        foreach (var variant in Rearrange(readings, places, n).Prepend(readings))
        {
            choices.Add(string.Concat(variant));
            for (var place = 0; place < variant.Length; place++)
                if (variant[place] == impacted)
                    AddNewFakeReadingChoice(choices, variant, place, replacement, wordReading);
        }

        return choices;
    }

    /// <summary>Joins the readings, with one of them replaced, and adds the result. False if it is not a new choice.</summary>
    private static bool AddNewFakeReadingChoice(
        List<string> choices, string[] readings, int readingIndex, string replacement, string originalWordReading)
    {
        var choice = string.Concat(readings.Select((reading, i) => i == readingIndex ? replacement : reading));
        if (choice == originalWordReading || choices.Contains(choice))
            return false;

        choices.Add(choice);
        return true;
    }

    private static char[] GetSimilarKana(char character, IReadOnlySet<char> pool, bool includeSmallKana) =>
        [.. JapaneseConstants.GetRessemblingKana(character, includeDakuten: true, includeSmallKana).Where(pool.Contains).Distinct()];

    /// <summary>Replaces a random kana of the reading with one from the pool; unchanged if the pool has no other.</summary>
    private static string ReplaceAnyKana(string reading, IReadOnlySet<char> pool)
    {
        var old = reading.PickOneRandomElement();
        var others = pool.Where(kana => kana != old && !kana.IsSmallKana()).ToArray();
        return others.Length == 0 ? reading : reading.Replace(old, others.PickOneRandomElement());
    }

    /// <summary>One random permutation, or two if many choices are needed, distinct from the original and each other. May return fewer.</summary>
    private static List<string[]> Rearrange(string[] readings, int[] movable, int n)
    {
        var (found, known) = (new List<string[]>(), new HashSet<string> { string.Concat(readings) });
        for (var failures = 0; found.Count < (n >= 5 ? 2 : 1) && failures < MaxFailures; failures++)
        {
            var order = (string[])readings.Clone();
            var shuffled = movable.PickNRandomElements(movable.Length)!;
            for (var i = 0; i < movable.Length; i++)
                order[movable[i]] = readings[shuffled[i]];
            if (known.Add(string.Concat(order)))
                found.Add(order);
        }

        return found;
    }

    private static string[] ReadingsOf(List<(string Text, string Reading)> parts) => [.. parts.Select(part => part.Reading)];

    private static bool IsKanji((string Text, string Reading) part) => part.Text != part.Reading;
}
