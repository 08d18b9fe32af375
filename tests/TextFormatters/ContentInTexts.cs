/*
 * Sends texts with tags through the game's formatters and compares the rich text that comes out.
 * The formatters are loaded as assets and draw on the dictionaries, the options and the saved
 * slot, so tests set those up before they call ProcessString. The arrows are tested from the other
 * end: a JSON file is written, loaded as a SignSample and its text turned into a string.
 */
using SaveSystem;
using Tests.LocalizationTests;
using Tools;

namespace Tests.TextFormattersTests;

/// <summary>Tags in texts become words, forms and sounds of the dictionaries.</summary>
public sealed class ContentInTexts : GameTest
{
    /// <summary>
    /// Carries the closing link tag too, so each expected text opens an audio link just before it.
    /// </summary>
    private const string Speaker = """ <sprite name="Speaker" color=#000000></link>""";

    [Theory]
    [InlineData("AudioLinks", "a <audio=w:K00014>water</audio>", "a <link=audio:w:K00014>water" + Speaker)]
    [InlineData("AudioLinks", "<audio=w:K00014>wa\nter</audio>", "<audio=w:K00014>wa\nter</audio>")]
    [InlineData("Words", "<word=K00014>, <word=K00014>", "<link=w:K00014>みず</link><link=audio:w:K00014> " + Speaker + ", <link=w:K00014>みず</link><link=audio:w:K00014> " + Speaker)]
    [InlineData("Words", "<word=NOPE>", "NOPE<link=audio:w:NOPE> " + Speaker)]
    [InlineData("Words", "<word=>", "<word=>")]
    [InlineData("Verbs", "<verb=V0005bv> <verb=V9>", "<link=v:V0005bv>来ます</link><link=audio:verb:V0005bv> " + Speaker + " <verb=V9>")]
    [InlineData("Website", "Help", "<style=Website>Help ( website )</style>")]
    public void Tags_become_what_they_name(string formatter, string text, string shown)
    {
        // Readings would add markup of their own to the expected words.
        GameOptions.Instance.Furigana.Value = false;
        Assert.Equal(shown, Assets.Load<TextFormatter>("Text/Formatters/" + formatter).ProcessString(text));
    }

    [Fact]
    public void Names_and_numbers_of_the_slot_are_filled_in()
    {
        Assets.Load<CharacterNameSavedDataHolder>("Saves/CharacterName").ChangeName("<b>Aki");
        var formatter = Assets.Load<TextFormatter>("Text/StoryTags");
        // The player's name contains a tag, which must come out as literal text. The rival has no
        // name yet, so nothing is left before the exclamation mark.
        Assert.Equal($"{RichText.Literal("<b>Aki")} 0 !", formatter.ProcessString("#PLAYER #KANJI #RIVAL!"));

        Assets.Load<WordsSavedDataHolder>("Saves/Words").UnlockWord("K00040", save: false);
        // The same formatter now gives 1, so it must count at each call.
        Assert.Equal("1", formatter.ProcessString("#KANJI"));
    }

    [Fact]
    public void A_sentence_comes_with_its_meaning()
    {
        Assets.Load<ExempleSentencesDictionary>("Dictionary/Sentences").Init();
        var shown = Assets.Load<TextFormatter>("Text/Formatters/Sentences").ProcessString("<sentence=1> <sentence=0>");
        Assert.Contains("<link=audio:sentence:1> " + Speaker + "<br><style=Meaning>", shown);
        // An unknown number leaves its tag in place.
        Assert.EndsWith(" <sentence=0>", shown);
    }

    [Fact]
    public void Readings_can_be_taken_away()
    {
        var shown = Assets.Load<JapaneseWordDictionary>("Text/Words").Get("K00040")!.ToDisplayString(withFurigana: true, withColor: false);
        // Makes sure that there are readings to remove; without it the next check could pass on a
        // text that never had any.
        Assert.Contains("<space", shown);
        Assert.DoesNotContain("<space", Assets.Load<TextFormatter>("Text/Formatters/NoReadings").ProcessString(shown));
    }
}

/// <summary>Signposts show an arrow beside their text.</summary>
public sealed class ArrowsBesideTexts : LocalizedContentTest
{
    [Theory]
    [InlineData("none", "Hello")]
    [InlineData("right", """Hello <sprite name="ArrowRight" color=#FFFFFF>""")]
    [InlineData("top", """<sprite name="ArrowUp" color=#FFFFFF> Hello""")]
    public void The_arrow_stands_where_it_points(string direction, string shown)
    {
        // With two dollar signs single braces belong to the JSON, and only the doubled ones insert
        // the direction.
        Write("Sign.json", $$"""{ "type": "SignSample", "text": { "key": "Hello", "dictionary": "Text/Interface", "direction": "{{direction}}" } }""");
        OpenSpeakingScene();
        Assert.Equal(shown, (string)Assets.Load<SignSample>("Sign").Text);
    }
}

/// <summary>
/// The "type" in the written JSON names this class, which exists to give a directional text an
/// asset to live in.
/// </summary>
public sealed class SignSample : DataAsset
{
    [Authored] private DirectionalGameText _text = null!;

    /// <summary>
    /// Handed out as the base type, so the test's cast to string has to reach the arrow through it.
    /// </summary>
    public GameText Text => _text;
}
