/*
 * Checks how a tab-separated word table becomes dictionary entries, and how those are then
 * searched, translated and shown in the interface. The constructor writes the lessons, tags and
 * table settings as content files; each test then calls Read with its own rows, which writes the
 * table and loads the dictionary. Lookups by lesson, meanings and unlocked greetings all build on
 * that dictionary.
 */
using Tests.LocalizationTests;

namespace Tests.DictionaryTests;

/// <summary>Rows of the word table become words; a row that can't is left out and the others stay.</summary>
public sealed class WordTable : LocalizedContentTest
{
    /// <summary>
    /// Cells are matched to these 18 columns by position, so an unused cell in the middle of a row
    /// still needs its tab. Cells missing at the end of a row are accepted.
    /// </summary>
    private const string Columns =
        "Key\tWord\tFurigana\tMeaning_en\tMeaning_fr\tPrefecture\tGroup\tGroupIndex\tCategory\tConjugation\tTag\tJLPT\tIsGrammar\tKanji\tSynonym\tEquivalentWord\tShortDefinition\tOtherReadings";

    public WordTable()
    {
        Write("Lessons/p1g2.json", """{ "type": "WordLessonData", "prefecture": 1, "group": 2 }""");
        Write("Lessons/p3g4.json", """{ "type": "WordLessonData", "prefecture": 3, "group": 4 }""");
        Write("Lessons/p3g1.json", """{ "type": "WordLessonData", "prefecture": 3, "group": 1 }""");
        // The lessons are deliberately out of group order, with p3g4 before p3g1. Other prefecture
        // and group pairs have no lesson, which the IsNotInLesson checks depend on.
        Write("Lessons/All.json", """{ "type": "LessonDataList", "value": ["Lessons/p1g2", "Lessons/p3g4", "Lessons/p3g1"] }""");
        foreach (var tag in (string[])["food", "informal"])
            Write($"Tags/{tag}.json", $$"""{ "type": "WordTagData", "key": "{{tag}}" }""");
        Write("Tags.json", """{ "type": "WordTagDataList", "value": ["Tags/food", "Tags/informal"] }""");
        Write("Pictures.json", """{ "type": "DictionaryEntryImagesData" }""");
        // The plain headers are derived from Columns, so a new column is mapped here by itself.
        // Key is left out, and the two Meaning columns are tied to their languages under
        // localizedHeaders.
        Write("WordTable.json", $$"""
            {
              "type": "DictionaryData", "table": "Words", "languages": "Languages/All",
              "headers": [{{string.Join(", ", Columns.Split('\t').Where(column => column != "Key" && !column.StartsWith("Meaning", StringComparison.Ordinal))
                  .Select(column => $$"""{ "key": "{{column}}", "value": "{{column}}" }"""))}}],
              "localizedHeaders": [{ "key": "Meaning", "values": [
                { "language": "Languages/English", "value": "Meaning_en" }, { "language": "Languages/French", "value": "Meaning_fr" }
              ] }],
              "informalTag": "Tags/informal", "images": "Pictures", "tags": "Tags", "gameLessons": "Lessons/All", "otherWordKeysToInclude": ["K00009"]
            }
            """);
        Write("Text/Words.json", """{ "type": "JapaneseWordDictionary", "source": "WordTable", "gameLessons": "Lessons/All" }""");
    }

    [Fact]
    public void Cells_are_read_as_the_columns_ask()
    {
        // In the first row "P3" is read as prefecture 3, and the slash splits the word into two
        // related ones. The tag cell is trimmed, and its blank, unknown and repeated names are
        // dropped, leaving food and informal. The fourth row repeats K00002 and is left out, so
        // the first row with a key wins.
        var words = Read(
            "K00001\tから/まで\t\tfrom/until\t\tP3\t4\t2\tparticle\t\t food ,,informal,gone,food\tN5\tTRUE\t0\tK00002, \t\tBasic/Name",
            "K00002\t食べ物\t食[た]べ物[もの]\tfood\t\t3\t\t\tnoun\t\t\t\ttrue\t-1,0,R1\t\t\t",
            "K00003\t高松\t高[たか]松[まつ]\tTakamatsu\t\t\t5\t1\tTownNames\t\t\t\t\t\t\t\t",
            "K00002\t水\t\twater\t\t1\t1\t1\tnoun\t\t\t\t\t\t\t\t");

        Assert.Equal(["K00001", "K00002", "K00003"], words.GetValues().Select(entry => entry.Key));
        var (particle, food, town) = (words.Get("K00001")!, words.Get("K00002")!, words.Get("K00003")!);
        Assert.Equal((3, 4, 2, "N5", true, true), (particle.Prefecture, particle.Group, particle.IndexInGroup, particle.JLPT, particle.IsGrammar, particle.IsInformal));
        Assert.Equal(["food", "informal"], particle.Tags.Select(tag => tag.Key));
        Assert.Equal(["から", "まで"], particle.RelatedWords!.Select(word => word.Word));
        Assert.Equal(["K00002"], particle.SynonymKeys);
        // A blank group becomes int.MaxValue, which sorts after every real group. Only "TRUE" in
        // capitals counted as grammar in these rows; "true" gives false. The reading is put
        // together from the furigana: 食[た]べ物[もの] gives たべもの.
        Assert.Equal((3, int.MaxValue, false, "たべもの"), (food.Prefecture, food.Group, food.IsGrammar, food.Reading));
        // The cell "-1,0,R1" loses its 0 but keeps -1.
        Assert.Equal(["-1", "R1"], food.KanjiReadings);
        Assert.Equal((int.MaxValue, true, true), (town.Prefecture, town.IsNotInLesson, town.IsLocation()));
        Assert.Equal("<style=Town><link=w:K00003>高松</link></style>", town.ToDisplayString(withFurigana: false, withColor: true));
        // The first word has prefecture 3 and group 4, which is a lesson. The second lacks a group
        // and the third a prefecture, so neither belongs to one.
        Assert.Equal([false, true, true], words.GetValues().Select(entry => entry.IsNotInLesson));
        // Both related words must be given; から alone doesn't find the entry.
        Assert.Equal(particle, words.GetValues().GetWord(["から", "まで"]));
        Assert.Null(words.GetValues().GetWord(["から"]));
    }

    [Fact]
    public void Another_way_of_writing_takes_all_else_from_its_word()
    {
        // K00002 names K00001 as its equivalent and fills its gaps from it. The last four rows are
        // left out: K00003 points to a missing key, K00004 and K00005 point to each other, and
        // K00006 points to itself.
        var words = Read(
            "K00001\tみず\t\twater[#drink][note]cold[/note]\teau\t1\t1\t1\tnoun\t\tfood\tN5\t\t0\t\t\t",
            "K00002\t水\t水[みず]\t\t\t3\t5\t7\t\t\t\t\t\tR100\t\tK00001\t",
            "K00003\t氷\t\t\t\t1\t1\t1\t\t\t\t\t\t\t\tK00099\t",
            "K00004\ta\t\t\t\t1\t1\t1\t\t\t\t\t\t\t\tK00005\t",
            "K00005\tb\t\t\t\t1\t1\t1\t\t\t\t\t\t\t\tK00004\t",
            "K00006\tc\t\t\t\t1\t1\t1\t\t\t\t\t\t\t\tK00006\t");

        Assert.Equal(["K00001", "K00002"], words.GetValues().Select(entry => entry.Key));
        var (kana, kanji) = (words.Get("K00001")!, words.Get("K00002")!);
        // Word, reading, prefecture and index are the row's own; meaning, category and level come
        // from K00001. The marker and the note are removed from "water[#drink][note]cold[/note]".
        Assert.Equal(("水", "みず", "water", "noun", "N5", 3, 7), (kanji.Word.Word, kanji.Reading, kanji.Definition, kanji.Category, kanji.JLPT, kanji.Prefecture, kanji.IndexInGroup));
        Assert.Equal(kana.Tags, kanji.Tags);
        // Prefecture 3, group 5 has no lesson. Equivalence holds in both directions, but a word
        // isn't equivalent to itself.
        Assert.True(kanji.IsNotInLesson && kanji.AreEquivalent(kana) && kana.AreEquivalent(kanji) && !kana.AreEquivalent(kana));
        // The audio is borrowed too, so the path ends with the key of the equivalent word.
        Assert.EndsWith("K00001", kanji.GetAudioPath());
    }

    [Fact]
    public void Meanings_hide_markers_and_show_notes_when_asked()
    {
        OpenSpeakingScene();
        var words = Read(
            "K00001\tやあ\t\thello [#casual] there[note]<br>among friends[/note]\tsalut\t1\t1\t1\texpression\t\tinformal\t\t\t\t\t\t",
            "K00002\tへ\t\ttowards\t\t1\t1\t1\tparticle\t\t\t\t\t\t\t\t");

        var hello = words.Get("K00001")!;
        // Removing the marker leaves the spaces on both sides of it, hence the two spaces.
        Assert.Equal("hello  there", hello.Meaning);
        Assert.Equal("hello [#casual] there<br>among friends<br>DictionaryEntry/Informal", hello.GetMeaning(true, true, false));
        // The particle へ gets an extra remark after its meaning, here shown as its text key.
        Assert.Equal("towards<br><br>DictionaryEntry/HeIsE", words.Get("K00002")!.GetMeaning(true, false, true));

        Speak("fr");
        // Changing the language alone leaves the loaded entries as they are; MarkAsDirty makes the
        // next read use French. K00002 has no French cell and falls back to English.
        Assert.Equal("hello  there", words.Get("K00001")!.Meaning);
        words.MarkAsDirty();
        Assert.Equal(("salut", "towards"), (words.Get("K00001")!.Meaning, words.Get("K00002")!.Meaning));
        // Entries are compared by value, so the translated entry differs from the earlier one,
        // while an unchanged copy is equal.
        Assert.NotEqual(hello, words.Get("K00001"));
        Assert.Equal(words.Get("K00001"), words.Get("K00001")! with { });
    }

    [Fact]
    public void Words_are_found_by_lesson_and_by_place()
    {
        // The rows mix real lessons with the special prefectures -1 and -2 and one proper noun, so
        // that each filter below has something to leave out.
        var words = Read(
            Row("K00001", 1, 2), Row("K00002", 3, 4), Row("K00003", 1, 2), Row("K00004", 3, 1), Row("K00005", -1, 5), Row("K00006", -2, 1),
            Row("K00007", 1, 1, "PrefectureNames"));

        Assert.Equal(["K00001", "K00003"], Keys(words.GetWordsFromLesson("p1g2")));
        Assert.Equal(["K00004"], Keys(words.GetWordsFromLesson(Assets.Load<WordLessonData>("Lessons/p3g1"))));
        // An unknown single lesson gives null, whereas an unknown key in a list is skipped and a
        // null list gives an empty result.
        Assert.Null(words.GetWordsFromLesson("p9g9"));
        Assert.Equal(["K00001", "K00002", "K00003"], words.GetWordsKeysFromLessons(["p3g4", "p1g2", "gone"]).Order());
        Assert.Empty(words.GetWordsKeysFromLessons(null));
        // An empty group list means all groups of the prefecture. With [1, 3] only group 1 has a
        // word, so K00004 remains.
        Assert.Equal(["K00002", "K00004"], Keys(words.GetAllWordsFromPrefecture(3, [])));
        Assert.Equal(["K00004"], Keys(words.GetAllWordsFromPrefecture(3, [1, 3])));
        // The limit is prefecture 3, group 1: K00002 in group 4 is beyond it, while earlier
        // prefectures count with all their groups. K00007 is dropped as a proper noun.
        Assert.Equal(["K00001", "K00003", "K00004", "K00005", "K00006"], Keys(words.GetWordsUpToPrefecture(3, 1, includeProperNoun: false)));
        // Tests are stricter than the list above: prefecture -1 is accepted, but K00006 with -2 is
        // not.
        Assert.Equal(["K00001", "K00003", "K00004", "K00005"], words.GetValues().Where(entry => entry.IsElligibleForTest(3, 1)).Select(entry => entry.Key));
        Assert.Equal(6, words.GetUnlockableWordCount(static _ => true));

        static string Row(string key, int prefecture, int group, string category = "noun") =>
            $"{key}\tあ\t\tah\t\t{prefecture}\t{group}\t1\t{category}\t\t\t\t\t\t\t\t";

        static IEnumerable<string> Keys(DictionaryEntry[]? entries) => entries!.Select(entry => entry.Key);
    }

    [Fact]
    public void Texts_become_japanese_when_their_word_is_discovered()
    {
        Read("K00001\tこんにちは\t\thello\t\t1\t2\t1\texpression\t\t\t\t\t\t\t\t");
        Write("Saves/Lessons.json", """{ "type": "LessonsSavedDataHolder", "saveFileName": "lessons", "gameLessons": "Lessons/All" }""");
        Write("Saves/Words.json", """{ "type": "WordsSavedDataHolder", "wordDictionary": "Text/Words", "lessonsList": "Lessons/All", "lessonSavedData": "Saves/Lessons" }""");
        Write("Greetings.json", """
            {
              "type": "LocalizationAndJapaneseWordMappingData", "localizationData": "Text/Interface", "japaneseDictionary": "Text/Words",
              "wordsSaveData": "Saves/Words", "keys": [{ "localizedKey": "Hello", "japaneseWordKey": "K00001" }]
            }
            """);
        Write("Text/Greetings.json", """{ "type": "LocalizedToJapaneseTextDictionaryVariable", "mappingData": "Greetings" }""");
        // Only Hello is mapped to a word, so Bell shows that other texts pass through unchanged
        // before and after the unlock.
        var greetings = Assets.Load<LocalizedToJapaneseTextDictionaryVariable>("Text/Greetings");

        Assert.Equal(("Hello", "Ding"), (greetings.GetText("Hello")!.GetText(), greetings.GetText("Bell")!.GetText()));
        Assets.Load<WordsSavedDataHolder>("Saves/Words").UnlockWord("K00001", save: false);
        // The text is asked for again after the unlock; the same dictionary object now answers
        // with the linked Japanese word.
        Assert.Equal(("<link=w:K00001>こんにちは</link>", "Ding"), (greetings.GetText("Hello")!.GetText(), greetings.GetText("Bell")!.GetText()));
    }

    /// <summary>
    /// The table must be written before the dictionary is loaded, because loading reads the rows.
    /// Fields are joined under the header line in the order given.
    /// </summary>
    private JapaneseWordDictionary Read(params string[] rows)
    {
        Write("Words.tsv", Columns + '\n' + string.Join('\n', rows));
        return Assets.Load<JapaneseWordDictionary>("Text/Words");
    }
}
