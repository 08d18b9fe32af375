/*
 * Compares the messages of content faults word for word. A row of the theory gives the text of one
 * or more objects; OpenScene wraps it into a scene file, and opening that must throw a
 * ContentException with the file, the line and the message. The other tests cover faults that need
 * several files or lie in the call itself.
 */
namespace Tests.EngineTests.Content;

/// <summary>Every fault names its file, its line and what was probably meant.</summary>
public sealed class ContentFaults : ContentTest
{
    /// <summary>
    /// A suggestion keeps the way the author wrote the name: "_agee" leads to "_age", but "gae" to
    /// "age". Rows about references add further objects after a comma, since the text goes into a
    /// list. Two rows end in words of .NET itself, from the TimeSpan and the JSON parser, so they
    /// depend on the runtime's wording and not only on the engine's.
    /// </summary>
    [Theory]
    [InlineData("""{ "Villager": { "_agee": 4 } }""", "Villager has no field \"_agee\"; did you mean \"_age\"?")]
    [InlineData("""{ "Villager": { "gae": 4 } }""", "Villager has no field \"gae\"; did you mean \"age\"?")]
    [InlineData("""{ "Vilager": {} }""", "There is no component \"Vilager\"; did you mean \"Villager\"?")]
    [InlineData("""{ "nmae": "x" }""", "An object has no \"nmae\"; did you mean \"name\"?")]
    [InlineData("""{ "name": "x", "name": "y" }""", "\"name\" stands here twice.")]
    [InlineData("""{ "at": [1] }""", "\"at\" needs two numbers [x, y], not a list of 1.")]
    [InlineData("""{ "rect": "topleft" }""", "There is no anchor \"topleft\"; did you mean \"topLeft\"?")]
    [InlineData("""{ "Villager": { "age": 1.5 } }""", "\"age\" needs a whole number, not 1.5.")]
    [InlineData("""{ "Villager": { "words": [1] } }""", "1 stands where a text belongs.")]
    [InlineData("""{ "Villager": { "mood": "clam" } }""", "Mood has no \"clam\"; did you mean \"Calm\"?")]
    [InlineData("""{ "Villager": { "color": "Leav" } }""", "\"Leav\" is neither a colour #RRGGBB or #RRGGBBAA nor one of the palette; did you mean \"Leaf\"?")]
    [InlineData("""{ "Villager": { "nap": "long" } }""", "String 'long' was not recognized as a valid TimeSpan.")]
    [InlineData("""{ "Villager": { "home": "Door" } }""", "An object of the same file is named with a number sign: \"#Door\".")]
    [InlineData("""{ "Villager": { "home": "#Dor" } }, { "name": "Door" }""", "There is no object \"#Dor\"; did you mean \"#Door\"?")]
    [InlineData("""{ "Villager": { "friend": "#Door" } }, { "name": "Door" }""", "\"Door\" has no Villager.")]
    [InlineData("""{ "Villager": { "home": "#Door" } }, { "name": "Door" }, { "name": "Door" }""", "\"#Door\" may be \"Door\" or \"Door\"; write more of the path.")]
    [InlineData("""{ "Villager": { "errands": [{ "to": [1, 2] }] } }""", "This needs a \"type\": \"WalkStep\".")]
    [InlineData("""{ "Villager": { "errands": [{ "type": "WalkStop" }] } }""", "There is no ErrandStep \"WalkStop\"; did you mean \"WalkStep\"?")]
    [InlineData("""{ "Villager": { "prices": { "calm": {} } } }""", "Price needs \"coins\".")]
    [InlineData("""{ "Villager": { "prices": { "calm": { "coin": 1 } } } }""", "Price has no \"coin\"; did you mean \"coins\"?")]
    [InlineData("""{ "Villager": { "onMet": [{ "target": "#", "call": "Meat" }] } }""", "\"#\" has no method \"Meat\" without an argument; did you mean \"Meet\"?")]
    [InlineData("""{ "use": "World/Dor" }""", "There is no Template \"World/Dor\"; did you mean \"World/Door\"?")]
    [InlineData("""{ "use": "World/Door", "parts": { "Laef": {} } }""", "\"Door\" has no part \"Laef\"; did you mean \"Leaf\"?")]
    [InlineData("""{ "name" "x" }""", "'\"' is invalid after a property name. Expected a ':'.")]
    public void Are_told_with_their_place(string objects, string message)
    {
        // Gives the rows with "use" and "parts" something near to suggest: "World/Dor" is close to
        // this file and "Laef" to its child.
        Write("World/Door.json", """{ "children": [{ "name": "Leaf" }] }""");

        var fault = Assert.Throws<ContentException>(() => OpenScene("\n\n" + objects));

        Assert.Equal("content/Scenes/Test.json line 3: " + message, fault.Message);
    }

    [Fact]
    public void A_template_that_uses_itself_is_told()
    {
        Write("World/A.json", """{ "children": [{ "use": "World/B" }] }""");
        Write("World/B.json", """{ "children": [{ "use": "World/A" }] }""");

        // Load and Copy stand in the same lambda, so the test accepts the fault from either.
        // Without a check, copying A would need B, which needs A again, without end.
        Assert.Contains("uses itself", Assert.Throws<ContentException>(() => Assets.Load<Template>("World/A").Copy()).Message);
    }

    [Fact]
    public void An_asset_of_another_class_is_told()
    {
        Write("Values/Steps.json", """{ "type": "SharedCount" }""");

        // Find answers null for a missing asset but throws for one of another class, since null
        // would hide the mistake. This message names the path without a line.
        var fault = Assert.Throws<ContentException>(() => Assets.Find<Journey>("Values/Steps"));

        Assert.Equal("\"Values/Steps\" is a SharedCount, not a Journey.", fault.Message);
    }
}
