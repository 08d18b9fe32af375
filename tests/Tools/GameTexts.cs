/*
 * Follows a text from its JSON form to what a signboard shows, to the number style of a culture
 * and to a recorded voice. The cases write small content files first and then open a scene that
 * refers to them by name, so the files have to exist before the scene does.
 */
using System.Globalization;
using Tests.LocalizationTests;
using Tools;

namespace Tests.ToolsTests;

/// <summary>A text goes through its placeholders, then through its formatters, to the player.</summary>
public sealed class GameTexts : LocalizedContentTest
{
    /// <summary>
    /// Placeholders are replaced in their listed order, also inside earlier replacements: "#A-#B"
    /// becomes "x#B-#B" and then "xy-y". A placeholder with an empty key is passed over, and
    /// formatters on a replacement leave the rest of the text alone. Formatters run in order too,
    /// so "a" is made loud first and the "Ding" added after it keeps its small letters.
    /// </summary>
    [Theory]
    [InlineData("""{ "key": "Hello" }""", "Hello")]
    [InlineData("""{ "key": "", "dictionary": "Text/Interface", "formatters": ["Loud"] }""", "")]
    [InlineData("""{ "key": "Good night", "dictionary": "Text/Interface", "formatters": [null, "Loud"] }""", "GOOD NIGHT")]
    [InlineData("""{ "key": "#A-#B", "parameters": [{ "key": "#A", "replacementKey": "x#B" }, { "key": "#B", "replacementKey": "y" }] }""", "xy-y")]
    [InlineData("""{ "key": "#A!", "parameters": [{ "key": "", "replacementKey": "x" }, { "key": "#A", "replacementKey": "y", "formatters": ["Loud"] }] }""", "Y!")]
    [InlineData("""{ "key": "#A!", "parameters": [{ "key": "#A", "replacementKey": "", "dictionary": "Text/Interface" }] }""", "!")]
    [InlineData("""{ "key": "Name", "formatters": ["Colon"] }""", "Name:")]
    [InlineData("""{ "key": "Score", "formatters": ["Names"] }""", "Score<page>Aki, Émile, Zoé")]
    [InlineData("""{ "key": "Name", "formatters": ["Hidden"] }""", "...")]
    [InlineData("""{ "key": "a", "formatters": ["All"] }""", "ADing")]
    public void Are_put_together(string text, string shown)
    {
        Write("Colon.json", """{ "type": "AppendColonTextFormatter", "currentLanguage": "Languages/Current" }""");
        Write("People.json", """{ "type": "StringArrayDataHolder", "value": ["Zoé", "Émile", "Aki"] }""");
        Write("Names.json", """{ "type": "StringArrayAppendFormatter", "data": "People", "sort": true }""");
        Write("Hidden.json", """{ "type": "HideTextFormatter", "placeHolder": "...", "dontHideIfHearingImpaired": true }""");
        Write("Bell.json", """{ "type": "AppendGameTextFormatter", "text": "Bell" }""");
        Write("All.json", """{ "type": "CombinedTextFormatters", "formatters": ["Loud", "Bell"] }""");
        // Names are expected in the order of a language: comparing by character code would put
        // Émile after Zoé.
        Culture.Device = CultureInfo.GetCultureInfo("fr-FR");

        var scene = OpenScene($$"""{ "Signboard": { "text": {{text}} } }""");

        Assert.Equal(shown, scene.Roots[0].Get<Signboard>()!.Shown);
    }

    /// <summary>
    /// Fractions get two decimals and whole numbers none, so 12.5 becomes 12.50 and 7.0 becomes 7.
    /// The input is read with a point whatever the culture, which is why 1240.5 turns into 1.240,50
    /// in German. Numbers within tags change only if the flag is false.
    /// </summary>
    [Theory]
    [InlineData("en-US", true, "Score 12.5 <size=120%>1240", "Score 12.50 <size=120%>1,240")]
    [InlineData("en-US", false, "<size=12.5%>3,5 7.0", "<size=12.50%>3,5 7")]
    [InlineData("de-DE", true, "<size=120.5%>1240.5", "<size=120.5%>1.240,50")]
    public void Show_numbers_as_the_player_writes_them(string culture, bool leavesTags, string text, string shown)
    {
        Culture.Device = CultureInfo.GetCultureInfo(culture);

        Assert.Equal(shown, StringUtils.FormatNumbersToCurrentCulture(text, leavesTags));
    }

    [Fact]
    public void Are_said_aloud_where_there_is_a_voice()
    {
        Write("Tables/interface.tsv", "Key\tEnglish\tFrench\nTown/Bell\tDing\tDing\nTown/Fog\t...\t...");
        // Makes the folder, since File.Copy does not create one. The slash of the key Town/Bell is
        // an underscore in the name of the sound file.
        Write("Audio/Localized/README", "");
        File.Copy(Directory.GetFiles(Path.Combine(ContentFolder.Find(), "Sounds"), "*.ogg")[0], PathOf("Audio/Localized/Town_Bell.ogg"));
        var speaker = OpenScene("""{ "GameTextDataContainer": {}, "GameTextDataSetter": { "gameText": "Town/Bell" }, "AudioSource": {}, "GameTextAudioAutoPlayer": {} }""").Roots[0];
        var voice = speaker.Get<AudioSource>()!;
        Assert.False(voice.IsPlaying);

        Frames(2);
        Assert.True(voice.IsPlaying);

        // Town/Fog has no recording, so the old voice must fall silent at once, without a frame in
        // between.
        speaker.Get<GameTextDataContainer>()!.SetValue(GameText.Parse("Town/Fog"));
        Assert.False(voice.IsPlaying);
    }
}
