using Tools;

namespace Japanese;

/// <summary>
/// Makes readings that a word could have but doesn't: with kana that look alike, in another order, or with the readings
/// of its kanji exchanged. They only hold kana that the player knows, as long as that is enough.
/// </summary>
public static class FakeReadingGenerator
{
    /// <summary>After so many failures any kana of the script will do, and after as many again fewer readings are given.</summary>
    private const int MaxFailures = 50;

    /// <summary>Different readings, so many in all. The true one comes last if it is wanted.</summary>
    /// <param name="unlockedKana">The kana that may be used, of both scripts; none for all.</param>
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

    /// <summary>Other orders of the kana and the reading itself, each also with one kana exchanged.</summary>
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

    /// <summary>The readings with those of the kanji exchanged, each also with a kana of one kanji replaced.</summary>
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

    /// <summary>Adds the readings as one, with another at one place. False when that is nothing new.</summary>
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

    /// <summary>The reading with any kana in place of one of its own; unchanged when there is none to take.</summary>
    private static string ReplaceAnyKana(string reading, IReadOnlySet<char> pool)
    {
        var old = reading.PickOneRandomElement();
        var others = pool.Where(kana => kana != old && !kana.IsSmallKana()).ToArray();
        return others.Length == 0 ? reading : reading.Replace(old, others.PickOneRandomElement());
    }

    /// <summary>One or, for many choices, two random orders that differ from the given one and each other, if there are any.</summary>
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
