/*
 * Checks how FontData picks a font file of the device and how a missing font reaches analytics.
 * The first test writes small font assets and one real font file into the content folder, then
 * hands Load the list of paths. The second lets a scene look for a font that cannot be found and
 * starts analytics only afterwards.
 */
using Analytics;
using Tests.EngineTests.Content;
using Tests.UIFlowTests;
using TextTools;

namespace Tests.TextToolsTests;

public sealed class FontsOfTheDevice : ContentTest
{
    /// <summary>
    /// "HANGUL" matches Hangul.ttf, so case does not count. One fallback that fails is enough to
    /// fail the font, and a font without names or fallbacks is not found.
    /// </summary>
    [Theory]
    [InlineData("\"possibleNames\": [\"nothing\", \"HANGUL\"]", true)]
    [InlineData("\"fallbacks\": [\"Found\"]", true)]
    [InlineData("\"fallbacks\": [\"Missing\", \"Found\"]", false)]
    [InlineData("\"possibleNames\": []", false)]
    public void A_font_is_found_by_a_part_of_its_name_or_by_all_its_fallbacks(string fields, bool expected)
    {
        Write("Found.json", """{ "type": "FontData", "possibleNames": ["hangul"] }""");
        Write("Missing.json", """{ "type": "FontData", "possibleNames": ["nothing"] }""");
        Write("Wanted.json", $$"""{ "type": "FontData", {{fields}} }""");
        File.Copy(Path.Combine(ContentFolder.Find(), "Fonts/DotGothic16.ttf"), PathOf("Hangul.ttf"));

        Assert.Equal(expected, Assets.Load<FontData>("Wanted").Load([PathOf("Hangul.ttf")]));
    }

    [Fact]
    public void A_missing_font_is_reported_once_analytics_run()
    {
        Write("Runes.json", """{ "type": "FontData", "possibleNames": ["no such font"] }""");
        OpenScene("""{ "OSFontLogger": {}, "OSFontsLoader": { "fonts": ["Runes"] } }""");
        Frames(10);
        var analytics = new NotingPlatform();

        // The search has already failed by now, so the report must have been kept until Init
        // supplies a platform.
        AnalyticsManager.Instance.Init(analytics);
        Frames(10);

        Assert.Contains($"Runes_{OSFontLogger.GetOSName()}", Assert.Single(analytics.Events), StringComparison.Ordinal);
    }
}
