/*
 * Checks how a person's own look is mixed with the look of the player. The constructor writes two
 * body elements with two things for each and dresses the player, and the theory then writes a twin
 * in yellow straw that shares one body element or none. Describe turns a skin into text, so that
 * one comparison covers things, colours and their order.
 */
using CharacterSkins;
using RPG2D;
using Tests.EngineTests.Content;

namespace Tests.RPG2DTests;

/// <summary>The player wears a red cap and blue shoes.</summary>
public sealed class LooksOfPeople : ContentTest
{
    public LooksOfPeople()
    {
        foreach (var slot in (string[])["hat", "shoes"])
            Write($"{slot}.json", $$"""{ "type": "BodyElement", "key": "{{slot}}" }""");
        foreach (var (thing, slot) in (ReadOnlySpan<(string, string)>)[("cap", "hat"), ("straw", "hat"), ("boots", "shoes"), ("geta", "shoes")])
            Write($"{thing}.json", $$"""{ "type": "SkinElementData", "key": "{{thing}}", "bodyElement": "{{slot}}" }""");
        Write("All.json", """{ "type": "AvailableSkinsRuntimeData" }""");
        Write("Worn.json", """{ "type": "SkinSavedDataHolder", "saveFileName": "skin", "availableSkins": "All" }""");
        // Works only after the files above are written, because both the skin and the things are
        // loaded from them.
        Player.AddSkin(Thing("cap"), Color.Red);
        Player.AddSkin(Thing("boots"), Color.Blue);
    }

    private static CharacterSkin Player => Assets.Load<SkinSavedDataHolder>("Worn").Skin;

    private static SkinElementData Thing(string name) => Assets.Load<SkinElementData>(name);

    /// <summary>
    /// For the hat, the player's cap replaces the straw, or with onlyColor the straw turns red. For
    /// the shoes, the twin has none of its own: the boots are added, but with onlyColor there is
    /// nothing to paint and the look stays as it was.
    /// </summary>
    [Theory]
    [InlineData("", "straw #FFFF00")]
    [InlineData("""{ "bodyElement": "hat" }""", "cap #FF0000")]
    [InlineData("""{ "bodyElement": "hat", "onlyColor": true }""", "straw #FF0000")]
    [InlineData("""{ "bodyElement": "shoes" }""", "straw #FFFF00, boots #0000FF")]
    [InlineData("""{ "bodyElement": "shoes", "onlyColor": true }""", "straw #FFFF00")]
    public void Somebody_may_wear_what_the_player_wears_or_its_colour(string common, string look)
    {
        Write("Twin.json", $$"""
            {
              "type": "NPCDataRelatedToSavedSkin", "savedSkin": "Worn", "commonBodyElements": [{{common}}],
              "characterSkin": { "skinElements": [{ "skin": "straw", "color": "#FFFF00" }] }
            }
            """);
        var twin = Assets.Load<NPCDataRelatedToSavedSkin>("Twin");
        Assert.Equal(look, Describe(twin.GetSkin()));
        // Asked after GetSkin, to show that mixing leaves the twin's own skin unchanged.
        Assert.Equal("straw #FFFF00", Describe(twin.GetOriginalSkin()));
    }

    /// <summary>
    /// Writes each colour channel as two hex digits, so a full channel is FF and an empty one 00.
    /// </summary>
    private static string Describe(CharacterSkin skin) =>
        string.Join(", ", skin.SkinElements.Select(static part => $"{part.GetSkin()!.Key} #{part.Color.R:X2}{part.Color.G:X2}{part.Color.B:X2}"));
}
