/*
 * Checks that the tables of words, kanji, names, lessons and grammar agree with each other and
 * that their content is taught in a workable order. The tests set raw table rows beside the
 * entries that Words loads from the game's data, and follow keys from one table to the next.
 * Faults are collected through Expect and shown together by ShowFaults at the end, while tests
 * with a fixed expected list assert at once.
 */
using System.Text.RegularExpressions;
using Japanese;

namespace Tests.DictionaryTests;

/// <summary>Words, kana and kanji come in an order that can be learnt, and nothing refers to what isn't there.</summary>
public sealed class CourseWords : CourseTest
{
    /// <summary>
    /// These are the endings of column names such as "Meaning_en", so they must match the headers
    /// of the table.
    /// </summary>
    private static readonly string[] Languages = ["en", "fr"];

    [Fact]
    public void Tables_have_a_cell_for_each_column()
    {
        foreach (var name in (string[])
            ["words", "verbs", "adjectives", "kanji", "kanji_readings", "names", "sentences", "also_right", "japanese_texts", "tags", "lessons", "forms", "form_explanations", "formations", "formation_terms"])
        {
            // Reads the raw file, so that surplus cells and stray spaces can be seen. The last
            // newline is cut off first, or it would count as a row with one empty cell.
            var lines = File.ReadAllText(Path.Combine(Assets.Root, "Tables", name + ".tsv")).TrimEnd('\n').Split('\n').Select(line => line.Split('\t')).ToArray();
            // The header sets the number of cells for every row. Windows line ends would fail too,
            // since trimming changes the last cell.
            foreach (var cells in lines)
                Expect(cells.Length == lines[0].Length && cells.All(cell => cell == cell.Trim()), $"{name} {cells[0]}: cells");
        }

        ShowFaults();
    }

    [Fact]
    public void Words_that_code_asks_for_are_there()
    {
        // The numbers and the words are in the same order: 48 becomes K00048 and must be 行く.
        // Giving a word another key breaks this list.
        Assert.Equal(
            "です ではありません 行く 猫 犬 市 県 上 下 左 右 好き 東 西 南 北 おいしい わかりました 晴れ",
            string.Join(' ', new[] { 1, 2, 48, 50, 51, 76, 82, 98, 99, 101, 102, 111, 120, 121, 122, 123, 191, 203, 300 }
                .Select(number => Words.Get($"K{number:D5}")!.DictionaryFormWord.Word)));
    }

    [Fact]
    public void Words_are_whole()
    {
        var table = TableOf("words");
        // Compares the loaded entries with the rows, so a row that was dropped on the way is
        // noticed.
        Expect(Words.GetValues().Length == table.Rows.Count, "some words are left out");
        foreach (var entry in Words.GetValues())
        {
            var row = table.Find(entry.Key)!;
            var word = entry.DictionaryFormWord;
            ExpectReading(entry.Key, word.Word, word.Furigana);
            // Verbs and adjectives need a conjugation; any other word must have an empty
            // conjugation key.
            Expect(entry.IsVerb() || entry.IsAdjective() ? entry.HasConjugaison() : entry.ConjugationKey.Length == 0, $"{entry.Key}: conjugation");
            Expect(word.OtherReadings.All(reading => reading.IsKana()) && word.Readings.Distinct().Count() == word.Readings.Length, $"{entry.Key}: other readings");
            Expect(!word.Word.ContainsAny('〜', '々'), $"{entry.Key}: a sign that would count as a kanji");
            // Having fewer tags than the cell lists means that one of them got lost. Equivalent
            // words are excused.
            Expect(entry.Tags.Length >= (entry.IsEquivalent ? 0 : Keys(row["Tag"]).Length), $"{entry.Key}: tags");
            Expect(entry.IsEquivalent || entry.JLPT is "N5" or "N4" or "Other", $"{entry.Key}: JLPT");
            // A synonym must exist and point back, unless the two words are equivalent.
            foreach (var synonym in entry.SynonymKeys)
                Expect(Words.Get(synonym) is { } other && (other.SynonymKeys.Contains(entry.Key) || other.AreEquivalent(entry)), $"{entry.Key}: synonym {synonym}");
            // An equivalent word is checked for the same reading as the word it stands for, and
            // its own meaning cells are not looked at.
            if (entry.IsEquivalent)
                Expect(word.Reading == Words.Get(entry.EquivalentWordKey)!.DictionaryFormWord.Reading, $"{entry.Key}: reads otherwise than its equivalent");
            else
                foreach (var language in Languages)
                    ExpectMeaning(entry, row["Meaning_" + language]);
        }

        ShowFaults();
    }

    /// <summary>A test would otherwise have two right answers.</summary>
    [Fact]
    public void Words_with_one_meaning_are_synonyms()
    {
        // Keywords and notes are removed before comparing, so "big[note]of size[/note]" and "big"
        // are alike. Later rows must name the first one as their synonym; that the link goes both
        // ways is checked in Words_are_whole. Empty meanings are skipped.
        foreach (var language in Languages)
            foreach (var alike in TableOf("words").Rows.GroupBy(row => Regex.Replace(row["Meaning_" + language], @"\[#\w+\]|\[note\].*?\[/note\]", "")))
                if (alike.Key.Length > 0)
                    foreach (var row in alike.Skip(1))
                        Expect(Keys(row["Synonym"]).Contains(alike.First().Key), $"{row.Key} means the same as {alike.First().Key}: {alike.Key}");

        ShowFaults();
    }

    [Fact]
    public void Each_lesson_teaches_eight_to_twelve_words()
    {
        foreach (var group in Words.GetValues().GroupBy(PlaceOf))
        {
            // Sorted indexes must equal 1, 2, 3 and so on up to the size of the group, so a gap
            // and a duplicate both show up.
            var indexes = group.Select(entry => entry.IndexInGroup).Order();
            Expect(group.Count() is >= 8 and <= 12 && indexes.SequenceEqual(Enumerable.Range(1, group.Count())), $"{group.Key}: the group has {string.Join(' ', indexes)}");
            Expect(Words.GetWordsFromLesson(WordLessonData.GetKey(group.Key.Prefecture, group.Key.Group)) != null, $"{group.Key}: no lesson");
        }

        foreach (var lesson in TableOf("lessons").Rows)
        {
            Expect(TableOf("names").Find(lesson["Teacher"]) != null, $"{lesson.Key}: teacher");
            Expect(Keys(lesson["ForcedWords"]).All(key => Words.Get(key) != null), $"{lesson.Key}: words");
            Expect(Keys(lesson["Sentences"]).All(key => TableOf("sentences").Find(key) != null), $"{lesson.Key}: sentences");
            Expect(Keys(lesson["Forms"]).All(key => TableOf("forms").Find(key) != null), $"{lesson.Key}: forms");
            // Compares two truth values: both languages have an explanation or neither has.
            Expect(lesson["Explanation_en"].Length > 0 == lesson["Explanation_fr"].Length > 0, $"{lesson.Key}: explanation in one language only");
        }

        ShowFaults();
    }

    [Fact]
    public void Every_hiragana_is_taught_by_the_seventh_group_and_all_katakana_in_the_end()
    {
        // The Unicode range from あ to ん also holds small, voiced and obsolete kana. Without them
        // 46 basic ones remain, and the count below makes sure that the filter has not taken too
        // many or too few.
        var basic = Enumerable.Range('あ', 'ん' - 'あ' + 1).Select(code => ((char)code).ToString())
            .Where(kana => "ゐゑゎ".IndexOf(kana[0]) < 0 && !kana[0].IsSmallKana() && !JapaneseConstants.FirstDakutenDictionary.ContainsKey(kana[0])
                && !JapaneseConstants.SecondDakutenDictionary.ContainsKey(kana[0])).ToArray();
        Assert.Equal(46, basic.Length);

        // Takes the words of the first prefecture up to its seventh group. Kana of later words do
        // not count.
        var early = Words.GetWordsUpToPrefecture(1, 7, includeProperNoun: true).SelectMany(entry => entry.GetUniqueKanaList()).ToHashSet();
        Assert.Empty(basic.Except(early));

        var all = Words.GetValues().SelectMany(entry => entry.GetUniqueKanaList()).ToHashSet();
        // Katakana lie at a constant distance from hiragana, so か plus that distance is カ. The
        // list must be exactly ヲ: a new word that contains it would fail this line as well.
        Assert.Equal(["ヲ"], basic.Select(kana => ((char)(kana[0] + 'ア' - 'あ')).ToString()).Except(all));
    }

    [Fact]
    public void Kanji_have_their_rows_and_readings()
    {
        var (kanji, readings) = (TableOf("kanji"), TableOf("kanji_readings"));
        // Sentences are read with their markup, which does no harm because only kanji are picked
        // out of the text.
        var written = TableOf("words").Rows.Select(row => row["Word"]).Concat(TableOf("sentences").Rows.Select(row => row["sentence"]));
        foreach (var used in written.SelectMany(text => text).Where(character => character.IsKanji()).Distinct())
            Expect(kanji.Find(used.ToString()) != null, $"{used}: no row");

        // The index counts from 1 in row order, so a row inserted in the middle means renumbering
        // those after it. Similar kanji must have rows of their own, and a kanji may not be
        // similar to itself.
        foreach (var (row, index) in kanji.Rows.Select((row, index) => (row, index)))
            Expect(
                row["Index"] == $"{index + 1}" && row["School"] is "1" or "2" or "3" or "4" or "5" or "6" or "J1" or "J2" or "J3"
                && int.TryParse(row["Stroke"], out _) && row["Meaning_en"].Length > 0 && row["Meaning_fr"].Length > 0
                && row["Similar"].All(similar => kanji.Find(similar.ToString()) != null && row.Key != similar.ToString()),
                $"{row.Key}: cells");

        // A word discovers the kanji of its readings. With the key for "no reading", all
        // characters of the word count; an unknown reading adds nothing here and is reported
        // further down.
        var discovered = Words.GetValues()
            .SelectMany(entry => entry.KanjiReadings.SelectMany(key => key == KanjiReadingData.NoReadingKey ? entry.Word.Word : readings.Find(key)?["Kanji"] ?? ""))
            .ToHashSet();
        foreach (var row in kanji.Rows)
            Expect(discovered.Contains(row.Key[0]), $"{row.Key}: no word discovers it");

        // Readings in katakana must be marked "On", all others "Kun".
        foreach (var row in readings.Rows)
            Expect(row["OnKun"] == (row["Reading"][0].IsKatakana() ? "On" : "Kun") && kanji.Find(row["Kanji"]) != null, $"{row.Key}: cells");

        foreach (var entry in Words.GetValues())
        {
            var word = entry.DictionaryFormWord.Word;
            // Outside proper nouns, a word has kanji readings exactly when it is written with
            // kanji.
            Expect(entry.IsProperNoun() || word.Any(character => character.IsKanji()) == entry.KanjiReadings.Length > 0, $"{entry.Key}: kanji readings");
            Expect(
                entry.KanjiReadings.All(key => key == KanjiReadingData.NoReadingKey || readings.Find(key) is { } reading && word.Contains(reading["Kanji"])),
                $"{entry.Key}: kanji readings");
        }

        ShowFaults();
    }

    [Fact]
    public void Names_and_grammar_are_explained()
    {
        foreach (var name in TableOf("names").Rows)
            ExpectReading(name.Key, name["Word"], name["Furigana"]);

        var formations = TableOf("formations").Rows;
        foreach (var row in formations)
        {
            Expect(Words.Get(row["Word"]) is { IsGrammar: true } && Keys(row["OtherKeys"]).All(key => Words.Get(key) != null), $"{row.Key}: words");
            // [word] needs no row of its own; any other name in square brackets must be found in
            // the table of terms.
            foreach (Match term in Regex.Matches(row["Formation"], @"\[(\w+)\]"))
                Expect(term.Groups[1].Value == "word" || TableOf("formation_terms").Find(term.Groups[1].Value) != null, $"{row.Key}: {term}");
        }

        // The reverse of the check above: every grammar word needs at least one formation.
        foreach (var entry in Words.GetValues().Where(entry => entry.IsGrammar))
            Expect(formations.Any(row => row["Word"] == entry.Key), $"{entry.Key}: no formation");

        ShowFaults();
    }

    private void ExpectMeaning(DictionaryEntry entry, string meaning)
    {
        Expect(meaning.Length > 0 && !meaning.Contains(';'), $"{entry.Key}: meaning"); // Exported word lists are split at semicolons.
        // Holds in both directions: grammar without a keyword is a fault, and so is a keyword in
        // any other word.
        Expect(entry.IsGrammar == Regex.IsMatch(meaning, @"\[#\w+\]"), $"{entry.Key}: only grammar has a keyword");
        Expect(Regex.Count(meaning, @"\[note\]") == Regex.Count(meaning, @"\[/note\]"), $"{entry.Key}: note");
    }

    /// <summary>Readings stand behind at most two kanji, so that they fit above them.</summary>
    private void ExpectReading(string key, string word, string furigana)
    {
        // With furigana, hiding them must give back the word, as 食[た]べる gives 食べる. Without them,
        // the word may not contain kanji.
        Expect(furigana.Length > 0 ? FuriganaUtils.HideFurigana(furigana) == word : !word.Any(character => character.IsKanji()), $"{key}: furigana {furigana} of {word}");
        // The first half of the pattern finds a kanji followed by neither another kanji nor an
        // opening bracket, the second a run of three kanji. 食[た]べる passes, while 食べ[たべ]る is
        // caught.
        Expect(!Regex.IsMatch(furigana, @"[㐀-鿿](?![㐀-鿿\[])|[㐀-鿿]{3}"), $"{key}: kanji without a reading of their own in {furigana}");
        Expect(FuriganaUtils.GetReading(word, furigana).All(character => character.IsKana() || character == '/'), $"{key}: reading");
    }
}
