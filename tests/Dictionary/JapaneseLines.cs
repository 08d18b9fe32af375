/*
 * Checks Japanese lines, lookups by written form, and dictionaries that change with the game's
 * language. The constructor sets English and opens the start scene before each test, so the
 * expected meanings have a known starting language.
 */
using Tools;

namespace Tests.DictionaryTests;

/// <summary>What is said in Japanese, and dictionaries that follow the language of the game.</summary>
public sealed class JapaneseLines : GameTest
{
    public JapaneseLines()
    {
        LanguageOptions.Instance.Language.SetValue("en");
        Scenes.OpenOnTopNow("Scenes/Start");
    }

    [Fact]
    public void A_line_knows_its_blocks_and_shows_its_words()
    {
        var texts = Assets.Load<GameTextDictionaryVariable>("Text/Japanese");
        var line = new GameText("p0_seat_name", texts);

        Assert.Contains("<link=w:K00012>なまえ</link>", line);
        Assert.Equal("なまえはなんですか。", line.GetSentenceByBlock()!.ToString());
        // Assert.Same compares references, so two GameText objects made from one key must share a
        // single parsed sentence.
        Assert.Same(line.GetSentenceByBlock(), new GameText("p0_seat_name", texts).GetSentenceByBlock());
        Assert.Null(GameText.Parse("Basic/Yes").GetSentenceByBlock());
        Assert.False(new JapaneseTextEntry("silent", "。", 0).HasAudio());
    }

    [Fact]
    public void Words_written_alike_are_found_in_their_order()
    {
        var words = Assets.Load<JapaneseTextData>("Text/JapaneseTable").GetJapaneseWords();

        Assert.IsType<ConjugatedEntry>(words.GetEntryFromWord("わかりました"));
        Assert.Equal("K00002", words.GetEntryFromWord("ではありません")!.Key);
        // The lookup gives the conjugated form's own key, V0002hv, and not that of the verb's word
        // entry.
        Assert.Equal("V0002hv", words.GetEntryFromWord("食べました")!.Key);
        // Names of characters come at the end of the array, so the order of the combined list
        // matters here.
        Assert.IsType<NPCNameModel>(words[^1]);
    }

    [Fact]
    public void All_dictionaries_speak_a_new_language_one_frame_later()
    {
        var words = Assets.Load<JapaneseWordDictionary>("Text/Words");
        var sentences = Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences");
        var kanji = Assets.Load<KanjidexDictionary>("Dictionary/Kanji");
        var verbs = Assets.Load<ConjugatedEntriesDictionaryVariable>("Dictionary/VerbForms");
        var (before, tag) = (kanji.Get('食'), Assets.Load<WordTagData>("Dictionary/Tags/food"));
        Assert.Equal(("cat", "It's sushi.", "eat, food", "to eat", "Food"), Meanings());

        LanguageOptions.Instance.Language.SetValue("fr");
        // Straight after the switch the old kanji entry is still served, as the very same object.
        // The refresh needs frames to pass, so reading the French meanings before Frames would
        // still find old data.
        Assert.Same(before, kanji.Get('食'));
        Frames(2);

        Assert.Equal(("chat", "Ce sont des sushis.", "manger, nourriture", "manger", "Nourriture"), Meanings());

        (string, string, string, string, string) Meanings() => (
            words.Get("K00050")!.Meaning, sentences.Get("1")!.Meaning, kanji.Get('食')!.Meaning, verbs.Get("V0002bv")!.Definition, tag.Text);
    }
}
