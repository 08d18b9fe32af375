/*
 * Checks that sentences, lesson texts and spoken lines are built from words of the course, and
 * that the first two use only what has been taught by their place in it. A place is a pair of
 * prefecture and group; pairs compare by prefecture first, so the greater one comes later. Read
 * takes marked-up text apart, reports broken markup itself, and returns the words and the late
 * ones for its caller to judge. Faults pile up through Expect until ShowFaults closes the test.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Japanese;

namespace Tests.DictionaryTests;

/// <summary>Sentences show real words, and the main sentence of a word uses only what the player has learnt by then.</summary>
public sealed class CourseSentences : CourseTest
{
    /// <summary>
    /// Maps the key of a form to the place of the lesson that teaches it. A form that no lesson
    /// lists is looked up as (0, 0) and so counts as known from the start.
    /// </summary>
    private readonly Dictionary<string, (int, int)> _lessonsOfForms;

    public CourseSentences()
    {
        // ToDictionary throws when two lessons list the same form, which would fail every test of
        // this class at construction.
        _lessonsOfForms = TableOf("lessons").Rows
            .SelectMany(static lesson => Keys(lesson["Forms"]).Select(form => (form, Place: PlaceOfLesson(lesson.Key))))
            .ToDictionary(taught => taught.form, taught => taught.Place);
    }

    [Fact]
    public void Every_sentence_is_about_its_word_and_can_be_understood_by_then()
    {
        var (texts, explained) = (new HashSet<string>(), new HashSet<string>());
        foreach (var row in TableOf("sentences").Rows)
        {
            var isMain = row["unlock"] == "default";
            // A main sentence is measured against the place of its own word, any other against the
            // lesson that unlocks it.
            var (text, words, late) = Read(row.Key, row["sentence"], isMain && Words.Get(row["word"]) is { } main ? PlaceOf(main) : PlaceOfLesson(row["unlock"]));
            // The key must be a number, the shown text must be new, and it must end in a Japanese
            // full stop, question mark or exclamation mark.
            Expect(int.TryParse(row.Key, out _) && texts.Add(text) && text[^1] is '。' or '？' or '！', $"{row.Key}: {text}");
            Expect(words.Contains(row["word"]), $"{row.Key}: its word is not in it");
            Expect(row["meaning_en"].Length > 0 && row["meaning_fr"].Length > 0, $"{row.Key}: meaning");
            Expect(row["politness"] is "" or "Casual" or "Formal" && row["contracted"] is "TRUE" or "FALSE", $"{row.Key}: labels");
            Expect(late.Count == 0, $"{row.Key}: {text} uses {string.Join(", ", late)} too early");
            if (!isMain)
                continue;

            Expect(explained.Add(row["word"]), $"{row.Key}: a second main sentence of {row["word"]}");
            // Blocks are separated by '|', and a leading '$' marks a fixed one. The main word must
            // not be fixed, and the main sentence of a grammar word needs at least two free blocks
            // with '~'.
            var blocks = row["sentence"].Split('|');
            Expect(!blocks.First(block => block.Contains(row["word"])).StartsWith('$'), $"{row.Key}: the main word is fixed");
            Expect(!Words.Get(row["word"])!.IsGrammar || blocks.Count(block => block.Contains('~') && !block.StartsWith('$')) > 1, $"{row.Key}: nothing to put in order");
        }

        // The two sides must differ: a word either has a main sentence or is listed as having
        // none, never both or neither.
        foreach (var entry in Words.GetValues())
            Expect(explained.Contains(entry.Key) != DictionaryEntryKeys.HasNoMainExempleSentence(entry.Key), $"{entry.Key}: main sentence");

        ShowFaults();
    }

    /// <summary>Topics about writing are left out: they show words that are still to come, with their reading.</summary>
    [Fact]
    public void Lessons_explain_themselves_with_words_and_sentences_that_are_known_by_then()
    {
        foreach (var lesson in TableOf("lessons").Rows.Where(static lesson => lesson["Kind"] != "topic"))
        {
            var place = PlaceOfLesson(lesson.Key);
            // Words of the lesson itself are allowed, since an equal place compares as zero.
            foreach (Match word in Regex.Matches(lesson["Explanation_en"], "<word=(.*?)>"))
                Expect(PlaceOf(Words.Get(word.Groups[1].Value)!).CompareTo(place) <= 0, $"{lesson.Key}: {word.Value} comes later");
            foreach (var sentence in Keys(lesson["Sentences"]))
                Expect(Read(sentence, TableOf("sentences").Find(sentence)!["sentence"], place).Late.Count == 0, $"{lesson.Key}: sentence {sentence} uses later words");
        }

        ShowFaults();
    }

    /// <summary>から is "from", and later also "because": a touch on it must not show the other meaning.</summary>
    [Fact]
    public void A_lesson_links_the_word_that_it_teaches()
    {
        foreach (var lesson in TableOf("lessons").Rows)
        {
            // Links of both languages are pooled, so it is enough when one of the two explanations
            // links the right word.
            var linked = Regex.Matches(lesson["Explanation_en"] + lesson["Explanation_fr"], "<word=(.*?)>").Select(static link => Words.Get(link.Groups[1].Value)!).ToHashSet();
            var taught = Words.GetValues().Where(entry => PlaceOf(entry) == PlaceOfLesson(lesson.Key)).ToArray();
            // Groups the taught words and their synonyms by spelling. A group passes when one of
            // its entries is linked, or when no link shows that spelling at all. A lesson on から as
            // "because" that links only the から for "from" is a fault.
            foreach (var meant in taught.Concat(taught.SelectMany(static entry => entry.SynonymKeys).Select(static key => Words.Get(key)!)).ToLookup(static entry => entry.DictionaryFormWord.Word))
                Expect(linked.Overlaps(meant) || !linked.Any(entry => entry.DictionaryFormWord.Word == meant.Key), $"{lesson.Key}: links another {meant.Key} than {string.Join(", ", meant.Select(static entry => entry.Key))}");
        }

        ShowFaults();
    }

    /// <summary>A gap would otherwise be filled by the rest of the sentence.</summary>
    [Fact]
    public void No_sentence_has_a_word_twice()
    {
        // Counts how often a key is used over the blocks of one sentence, leaving out blocks that
        // belong to a multiple entry. Grammar words may repeat, as particles naturally do.
        foreach (var row in TableOf("sentences").Rows)
            foreach (var word in new JapaneseSentence(row["sentence"]).GetBlocks()
                .Where(static block => !block.IsPartOfMultipleEntry)
                .SelectMany(static block => block.ExtractDictionaryEntryKeys() ?? [])
                .GroupBy(static key => key)
                .Where(static uses => uses.Count() > 1)
                .Select(static uses => Words.Get(uses.Key)!))
                Expect(word.IsGrammar, $"{row.Key}: {word}");

        ShowFaults();
    }

    /// <summary>
    /// The Japanese words are compared with whole blocks as they are shown, not searched for within
    /// the text. The French pattern skips "vous" before "plaît", so that "s'il vous plaît" does not
    /// pass for "you".
    /// </summary>
    [Theory]
    [InlineData("あの あれ あそこ", "over there", "[Ll]à-bas")]
    [InlineData("その それ そこ", @"\byou", @"\b(tu|vous|votre)\b(?! plaît)")]
    public void The_translation_tells_how_far_away_something_is(string japanese, string english, string french)
    {
        foreach (var row in TableOf("sentences").Rows)
            if (new JapaneseSentence(row["sentence"]).GetBlocks().Any(block => japanese.Split(' ').Contains(block.ToString())))
                Expect(Regex.IsMatch(row["meaning_en"], english) && Regex.IsMatch(row["meaning_fr"], french), $"{row.Key}: {row["meaning_en"]} {row["meaning_fr"]}");

        ShowFaults();
    }

    [Fact]
    public void Everything_that_people_say_is_made_of_known_words()
    {
        // Only the checks inside Read matter here. The default place lies before every lesson, so
        // the returned list of late words means nothing and is dropped.
        foreach (var row in TableOf("japanese_texts").Rows)
        {
            Expect(int.TryParse(row["Index"], out _), $"{row.Key}: index");
            Read(row.Key, row["Content"], default);
        }

        ShowFaults();
    }

    private static (int, int) PlaceOfLesson(string lesson)
    {
        // Naming the missing lesson in the exception makes a wrong key in a table easy to find.
        var row = TableOf("lessons").Find(lesson) ?? throw new InvalidDataException($"There is no lesson \"{lesson}\".");
        return (int.Parse(row["Prefecture"], CultureInfo.InvariantCulture), int.Parse(row["Group"], CultureInfo.InvariantCulture));
    }

    /// <summary>The text, its words, and those words and forms that the course teaches after the given place.</summary>
    private (string Text, HashSet<string> Words, List<string> Late) Read(string sentence, string markup, (int, int) place)
    {
        var dictionaries = Assets.Load<JapaneseWordsDictionaries>("Dictionary/All");
        var forms = Assets.Load<UnlockableConjugationFormArrayData>("Conjugation/All");
        var (text, words, late) = ("", new HashSet<string>(), new List<string>());
        foreach (var part in new JapaneseSentence(markup).GetBlocks())
        {
            // The first is the markup as written, the second what the player sees. The checks
            // below compare the two.
            var (block, shown) = (part.OriginalString, part.ToString());
            text += shown;
            // Punctuation joins the text but is no word, so it must stand in the markup exactly as
            // it is shown.
            if (shown.IsJapanesePunctuation())
            {
                Expect(shown == block, $"{sentence}: {block} has marks");
                continue;
            }

            // It only makes the greeting before it more polite.
            if (shown == "ございます")
                continue;

            var word = part.GetJapaneseWord(dictionaries, useCache: false);
            var references = part.CorrespondingElementsKeys ?? [];
            // In the lines of the script an author may mark kana that are no word of the course.
            Expect(word?.Word == shown || sentence[0] == 's' && part.IsNotRelatedToAnyWord(), $"{sentence}: {block} would show {word?.Word ?? "nothing"}");
            Expect(references.All(key => Words.Get(key) != null), $"{sentence}: {block} refers to no word");
            if (word is ConjugatedEntry form)
            {
                // A conjugated block must refer to exactly one word, and that word's conjugation
                // key plus the tag must make the key of the form: V0002 and hv give V0002hv.
                Expect(references is [var only] && Words.Get(only)?.ConjugationKey + form.Form.Tag == form.Key, $"{sentence}: {block} refers to another word");
                // The form has its own lesson, so it can be late even when its word is already
                // known. The word is checked separately below.
                if (_lessonsOfForms.GetValueOrDefault(forms.GetConjugationForm(form.Form, form.Type)!.Key).CompareTo(place) > 0)
                    late.Add(form.Key);
            }
            else if (word is DictionaryEntry entry)
            {
                // A verb that is found as a plain entry lacks its conjugation mark. The two です
                // entries are exempt.
                Expect(!entry.IsVerb() || entry.Key is DictionaryEntryKeys.Desu or DictionaryEntryKeys.Dehaarimasen, $"{sentence}: {block} needs a form");
                // A plain word without a reference stands for itself, so that it too is listed and
                // its place is checked.
                if (references.Length == 0)
                    references = [entry.Key];
            }

            // Add returns false for a repeated key, so a word is named as late once at most.
            // Unknown keys were reported above and have no place to compare.
            foreach (var key in references)
                if (words.Add(key) && Words.Get(key) is { } used && PlaceOf(used).CompareTo(place) > 0)
                    late.Add(key);
        }

        return (text, words, late);
    }
}
