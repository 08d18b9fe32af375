/*
 * Checks how a table with tabs and its JSON description turn into kanji and reading entries, and
 * how a frequency rank turns into marks. Both table tests write their files first and load them
 * through Assets afterwards; the description ties the keys of an entry to the columns of the
 * table. The rows hold stray spaces and empty cells on purpose, and the expected entries show what
 * becomes of them.
 */
using Tests.LocalizationTests;

namespace Tests.KanjidexTests;

/// <summary>The tables of kanji and of their readings.</summary>
public sealed class KanjiTables : LocalizedContentTest
{
    /// <summary>
    /// The numbers fit 3 minus rank / 1800, rounded with halves going to the even number: 900 gives
    /// 0.5, so 0 and 3 marks; 2700 gives 1.5, so 2 and 1 mark; 4500 gives 2.5, so 2 and 1 mark.
    /// Nothing stops the result at zero.
    /// </summary>
    [Theory]
    [InlineData(1, 3)]
    [InlineData(900, 3)]
    [InlineData(901, 2)]
    [InlineData(2699, 2)]
    [InlineData(2700, 1)]
    [InlineData(4500, 1)]
    [InlineData(4501, 0)]
    [InlineData(int.MaxValue, -1193043)]
    public void Often_used_kanji_have_three_marks(int rank, int marks) => Assert.Equal(marks, KanjiEntryUtils.GetFrequencyInt(rank));

    [Fact]
    public void Rows_become_kanji_in_the_language_of_the_game()
    {
        Write("Kanji.tsv", "Key\tJLPT\tStroke\tSchool\tFrequency\tIndex\tMeaning_en\tMeaning_fr\tSimilar\n猫\t N4 \t\tJ1\t1702\t7\tcat\tchat\t描 苗\n犬\tN4\t4\t1\t\t8\tdog\t\t");
        Write("KanjiTable.json", """
            {
              "type": "KanjidexData", "table": "Kanji", "languages": "Languages/All",
              "headers": [
                { "key": "JLPT", "value": "JLPT" }, { "key": "Stroke", "value": "Stroke" }, { "key": "School", "value": "School" },
                { "key": "Frequency", "value": "Frequency" }, { "key": "Index", "value": "Index" }, { "key": "Similar", "value": "Similar" }
              ],
              "localizedHeaders": [{ "key": "Meaning", "values": [
                { "language": "Languages/English", "value": "Meaning_en" }, { "language": "Languages/French", "value": "Meaning_fr" }
              ] }]
            }
            """);
        OpenSpeakingScene();
        // Chosen before the dictionary is generated, whose entries then carry the French meaning.
        Speak("fr");
        var kanji = new KanjidexDictionary { Value = Assets.Load<KanjidexData>("KanjiTable").GenerateDictionary<KanjiEntry>() };

        var (cat, dog) = (kanji.Get('猫')!, kanji.Get("犬"));
        // " N4 " is trimmed and the empty Stroke becomes int.MaxValue. The entry's own
        // SimilarKanjis is passed back in, so only the next assertion checks its content.
        Assert.Equal(new KanjiEntry('猫', "N4", int.MaxValue, "J1", 1702, 2, 7, "chat", cat.SimilarKanjis), cat);
        Assert.Equal("描 苗", new string(cat.SimilarKanjis));
        // The dog's French cell is empty, so the English meaning stands in.
        Assert.Equal(("dog", 0), (dog.Meaning, dog.SimilarKanjis.Length));
        Assert.Null(kanji.Get('鳥'));
    }

    [Fact]
    public void Readings_know_their_kanji_and_their_kind()
    {
        Write("Readings.tsv", "Key\tKanji\tReading\tOnKun\nR1\t 猫 \tねこ\t Kun \nR2\t猫\tビョウ\tkun\nR3\t\ta\tOn");
        Write("ReadingTable.json", """
            { "type": "KanjiReadingData", "table": "Readings", "headers": [
              { "key": "Kanji", "value": "Kanji" }, { "key": "Reading", "value": "Reading" }, { "key": "OnKun", "value": "OnKun" }
            ] }
            """);
        Write("Readings.json", """{ "type": "KanjiReadingDictionary", "source": "ReadingTable" }""");
        var readings = Assets.Load<KanjiReadingDictionary>("Readings");

        // R3 has no kanji and yields no entry. R2 differs from R1 both in its lower-case kun and
        // in its katakana, so these rows don't tell which of the two makes the flag false.
        Assert.Equal([new KanjiReadingEntry("R1", '猫', "ねこ", true), new KanjiReadingEntry("R2", '猫', "ビョウ", false)], readings.GetValues());
        Assert.Equal("byou", readings.Get("R2")!.Romanji);
        Assert.Null(readings.Get("R3"));
    }
}
