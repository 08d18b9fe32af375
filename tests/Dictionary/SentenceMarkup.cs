/*
 * Covers the block markup of Japanese sentences: parsing it, displaying it with links, readings
 * and colours, and deriving new sentences from it. Blocks are split at "|"; a block may carry a
 * link between tildes, group numbers in braces and word keys between asterisks. A leading "$"
 * fixes a block in place, and a leading "*" makes it a parasite that is left out of the shown
 * text.
 */
using System.Text.RegularExpressions;
using Japanese;

namespace Tests.DictionaryTests;

/// <summary>Sentences are written in blocks with marks, and shown without them.</summary>
public sealed partial class SentenceMarkup : GameTest
{
    private const string Cat = "猫~w:K00050~|が|好き~w:K00111~|です~w:K00001~|。";

    private static JapaneseWordsDictionaries Dictionaries => Assets.Load<JapaneseWordsDictionaries>("Dictionary/All");

    /// <summary>
    /// In the third row six blocks give only 3 moveable ones, since the "$" block, the line break
    /// and the full stop don't count. A parasite gets position -99 and takes no number from the
    /// others, so "*犬|$猫" gives "-99 0". Keys between asterisks win over the link, which is why
    /// V0002bv is reported as K00040. Of two links on one block only the first key counts, and a
    /// name link gives no key.
    /// </summary>
    [Theory]
    [InlineData(null, "", "", "", 0)]
    [InlineData(Cat, "猫が好きです。", "0 1 2 3 4", "K00050 K00111 K00001", 4)]
    [InlineData("$先生：|<br>|今日[きょう]|は|晴れ~w:K00300~|。", "先生：今日は晴れ。", "0 1 2 3 4 5", "K00300", 3)]
    [InlineData("a||<b>b </b>", "ab", "0 1 2", "", 2)]
    [InlineData("*犬~w:K00051~|$猫~w:K00050~", "猫", "-99 0", "K00051", 0)]
    [InlineData("行き{1}~w:K00048~*K00048*|*食べます~v:V0002bv~*K00040*", "行き", "0 -99", "K00048 K00040", 1)]
    [InlineData("猫~w:K00050~~w:K00051~|ポンベル~n:N001~", "猫ポンベル", "0 1", "K00050", 2)]
    public void Is_read_once(string? markup, string text, string positions, string keys, int moveable)
    {
        var sentence = new JapaneseSentence(markup);

        Assert.Equal(text, sentence.ToString());
        Assert.Equal(positions, string.Join(' ', sentence.GetBlocks().Select(block => block.Position)));
        Assert.Equal(keys, string.Join(' ', sentence.ExtractDictionaryEntryKeys(includeFixedBlocked: false)));
        Assert.Equal(moveable, sentence.MoveableBlockCount);
        // The length counts the pieces between bars, including empty ones and parasites: "a||<b>b
        // </b>" has 3. Null markup has 0.
        Assert.Equal(markup?.Split('|').Length ?? 0, sentence.Lenght);
    }

    /// <summary>
    /// Blocks sharing a group number show the whole word, so 行き{1} and ます{1} both become 行きます. In
    /// the third row K00049 drops out of the second link while K00048 and K00050 stay. A parasite
    /// isn't shown at all.
    /// </summary>
    [Theory]
    [InlineData(Cat, "<猫 w:K00050><が ?><好き w:K00111><です w:K00001>。")]
    [InlineData("$先生：|<br>|今日[きょう]|?~w:K09999~|!~x:K00050~", "先生：<br><今日 ?><? ?><! ?>")]
    [InlineData("行き{1}~w:K00048~*K00048*|ます{1}~w:K00048~*K00048*K00049*K00050*", "<行きます w:K00048><行きます w:K00048,w:K00050>")]
    [InlineData("行き{1}~w:K00048~|食べました~v:V0002hv~*K00040*|*犬", "<行きます w:K00048><食べました v:V0002hv>")]
    public void Shows_words_as_their_dictionary_has_them(string markup, string shown)
    {
        var text = new JapaneseSentence(markup).ToDisplayString(Dictionaries, withFurigana: false, highlightedWord: null, withLinks: true, withColor: false);

        // Shortens each linked block to "<text id>" so that the expected strings stay readable.
        // The lazy match ends at the first closing link, which keeps neighbouring blocks apart.
        text = Regex.Replace(text, "<nobr><link=([^>]*)>(.*?)</link></nobr><size=0%> </size>", block => $"<{block.Groups[2]} {ShowId(block.Groups[1].Value)}>");
        Assert.Equal(shown, text);

        static string ShowId(string id) => WordLink().IsMatch(id) ? id : "?";
    }

    [Fact]
    public void Shows_readings_colours_and_the_word_in_question()
    {
        var sentence = new JapaneseSentence("ポンベル~n:N001~|は|駅[えき]|へ|行きます~v:V0004bv~*K00048*");
        var going = Dictionaries.GetDictionaryEntry("K00048")!;

        Assert.Contains("<style=NPC>", Show(null));
        // With a word in question only that word is styled, so the style of the name disappears
        // from the result.
        Assert.Contains("<style=WordElement>行", Show(going));
        Assert.DoesNotContain("NPC", Show(going));
        Assert.Contains("駅<space=", Show(going));
        Assert.Contains("駅へ行きます", Regex.Replace(sentence.ToDisplayString(Dictionaries, false, null, withLinks: false, withColor: false), "<nobr>|</nobr><size=0%> </size>", ""));
        // The block links to V0004bv but names K00048 between asterisks, so asking for K00048
        // finds it and returns the conjugated form.
        Assert.Equal("V0004bv", sentence.ExtractWordFromSentence(going, Dictionaries)!.Key);
        Assert.Null(sentence.ExtractWordFromSentence(Dictionaries.GetDictionaryEntry("K00040")!, Dictionaries));

        string Show(IJapaneseWordWithMeaning? word) => sentence.ToDisplayString(Dictionaries, withFurigana: true, word, withLinks: false, withColor: true);
    }

    [Fact]
    public void Gives_new_sentences_with_other_blocks()
    {
        var sentence = new JapaneseSentence("$" + Cat);
        var (cat, dog) = (Dictionaries.GetDictionaryEntry("K00050")!, Dictionaries.GetDictionaryEntry("K00051")!);
        var trap = JapaneseSentenceUtils.GenerateParasiteBlock("犬", dog.Key, 'w', null);

        // When no block holds the word, Replace returns the same instance and not an equal copy.
        Assert.Same(sentence, sentence.Replace(dog, "？"));
        Assert.Equal("<b>？</b>|が|好き~w:K00111~|です~w:K00001~|。", sentence.Replace(cat, "<b>？</b>").OriginalString);
        // The leading "$" holds the cat block in place, leaving 3 moveable blocks;
        // WithoutFixedBlocks frees it, giving 4.
        Assert.Equal((3, 4), (sentence.MoveableBlockCount, sentence.WithoutFixedBlocks().MoveableBlockCount));
        // The generated block brings its own leading bar, so it can be appended straight to
        // existing markup, as the next line does.
        Assert.Equal("|*犬~w:K00051~", trap);
        Assert.True(new JapaneseSentence(Cat + trap).HasAnyParasiteBlock() && !sentence.HasAnyParasiteBlock());
        // A group that isn't a number becomes -1 and keeps its place in the list. A block without
        // braces gives null, not an empty list.
        Assert.Equal([1, -1], new JapaneseSentenceBlock("行き{1}{x}").GetGroupIndexes()!);
        Assert.Null(new JapaneseSentenceBlock("行き").GetGroupIndexes());
    }

    /// <summary>
    /// Anchored only at the start, so an id listing several words, such as "w:K00048,w:K00050", is
    /// still shown in full.
    /// </summary>
    [GeneratedRegex(@"^[a-zA-Z]:[\w]+")]
    private static partial Regex WordLink();
}
