/*
 * Builds a small sentence dictionary from files written by the test and checks what its rows turn
 * into. The constructor writes the dictionary and the description of its table; Read then writes
 * the rows and calls Init, which turns them into sentences. Each test opens the speaking scene
 * before it reads rows.
 */
using Tests.LocalizationTests;

namespace Tests.ExempleSentencesTests;

/// <summary>Rows of the sentence table become sentences; a row that can't is left out and the others stay.</summary>
public sealed class SentenceTable : LocalizedContentTest
{
    /// <summary>
    /// The cells of the rows passed to Read follow this order. The names, spelling included, must
    /// match the headers written in the constructor.
    /// </summary>
    private const string Columns = "Key\tsentence\tword\tunlock\tmeaning_en\tmeaning_fr\tpolitness\tcontracted";

    public SentenceTable()
    {
        Write("Sentences.json", """{ "type": "ExempleSentencesDictionary", "source": "Table" }""");
        // In this string double braces insert values and single ones are JSON. Each plain header
        // maps a field to the column of the same name, while the meaning has one column for each
        // language.
        Write("Table.json", $$"""
            {
              "type": "ExempleSentencesData", "table": "Rows", "languages": "Languages/All",
              "headers": [{{string.Join(", ", ((string[])["sentence", "word", "unlock", "politness", "contracted"])
                  .Select(column => $$"""{ "key": "{{column}}", "value": "{{column}}" }"""))}}],
              "localizedHeaders": [{ "key": "meaning", "values": [
                { "language": "Languages/English", "value": "meaning_en" }, { "language": "Languages/French", "value": "meaning_fr" }
              ] }]
            }
            """);
    }

    private static ExempleSentencesDictionary Sentences => Assets.Load<ExempleSentencesDictionary>("Sentences");

    /// <summary>
    /// Casual and Formal are marked, polite and an empty cell are not. TRUE and 1 count as
    /// contracted, 0 and an empty cell do not. Two marks share one pair of parentheses, politeness
    /// first.
    /// </summary>
    [Theory]
    [InlineData("", "", "en", "It's a cat.")]
    [InlineData("Casual", "0", "fr", "C'est un chat. (Politeness/Casual)")]
    [InlineData("polite", "TRUE", "en", "It's a cat. (Basic/Contracted)")]
    [InlineData("Formal", "1", "en", "It's a cat. (Politeness/Formal, Basic/Contracted)")]
    public void Unusual_speech_stands_behind_the_meaning(string politeness, string contracted, string language, string meaning)
    {
        OpenSpeakingScene();
        Speak(language);
        Read($"1\t猫~w:K00050~\tK00050\tdefault\tIt's a cat.\tC'est un chat.\t{politeness}\t{contracted}");

        Assert.Equal(meaning, Sentences.Get("1")!.Meaning);
    }

    [Fact]
    public void Words_know_their_sentences_and_the_last_main_one_comes_first()
    {
        OpenSpeakingScene();
        Read(
            "1\t$猫~w:K00050~|犬~w:K00051~\tK00051\tdefault\ta\tA",
            "two\t猫~w:K00050~\tK00050\tdefault\tb\tB",
            "3\t猫~w:K00050~\tK00050\tdefault\tc\t",
            "4\t猫~w:K00050~\tK00050\tp1g1\td\tD",
            "5\t猫~w:K00050~\tK00050\tdefault\te\tE",
            "6\tまあ\tK00052\tdefault\tf\tF");

        // Row "two" is left out because of its key, the only thing that sets it apart. Rows 5 and
        // 3 have K00050 as their word and are open by default, so they lead, the later one first.
        // Row 1 merely contains the word and row 4 waits for p1g1, so they follow.
        Assert.Equal(["5", "3", "1", "4"], Sentences.GetExempleSentences("K00050", onlyUnlocked: false)!.Select(sentence => sentence.Key));
        // Row 6 marks no word in its text and is found through its word column alone.
        Assert.Equal("6", Sentences.GetExempleSentences("K00052", onlyUnlocked: false)!.Single().Key);
        Assert.Null(Sentences.GetExempleSentences("K00053", onlyUnlocked: false));
        Assert.Null(Sentences.GetRandomExempleSentence("K00053", onlyUnlocked: false));
        Assert.Equal("5", Sentences.GetMainExempleSentence("K00050")!.Key);

        var before = Sentences.Get("3")!;
        Speak("fr");
        Sentences.RefreshLocalization();
        // Sentence 3 has no French meaning and keeps the English one, while sentence 1 changes to
        // French.
        Assert.Equal(("c", "A"), (Sentences.Get("3")!.Meaning, Sentences.Get("1")!.Meaning));
        // The refreshed sentence is unequal to the earlier one although its meaning reads the
        // same. The copy below is equal, so equality goes by content and not by identity.
        Assert.NotEqual(before, Sentences.Get("3"));
        Assert.Equal(before, before with { });
        Assert.Equal("5", Sentences.GetMainExempleSentence("K00050")!.Key);
    }

    private void Read(params string[] rows)
    {
        Write("Rows.tsv", Columns + '\n' + string.Join('\n', rows));
        Sentences.Init();
    }
}
